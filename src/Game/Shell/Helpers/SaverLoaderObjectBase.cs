namespace Velmora.Game.Shell.Helpers;

/// <summary>Texts by key, written as {"items":[{"key":…,"value":…}]}.</summary>
public static partial class SaverLoaderObjectBase
{
    /// <summary>Throws a <see cref="FormatException"/> for another kind of document and an <see cref="ArgumentException"/> for a key that comes twice.</summary>
    public static Dictionary<string, string> FromJson(string text)
    {
        var list = JsonMapper.ReadWithoutNulls<StringStringDictionaryArray>(text) ?? throw new FormatException("This text holds no list.");
        return list.items.ToDictionary(entry => entry.key, entry => entry.value);
    }

    public sealed class StringStringDictionaryArray
    {
        public StringStringDictionary[] items = [];
    }

    public sealed class StringStringDictionary
    {
        public string key = "";
        public string value = "";
    }
}
