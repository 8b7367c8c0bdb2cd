namespace Velmora.Game.Offers.Windows;

/// <summary>
/// Tells a player who ran short that prices are lower for a while: first as a pop-up, and above the catalog until it is over. There
/// is nothing to buy.
/// </summary>
public sealed class ActionBannersView : BaseUnit
{
    public required Picture _image { get; init; }
    public required Label _title { get; init; }
    public required Label _description { get; init; }
    public required OfferCountdown countdown { get; init; }

    /// <summary>What closes the pop-up.</summary>
    public Button[] closeButtons { get; init; } = [];

    private bool IsBanner => unitName == UIUnitsNames.ActionBanner;

    public static void ShowPopUp(OfferEntry entry) => PrefabFactory.CreateBaseUnit(UIUnitsNames.ActionPopUp, PrefabFactory.parentPopUp)?.SetValues(entry).Show();

    public static void ShowBanner(OfferEntry entry) =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.ActionBanner, UIManager.Instance!.offerBannersParent.Owner)?.SetValues(entry).Show();

    /// <param name="data">The <see cref="OfferEntry"/> of the journal.</param>
    public override Page SetValues(object? data)
    {
        var entry = (OfferEntry)data!;
        var name = entry.OfferMetaData!.OfferName;
        if (IsBanner) _image.ShowBanner(name);
        else _image.Show(name, "popUp");
        _title.Text = Localiz.GF($"{name}ActionTitle", "");
        _description.Text = Localiz.GF($"{name}ActionDescription", "");
        foreach (var button in closeButtons) button.Clicked.Add(Hide);
        countdown.SecondsLeft = entry.GetSecondsLeft;
        countdown.Finished.Add(IsBanner ? () => OfferController.RefreshBanner(null) : Hide);
        return this;
    }
}
