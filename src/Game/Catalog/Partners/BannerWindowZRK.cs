/*
 * Opens the partner game's address once the play button's animation has ended, then hides;
 * SetValues connects the two.
 */
namespace Velmora.Game.Catalog.Partners;

/// <summary>Invites to the other game.</summary>
public sealed class BannerWindowZRK : BaseUnit
{
    public required OnClickButtonAnimation playButton { get; init; }

    public static BannerWindowZRK? CreateBannerWindowZRK() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.BannerWindowZRK, PrefabFactory.parentPopUp) as BannerWindowZRK;

    public override Page SetValues(object? data)
    {
        // Cleared first, so that a repeated call doesn't open the address twice for one tap.
        playButton.OnEndAnimation.Clear();
        playButton.OnEndAnimation.Add(() =>
        {
            Device.OpenAddress(Settings.PartnerGameUrl);
            Hide();
        });
        return this;
    }
}
