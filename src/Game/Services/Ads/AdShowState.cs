namespace Velmora.Game.Services.Ads;

/// <summary>How a film ended.</summary>
public enum AdShowState
{
    Skipped,

    /// <summary>The reward is earned.</summary>
    Completed,
}
