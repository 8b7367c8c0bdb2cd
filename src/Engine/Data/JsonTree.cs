using Newtonsoft.Json.Linq;

namespace Velmora.Engine.Data;

/// <summary>Loosely typed documents. Members keep their order, texts that look like dates stay texts.</summary>
public static class JsonTree
{
    /// <summary>Null when the text is no JSON.</summary>
    public static JToken? Parse(string text) => throw new NotImplementedException();

    public static string Write(JToken tree, bool indented = false) => throw new NotImplementedException();
}
