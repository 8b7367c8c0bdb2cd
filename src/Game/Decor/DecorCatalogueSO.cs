namespace Velmora.Game.Decor;

/// <summary>All that can stand in the room; content/room/README.md tells how it is written.</summary>
public sealed class DecorCatalogueSO
{
    /// <summary>Of two with the same category, the first counts.</summary>
    public List<DecorAsset> DecorAssets = [];
}
