namespace Velmora.Engine.Web;

/// <summary>A question of the page, which stands still until it is answered.</summary>
/// <param name="Kind">alert, confirm, prompt, beforeunload or <see cref="Microphone"/>.</param>
/// <param name="Answer">Takes yes or no and, for a prompt, the text.</param>
public sealed record WebQuestion(string Kind, string Text, Action<bool, string?> Answer)
{
    /// <summary>The page wants to hear the player.</summary>
    public const string Microphone = "microphone";
}
