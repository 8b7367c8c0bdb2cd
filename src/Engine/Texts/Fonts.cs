namespace Velmora.Engine.Texts;

/// <summary>The fonts that ship with the game, by family name.</summary>
public static class Fonts
{
    /// <summary>The family of texts that name none, and of characters that no other family has.</summary>
    public static string Default { get; set; } = "";

    /// <summary>Whether a family has every character of a text itself, without help from another.</summary>
    public static bool HasAll(string family, string text) => throw new NotImplementedException();
}
