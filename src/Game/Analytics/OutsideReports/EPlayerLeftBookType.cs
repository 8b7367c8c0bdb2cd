namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>How a reader left a chapter before its end.</summary>
public enum EPlayerLeftBookType
{
    PlayerLeftAppInTheMOC = 0,
    PlayerLeftStoryInTheMOC = 1,
    PlayerChangedStoryInTheMOC = 2,
}
