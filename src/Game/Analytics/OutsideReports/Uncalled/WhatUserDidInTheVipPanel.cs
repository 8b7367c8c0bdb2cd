namespace Velmora.Game.Analytics.OutsideReports.Uncalled;

/// <summary>A look at the subscription.</summary>
public sealed class WhatUserDidInTheVipPanel
{
    /// <inheritdoc cref="WhatUserDidInTheShop.PlayerIdle"/>
    public bool PlayerIdle;

    public bool PlayerScrolled;
    public bool PlayerTriedToAccept;
    public bool PlayerAcceptedOffer;

    /// <summary>Seconds.</summary>
    public float Duration;
}
