namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>A pop-up with a title and one button.</summary>
public sealed record PopUpConfig(string title, Signal btnAction, string btnText);
