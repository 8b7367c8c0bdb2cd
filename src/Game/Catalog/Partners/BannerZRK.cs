namespace Velmora.Game.Catalog.Partners;

/// <summary>Lies over the preview of the catalog's one entry that is another game, and leads there.</summary>
public sealed class BannerZRK : BaseUnit
{
    public required OnClickButtonAnimation playButton { get; init; }

    public static BannerZRK? CreateBannerZRK(SceneObject parent) => PrefabFactory.CreateBaseUnit(UIUnitsNames.BannerZRK, parent) as BannerZRK;

    public override Page SetValues(object? data)
    {
        playButton.OnEndAnimation.Clear();
        playButton.OnEndAnimation.Add(() =>
        {
            BannerWindowZRK.CreateBannerWindowZRK()?.SetValues(null).Show();
            Hide();
        });
        return this;
    }
}
