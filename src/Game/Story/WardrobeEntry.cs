namespace Velmora.Game.Story;

/// <summary>An outfit that a wardrobe offers.</summary>
/// <param name="ClothID">-1 for the clothes that the hero wears.</param>
/// <param name="PriceInPremium">-1 for a free one.</param>
/// <param name="WasPaid">The player owns it.</param>
public sealed record WardrobeEntry(int ClothID, int PriceInPremium, bool WasPaid)
{
    public bool IsItPremium => PriceInPremium != -1;

    public bool IsItCurrentCloth => ClothID == -1;
}
