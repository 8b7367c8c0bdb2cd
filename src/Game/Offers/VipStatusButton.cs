namespace Velmora.Game.Offers;

/// <summary>The badge on the tickets counter that tells a subscriber of the subscription.</summary>
public sealed partial class VipStatusButton : Component
{
    /// <summary>Makes the badge out of the counter.</summary>
    public static VipStatusButton Create(Label ticketsAmount) => ticketsAmount.Owner.Parent!.With(new VipStatusButton());

    public void Display(bool active)
    {
    }
}
