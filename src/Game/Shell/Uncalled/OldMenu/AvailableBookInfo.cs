namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>A book that a pop-up proposes to the player.</summary>
public sealed record AvailableBookInfo(ServerBookData ServerBookData, BookPreviewInfo PreviewInfo)
{
    public BookVersionInfo? Versions => ServerBookData.MaxAvailableChaptersBundle?.GetBookVersionInfo();
}
