using System.Security.Cryptography;
using System.Text;

namespace Velmora.Backend.Books;

/// <summary>Texts by key, one table for each language. Texts that are equal in all of them share a key.</summary>
internal sealed class StringTable(IReadOnlyList<Language> languages)
{
    private readonly Dictionary<string, Wording> _texts = [];

    public string Add(Wording wording)
    {
        var key = "t" + Fingerprint(string.Join('|', wording.Texts));
        _texts[key] = wording;
        return key;
    }

    /// <summary>Adds a text that is not for readers and the same in every language.</summary>
    public string Add(string script) => Add(Repeat(script));

    public void Set(string key, Wording wording) => _texts[key] = wording;

    public IEnumerable<(Language Language, IReadOnlyDictionary<string, string> Texts)> ByLanguage() =>
        languages.Select((language, i) => (language, (IReadOnlyDictionary<string, string>)_texts.ToDictionary(text => text.Key, text => text.Value.Texts[i])));

    /// <summary>Short and the same on every machine, so that ids made of it stay valid when other lines change.</summary>
    public static string Fingerprint(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)), 0, 6);

    private Wording Repeat(string text) => new([.. Enumerable.Repeat(text, languages.Count)]);
}
