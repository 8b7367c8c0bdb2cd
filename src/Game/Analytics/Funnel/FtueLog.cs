namespace Velmora.Game.Analytics.Funnel;

/// <summary>The steps that a new player has taken, in their order.</summary>
internal sealed class FtueLog
{
    public List<FtueEntry> items = [];
}

internal sealed class FtueEntry
{
    public string step = "";

    /// <summary>Seconds since the first launch.</summary>
    public int sec;

    /// <summary>Number of the launch, counted from 1.</summary>
    public int boot;

    public string book = "";

    /// <summary>1 once it was reported.</summary>
    public int sent;
}
