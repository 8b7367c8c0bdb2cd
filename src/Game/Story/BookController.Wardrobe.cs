using System.Globalization;

namespace Velmora.Game.Story;

/// <summary>A wardrobe is a choice between outfits. Its options are bought in the wardrobe itself.</summary>
public sealed partial class BookController
{
    /// <summary>The choice that is built next shows outfits.</summary>
    public bool NextChoiceIsWardrobe { get; private set; }

    /// <summary>The outfits of the open wardrobe; null when none is open.</summary>
    public IReadOnlyList<WardrobeEntry>? BuildedWardrobe { get; private set; }

    /// <summary>The reader takes an outfit. One that is too dear leaves the wardrobe open.</summary>
    public void WardrobeAcceptHandler(int choiseNumber)
    {
        if (BuildedWardrobe?.ElementAtOrDefault(choiseNumber) is not { } outfit) return;

        _agreedHearts = null;
        if (!outfit.IsItPremium)
        {
            if (outfit.Option is ChoiceEntryWithPrice { EnoughResources: false } && !AIReader.Working) return;
            ReportSkippedOutfit();
        }
        else if (outfit.WasPaid) _agreedHearts = 0;
        else
        {
            if (Hearts < outfit.PriceInPremium && !AIReader.Working)
            {
                StoreHandler.CreateStorePopUp(EShopSection.Hearts, PurchaseSourceEnum.OnWardrobeChoce, outfit.PriceInPremium);
                return;
            }

            _agreedHearts = -outfit.PriceInPremium;
            AddPremiumChoiceToSaved(choiseNumber);
            SoundC.Play(GameSoundE.B_DialogChoiceClickPremium);
            ZIRerarerir.TrackWardrobePurchase(BookID, GetCurrentChapterN(), choiseNumber, outfit.PriceInPremium, Hearts - outfit.PriceInPremium);
        }

        ResetWardrobeState();
        Take(choiseNumber);
    }

    public void ResetWardrobeState()
    {
        NextChoiceIsWardrobe = false;
        if (BuildedWardrobe is null) return;
        BuildedWardrobe = null;
        UIC.WardrobeClose();
    }

    private void GenerateWardrobe()
    {
        RemoveDoubleWardrobeChoice();
        if (AIReader.Working)
        {
            NextChoiceIsWardrobe = false;
            FlowPlayer.Play(0);
            return;
        }

        List<WardrobeEntry> outfits = [.. FlowPlayer.CurrentObjBranches.Select((branch, i) => MakeOutfit(branch.Properties!, i))];
        RefuseDeadEnd(outfits.Select(outfit => outfit.Option));
        BuildedWardrobe = outfits;
        UIC.BuildWardrobe(BuildedWardrobe);
    }

    private WardrobeEntry MakeOutfit(AJObjProps option, int index) => new(
        OutfitNumber(Text(option.MenuText)),
        MakeOption(option, isCard: false),
        CheckPremiumChoiceIsSaved(index));

    /// <summary>Reads "Current" or, as in "Outfit/2", the number behind the slash.</summary>
    private static int OutfitNumber(string menuText)
    {
        if (menuText.Contains("Current", StringComparison.Ordinal) || menuText.Split('/') is not [_, var number, ..]) return -1;
        return int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out var outfit) ? outfit : 0;
    }

    /// <summary>Several branches can wear the same outfit; the first of them is offered.</summary>
    private void RemoveDoubleWardrobeChoice()
    {
        var all = FlowPlayer.CurrentObjBranches.ToList();
        var kept = all.DistinctBy(branch => Text(branch.Properties!.MenuText)).ToList();
        if (kept.Count == all.Count) return;

        // Numbers beyond the kept outfits were saved when all were offered.
        var book = BookSlots.BaseId(BookID);
        foreach (var saved in SLS.Data.PremiumChoicesData.Where(saved => saved.BookID == book && saved.RootID == Tech && saved.Choice >= kept.Count && saved.Choice < all.Count))
        {
            var outfit = Text(all[saved.Choice].Properties!.MenuText);
            saved.Choice = kept.FindIndex(branch => Text(branch.Properties!.MenuText) == outfit);
        }

        FlowPlayer.KeepBranches(kept);
    }

    private void ReportSkippedOutfit()
    {
        var skipped = BuildedWardrobe!.ToList().FindIndex(outfit => outfit.IsItPremium);
        if (skipped < 0) return;
        ZIRerarerir.TrackWardrobeSkip(BookID, GetCurrentChapterN(), skipped, BuildedWardrobe![skipped].PriceInPremium, Hearts);
    }
}
