/*
 * Writes a map as a list of key and value entries, which FromJson reads back.
 */
namespace Velmora.Game.Shell.Helpers;

public static partial class SaverLoaderObjectBase
{
    public static string ToJson(IReadOnlyDictionary<string, string> map) => JsonMapper.Write(new StringStringDictionaryArray
    {
        items = [.. map.Select(entry => new StringStringDictionary { key = entry.Key, value = entry.Value })],
    });
}
