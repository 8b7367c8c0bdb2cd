namespace Velmora.Engine.Web;

/// <summary>What a script in the page says to the game.</summary>
/// <param name="Origin">Of the script, as in "https://chat.example", from the browser itself. Frames of other sites can speak too.</param>
public sealed record WebMessage(string Text, string Origin);
