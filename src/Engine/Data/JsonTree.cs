using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Velmora.Engine.Data;

/// <summary>Loosely typed documents. Members keep their order, texts that look like dates stay texts.</summary>
public static class JsonTree
{
    /// <summary>Null when the text is no JSON.</summary>
    public static JToken? Parse(string text)
    {
        try
        {
            using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None, MaxDepth = JsonMapper.MaxDepth };
            var tree = JToken.Load(reader);
            while (reader.Read())
                if (reader.TokenType != JsonToken.Comment) return null;
            return tree;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static string Write(JToken tree, bool indented = false) => tree.ToString(indented ? Formatting.Indented : Formatting.None);
}
