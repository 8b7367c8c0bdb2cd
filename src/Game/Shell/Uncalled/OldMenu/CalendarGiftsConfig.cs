namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>What all cells of the week of gifts go by.</summary>
/// <param name="registerTime">When the first week began.</param>
public sealed record CalendarGiftsConfig(DateTime registerTime);
