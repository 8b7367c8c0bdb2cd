namespace Velmora.Game.Content.Texts;

/// <summary>One text in all languages; empty where it is missing.</summary>
public sealed class LocalizTableData(string id, string source)
{
    private readonly string[] _texts = [.. Enum.GetValues<Language>().Select(_ => "")];

    public string ID { get; } = id;

    /// <summary>File and line, for whoever looks for a mistake.</summary>
    public string Source { get; } = source;

    public string this[Language language]
    {
        get => _texts[(int)language];
        set => _texts[(int)language] = value;
    }
}
