/*
 * Builds the banner's scene object; one Button instance serves both as playButton and as the Play
 * child.
 */
namespace Velmora.Game.Catalog;

[Template<BannerZRK>(UIUnitsNames.BannerZRK)]
internal static class BannerZRKTemplate
{
    public static SceneObject Build()
    {
        var play = new Button();
        return new SceneObject("BannerZRK", Place.Stretch()) { new BannerZRK { playButton = play }, new SceneObject("Play") { play } };
    }
}
