namespace Velmora.Game.Content.Texts;

public static class LanguageExtensions
{
    private static readonly string[] Cultures =
        ["ru-RU", "en-US", "de-DE", "fr-FR", "es-ES", "pl-PL", "pt-BR", "tr-TR", "ja-JP", "it-IT", "id-ID", "uk-UA"];

    /// <summary>As in "pt-BR".</summary>
    public static string CultureName(this Language language) => Enum.IsDefined(language) ? Cultures[(int)language] : "en-US";

    /// <summary>Two letters, as in "pt".</summary>
    public static string Tag(this Language language) => language.CultureName()[..2];

    public static Language? FromTag(ReadOnlySpan<char> tag)
    {
        if (tag.Length != 2) return null;
        for (var i = 0; i < Cultures.Length; i++)
            if (tag.Equals(Cultures[i].AsSpan(0, 2), StringComparison.OrdinalIgnoreCase)) return (Language)i;
        return null;
    }

    /// <summary>What somebody reads who speaks <paramref name="tag"/>, the favourite first. Books are chosen by it, and servers hear it.</summary>
    public static string[] ReadBy(string tag) => tag switch
    {
        "en" => ["en"],
        "uk" => ["uk", "ru", "en"],
        _ => [tag, "en"],
    };

    /// <summary>What to speak on a device that speaks <paramref name="tag"/>.</summary>
    public static Language ForDevice(string tag) =>
        tag.Equals("be", StringComparison.OrdinalIgnoreCase) ? Language.Russian : FromTag(tag) ?? Language.English;
}
