/*
 * Holds counters and the last place read as plain mutable fields; a new instance starts with zeros
 * and null texts.
 */
namespace Velmora.Game.Analytics.OutsideReports.Uncalled;

/// <summary>Who has opened the store.</summary>
public sealed class OpenShopUserStats
{
    public int OpenedFromMenu;
    public string? LastOpenedStory;
    public int LastOpenedChapter;
    public string? LastPhraseTechID;
    public int TotalChaptersCount;
    public int TotalShopOpenings;
    public int HeartsCount;
    public int TicketsCount;
}
