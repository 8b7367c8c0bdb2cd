namespace Velmora.Game.Analytics.OutsideReports.Uncalled;

/// <summary>A visit to the store.</summary>
public sealed class WhatUserDidInTheShop
{
    /// <summary>Looked and did nothing else.</summary>
    public bool PlayerIdle;

    public bool PlayerScrolled;
    public bool PlayerOpenedVipPanel;
    public bool PlayerWatchedVideoAd;
    public string? PlayerTriedToBuyItem;
    public string? PlayerBuyedItem;

    /// <summary>Seconds.</summary>
    public float Duration;
}
