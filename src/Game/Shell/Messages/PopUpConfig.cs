namespace Velmora.Game.Shell.Messages;

/// <summary>A pop-up with a title and one button.</summary>
public sealed record PopUpConfig(string title, Signal btnAction, string btnText);
