namespace Velmora.Game.Story.Choices;

/// <summary>An outfit that a wardrobe offers.</summary>
/// <param name="ClothID">-1 for the clothes that the hero wears.</param>
/// <param name="Option">What it costs or needs.</param>
/// <param name="WasPaid">The player owns it.</param>
public sealed record WardrobeEntry(int ClothID, ChoiceEntry Option, bool WasPaid)
{
    /// <summary>In hearts; -1 for an outfit that costs none.</summary>
    public int PriceInPremium => Option is ChoiceEntryWithPrice { currency: EShopSection.Hearts } priced ? priced.PriceValue : -1;

    public bool IsItPremium => PriceInPremium != -1;

    public bool IsItCurrentCloth => ClothID == -1;
}
