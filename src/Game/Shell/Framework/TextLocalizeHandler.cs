namespace Velmora.Game.Shell.Framework;

/// <summary>Fills the text beside it from the text table.</summary>
public sealed class TextLocalizeHandler : Component
{
    public string key { get; set; } = "";

    /// <summary>Placeholders and their values, each joined by a semicolon.</summary>
    public string[] valuesToReplace { get; set; } = [];

    public void SetLocalizedText(string key, string[] replacement)
    {
        var text = Localiz.G(key);
        foreach (var entry in replacement)
            if (entry.Split(';') is [{ Length: > 0 } placeholder, var value, ..]) text = text.Replace(placeholder, value);
        if (Get<Label>() is { } label) label.Text = text;
    }

    protected override void OnEnabled()
    {
        if (key.Length > 0) SetLocalizedText(key, valuesToReplace);
    }
}
