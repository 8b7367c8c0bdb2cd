/*
 * Loads the catalogue on a worker, gives each item its pictures and answers lookups by category or
 * definition. All instances share one loading task, so the work is done once. Calling
 * PreloadInBackground early spares the constructor the wait.
 */
namespace Velmora.Game.Decor;

/// <summary>The catalogue of the room with its pictures.</summary>
public sealed class DecorResourcesProvider
{
    private const string Folder = "Room/";

    private static Task<DecorCatalogueSO>? _loading;

    private readonly DecorCatalogueSO _catalogue;

    public DecorResourcesProvider()
    {
        PreloadInBackground();
        // Blocks the calling thread until the catalogue and its pictures are loaded.
        _catalogue = _loading!.GetAwaiter().GetResult();
    }

    /// <summary>Reads the catalogue and draws what stands in the room, so that it opens at once later.</summary>
    public static void PreloadInBackground() => _loading ??= Task.Run(Load);

    public DecorAsset? GetDecorAsset(RoomDecorCategory category) => _catalogue.DecorAssets.Find(asset => asset.RoomDecorCategory == category);

    /// <summary>
    /// Records compare by value, so a definition from a save finds its catalogue entry when all
    /// four fields match.
    /// </summary>
    public AssetDecorItem? GetAssetDecorItem(DecorItemDefinition? item) =>
        item is null ? null : GetDecorAsset(item.RoomDecorCategory)?.DecorItems.Find(offered => offered.DecorItemDefinition == item);

    private static DecorCatalogueSO Load()
    {
        // A catalogue that is missing or can't be read becomes an empty one, and lookups then
        // return null.
        var catalogue = JsonMapper.ReadOrNull<DecorCatalogueSO>(Resources.LoadText(Folder + "catalogue") ?? "", "[Decor] catalogue of the room") ?? new DecorCatalogueSO();
        foreach (var asset in catalogue.DecorAssets) AddPictures(asset);
        return catalogue;
    }

    private static void AddPictures(DecorAsset asset)
    {
        foreach (var item in asset.DecorItems)
        {
            var definition = item.DecorItemDefinition;
            // The category is taken from the surrounding asset, whatever the item itself says; the
            // comparison in GetAssetDecorItem relies on it.
            definition.RoomDecorCategory = asset.RoomDecorCategory;
            item.DecorSprite = Resources.LoadSprite($"{Folder}{asset.RoomDecorCategory}/{definition.SetID}_{definition.ColorID}");
            item.IconSprite = IconOf(asset.RoomDecorCategory, item.DecorSprite);
        }

        // The first item's icon stands for the category; a general picture steps in when there is
        // no item or its drawing is missing.
        asset.CategorySprite = asset.DecorItems.FirstOrDefault()?.IconSprite ?? Getter.GetSprite("UI/community");
    }

    /// <summary>A wall or a floor is known by a piece, and people by their faces.</summary>
    private static Sprite? IconOf(RoomDecorCategory category, Sprite? whole)
    {
        if (whole is null) return null;
        var (width, height) = ((int)whole.Size.X, (int)whole.Size.Y);
        // A wall 200 high gives a piece 250 by 200; a person 400 by 900 gives the top 400 by 300.
        // The second case goes by the order of the enum, so moving members around Characters
        // changes who is cut.
        return category switch
        {
            RoomDecorCategory.Floor or RoomDecorCategory.Wall => Cut(0, height * 5 / 4, height),
            > RoomDecorCategory.Characters => Cut(0, width, height / 3),
            _ => whole,
        };

        Sprite Cut(int top, int wide, int high) => new(whole.Texture, new SpriteRegion(whole.Name, 0, top, wide, high));
    }
}
