using System.Collections;

namespace Velmora.Game.Story.Screen;

/// <summary>The hero's looks and name, before the story begins; and other clothes later on.</summary>
internal sealed partial class UIBookInfo
{
    private const int MostVariants = 3;
    private const float QuestionFadeSpeed = 12;

    private ChooseLookModeE _step;

    /// <summary>What has been chosen so far.</summary>
    private HeroLooks Looks { get; set; }

    private AJMetaCharacterData? Hero => Meta.Characters.Find(character => character.BaseNameInAtlas == AJMetaCharacterData.Hero);

    public void SetCustomizationChoices(int hair, int clothes, int race, int gender) => Looks = new HeroLooks(gender, race, hair, clothes);

    /// <summary>Shows nothing but the place behind the windows.</summary>
    public void InitIntroMode()
    {
        HideAllWindows();
        HideDialogueFragments();
        TextRoot.Active = false;
        ChangeLocation(BookC.BundlesC.GetIntroLocation(), intro: true);
    }

    /// <summary>Asks for one trait after the other, as far as the book offers a choice, and then for the name.</summary>
    public void ShowChooseYourLook(ChooseLookModeE step)
    {
        while (step <= ChooseLookModeE.Clothes && CountLooks(step) <= 0) step++;
        _step = step;
        // It comes anew for the next question, which has to be read as well.
        LookWindow.Owner.Active = false;
        if (step > ChooseLookModeE.Clothes)
        {
            NameWindow.Show(
                NameWindow.Suggested(LocalizController.GetBookLocalizString("DefaultPlayerName"), BookC.IsDifferentGenderActive(), Looks.Gender),
                _skin.EmotionPlate(EChEmotion.Happy_green),
                _people.Of(Hero!, EChEmotion.Happy_green, Looks));
            return;
        }

        var variants = Enumerable.Range(0, Math.Min(MostVariants, CountLooks(step))).Select(variant => Wearing(step, variant));
        LookWindow.Show(step, _skin.EmotionPlate(EChEmotion.Standart_blue), [.. variants]);
        // Whoever has said "as her" finds the heroine in front.
        if (step == ChooseLookModeE.Gender && ImmediateTasteRecommendations.Preference == "female") LookWindow.Variants.Select(1);
    }

    public void BuildWardrobe(IReadOnlyList<WardrobeEntry> outfits)
    {
        HideDialogueFragments();
        var shown = outfits.Take(Wardrobe.Variants.Portraits.Count).ToList();
        Wardrobe.Show(shown, _skin, [.. shown.Select(outfit => _people.Of(
            Hero!,
            outfit.IsItPremium ? EChEmotion.Happy_green : EChEmotion.Standart_blue,
            Looks with { Outfit = outfit.IsItCurrentCloth ? null : outfit.ClothID }))]);
    }

    public void WardrobeClose() => Wardrobe.Owner.Active = false;

    /// <summary>What the book offers; 0 or less where it offers no choice.</summary>
    private int CountLooks(ChooseLookModeE step) => step switch
    {
        ChooseLookModeE.Gender => BookC.IsDifferentGenderActive() ? 2 : 0,
        ChooseLookModeE.Race => BookC.IsChooseRacesActive() ? BookC.GetRacesList().Count : 0,
        ChooseLookModeE.Hair => Meta.CustomHairCount,
        _ => Meta.CustomClothesCount,
    };

    private List<Sprite> Wearing(ChooseLookModeE step, int variant)
    {
        // A hat would hide the hair that is to be chosen.
        var outfit = step == ChooseLookModeE.Hair && Meta.FirstClothesIsWithHat ? 1 : IsLegacyB ? 2 : 0;
        return _people.Of(Hero!, EChEmotion.Standart_blue, Looks.With(step, variant) with { Outfit = outfit });
    }

    private void AcceptLook()
    {
        Looks = Looks.With(_step, LookWindow.Variants.Selected);
        StartRoutine(AskNext());
    }

    /// <summary>One question fades before the next appears.</summary>
    private IEnumerator AskNext()
    {
        var questions = LookWindow.Owner.Parent!.Need<FadeGroup>();
        // A second tap is meant for the question that is leaving.
        questions.TakesInput = false;
        try
        {
            for (; questions.Opacity > 0; questions.Opacity -= Clock.Delta * QuestionFadeSpeed) yield return null;
            ShowChooseYourLook(_step + 1);
            while (NameWindow.Hero.IsChanging) yield return null;
            for (; questions.Opacity < 1; questions.Opacity += Clock.Delta * QuestionFadeSpeed) yield return null;
        }
        finally
        {
            (questions.Opacity, questions.TakesInput) = (1, true);
        }
    }

    private void AcceptName()
    {
        BookC.SavePlayerName(NameWindow.Name);
        NameWindow.Owner.Active = false;
        Divider.Show(FinishIntroMode);
    }

    private void FinishIntroMode()
    {
        BookC.SaveCustomizationChoicee(Looks.Hair, Looks.Clothes, Looks.Race, Looks.Gender);
        TextRoot.Active = true;
        _step = ChooseLookModeE.None;
        BookC.FinishIntroMode();
    }
}
