/*
 * Shows the lines and choices of the story and decides what a tap on them means.
 * ShowDialogueFragment and BuildDialogEntries both wait in AfterPlace, then go through Speak, and
 * part only at Say or Ask. Speak clears the previous line, shows the portrait and parks the words
 * in _whenSeen; HearSpeaker brings them at once, after the lead-in or on a tap.
 * SetNextDFragKarmaNotice has to be called before the line it belongs to.
 */
using System.Text.RegularExpressions;

namespace Velmora.Game.Story.Screen;

/// <summary>One line at a time: who speaks, with which face, and the words.</summary>
internal sealed partial class UIBookInfo
{
    /// <summary>A new speaker is seen before he is heard.</summary>
    private const float LeadIn = 0.3f;

    private const float NameMargin = 56;
    private const float ShortestNamePlate = 190;
    private const float LongestNamePlate = 380;
    private const string Teller = "Teller";
    private const string FirstLetterColor = "#e85959";

    private SpeechBlock? _speech;
    /// <summary>
    /// Words still owed to the reader: set by Speak, emptied by HearSpeaker before it runs them,
    /// dropped by HideDialogueFragments.
    /// </summary>
    private Action? _whenSeen;
    private Routine? _leadIn;
    private bool _karmaNotice;

    /// <summary>Who spoke last.</summary>
    public string CurChID { get; private set; } = "";

    /// <summary>The next line tells that the hero's karma made the difference.</summary>
    public void SetNextDFragKarmaNotice() => _karmaNotice = true;

    public void ShowDialogueFragment(string name, AJMetaCharacterData? character, EChEmotion emotion, string text) =>
        AfterPlace(() => Speak(character, emotion, speaker => Say(speaker, name, text)));

    public void BuildDialogEntries(DialogChoice choice)
    {
        AfterPlace(() => Speak(choice.SpeakerData, EChEmotion.Standart_blue, speaker => Ask(speaker, choice)));
        // The automatic reader may go elsewhere at once.
        ReportShown(choice);
    }

    public void ClearDialogEntries()
    {
        Choices.Clear();
        Choices.Owner.Active = false;
    }

    /// <summary>Leaves only the place.</summary>
    private void HideDialogueFragments()
    {
        _leadIn?.Stop();
        _whenSeen = null;
        TapArea.Owner.Active = false;
        HideTexts();
        MainCharacterRoot.Active = SecondCharacterRoot.Active = false;
    }

    private void HideTexts()
    {
        _speech = null;
        MainHeroBlock.Active = SecondHeroBlock.Active = TellerBlock.Active = false;
    }

    /// <summary>Shows who speaks; <paramref name="speak"/> follows, a little later when it is somebody new.</summary>
    private void Speak(AJMetaCharacterData? character, EChEmotion emotion, Action<string> speak)
    {
        HideDialogueFragments();
        // A null character and a null or empty atlas name all end up as the Teller, so any other
        // speaker has a character, as character! below requires.
        if (character?.BaseNameInAtlas is not { Length: > 0 } speaker)
        {
            Log.Error($"[UIBookInfo] Somebody without pictures speaks in {BookID}; the line is told.");
            speaker = Teller;
        }

        // CurChID becomes Teller too when the narrator speaks, so Anna, Teller, Anna gives Anna
        // the pause twice, while Anna, Anna gives it once.
        var isNew = speaker != Teller && speaker != CurChID && !AIReader.Working;
        CurChID = speaker;
        TapArea.Owner.Active = true;
        if (speaker != Teller)
        {
            var portrait = PortraitOf(speaker);
            portrait.Owner.Parent!.Active = true;
            portrait.Show(PlateFor(emotion), _people.Of(character!, emotion, Looks));
        }

        _whenSeen = () => speak(speaker);
        if (isNew) _leadIn = After(LeadIn, HearSpeaker);
        else HearSpeaker();
    }

    private void HearSpeaker()
    {
        _leadIn?.Stop();
        var speak = _whenSeen;
        _whenSeen = null;
        speak?.Invoke();
        // Comes last because the height of a choice is known only once Ask has filled it.
        PlaceText();
    }

    private void Say(string speaker, string name, string text)
    {
        var block = speaker == Teller ? TellerBlock : IsMainHero(speaker) ? MainHeroBlock : SecondHeroBlock;
        block.Active = true;
        _speech = block.GetBelow<SpeechBlock>()!;
        _speech.Owner.Active = true;
        ShowName(block, speaker, name);
        Choices.Owner.Active = false;

        var notice = _karmaNotice ? Localiz.G("ReputationAffectExplanation") + "\n\n" : "";
        // The length is taken before WithFirstLetter adds its colour tags, which would count as
        // characters though nobody sees them. With a notice the plate is Plates.Count, whatever
        // the length.
        var plate = _karmaNotice ? _speech.Plates.Count : SpeechBlock.PlateFor(text.Length, Meta.UITextPlateLimits, IsLegacyA ? 0.9f : 0.8f);
        _karmaNotice = false;
        _speech.Text.Size = LineSize;
        _speech.Show(notice + WithFirstLetter(text), plate, Meta.UITextPlateOffset, typed: notice.Length);
        if (!AIReader.Working)
        {
            PrepareNextSpeaker();
            return;
        }

        _speech.Finish();
        AIReader.DFHasBeenShownHandler();
    }

    /// <summary>While this line is being read, workers get ready whoever may speak next.</summary>
    private void PrepareNextSpeaker()
    {
        foreach (var next in BookC.FlowPlayer.CurrentObjBranches)
        {
            if (next is not { EType: AJType.DialogueFragment, Properties: { } line }) continue;
            if (BookC.BundlesC.GetCHMetaDataByAID(line.Speaker) is not { BaseNameInAtlas: { Length: > 0 } speaker } character || speaker == Teller) continue;
            var emotion = Emotions.Of(line);
            // Plate, emotion and Looks match what Speak passes to Show; others would make pictures
            // ready that the line doesn't use.
            PortraitOf(speaker).Prepare(PlateFor(emotion), _people.Of(character, emotion, Looks));
        }
    }

    private void Ask(string speaker, DialogChoice choice)
    {
        // A question hangs in the main hero's block whoever asks it; the portrait and the side of
        // the name tell who does.
        MainHeroBlock.Active = true;
        MainHeroBlock.GetBelow<SpeechBlock>()!.Owner.Active = false;
        Choices.Owner.Active = true;
        Choices.Show(choice, WithFirstLetter(choice.MenuText), BookC, _skin, LineSize, Meta.UIChoiceBlockFontSize * ArtScale);
        // A choice without a question shows no people, and passing Teller to ShowName takes the
        // name plate away too.
        var isCard = choice.MenuText.Length == 0;
        if (isCard) MainCharacterRoot.Active = SecondCharacterRoot.Active = false;
        ShowName(MainHeroBlock, isCard ? Teller : speaker, choice.SpeakerLocalizedName);
        Choices.LeaveRoomForName(speaker != Teller && choice.SpeakerLocalizedName.Length > 0);
    }

    /// <summary>The name stands on the speaker's side. Whoever is only seen, while the narrator tells, has none.</summary>
    private void ShowName(SceneObject block, string speaker, string name)
    {
        if (block.Find("CharacterNameBlock") is not { } plate) return;
        plate.Active = speaker != Teller && name.Length > 0;
        // Authors number people who share a name; the reader's own name stays as it was typed.
        if (speaker != AJMetaCharacterData.Hero) name = Numbering().Replace(name, "");
        var label = plate.Child("Name").Need<Label>();
        // Escaped first: the other way round the colour tags would be escaped with the name.
        label.Text = WithFirstLetter(Label.Escape(name));
        // The label needs its text before it is measured. A preferred width of 100 gives 156,
        // raised to 190; 200 gives 256; 400 gives 456, cut to 380.
        plate.Rect.SetWidth(Math.Clamp(label.PreferredSize.X + NameMargin, ShortestNamePlate, LongestNamePlate));

        var side = IsMainHero(speaker) ? 0 : 1;
        MoveToSide(plate.Rect, side, 16);
        MoveToSide(Choices.TimerBlock.Rect, 1 - side, 8);
    }

    /// <summary>
    /// Anchors and pivot go to the same edge, so the margin is the gap between the two edges: 16
    /// gives X 16 on side 0 and -16 on side 1.
    /// </summary>
    private static void MoveToSide(Placement rect, float side, float margin)
    {
        rect.AnchorMin = rect.AnchorMin with { X = side };
        rect.AnchorMax = rect.AnchorMax with { X = side };
        rect.Pivot = rect.Pivot with { X = side };
        rect.AnchoredPosition = rect.AnchoredPosition with { X = side == 0 ? margin : -margin };
    }

    /// <summary>A tap first brings what is still to come of a line, so that nothing is passed unread.</summary>
    private void ContinueNext()
    {
        // During the lead-in three taps can be needed: the first brings the words, the second ends
        // the typing, the third calls Continue.
        if (_whenSeen is not null) HearSpeaker();
        else if (_speech is { IsTyping: true }) _speech.Finish();
        else BookC.Continue();
    }

    private Portrait PortraitOf(string speaker) => IsMainHero(speaker) ? MainCharacter : SecondCharacter;

    private bool IsMainHero(string speaker) => speaker == BookC.GetMainPersonID();

    private string WithFirstLetter(string text)
    {
        if (!Meta.UIPaintFirstLetterInRedException || text.Length < 2 || text[0] == '<') return text;
        // One visible letter may take several chars, such as an e with a combining accent, and
        // must not be cut in two.
        var first = System.Globalization.StringInfo.GetNextTextElementLength(text);
        return $"<color={FirstLetterColor}>{text[..first]}</color>{text[first..]}";
    }

    private void ReportShown(DialogChoice choice)
    {
        ZIRerarerir.TrackChoiceShown(BookID, BookC.GetCurrentChapterN(), choice.RootTechID, choice.Entries);
        if (choice.Entries.Any(entry => entry is ChoiceEntryWithPrice { currency: EShopSection.Hearts }))
            AnalyticsC.RegisterPremiumChoiceAnalyze(BookID, Meta.Version.BinVersion ?? "", choice.RootTechID, BookC.GetCurrenciesSnapshot(), BookC.GetCurrentChapterN());
        if (AIReader.Working) AIReader.ChoiceHasBeenShownHandler(simple: true, choice.RootTechID, BookC.GetLastPointSnapshot(), choice.Entries.Length);
    }

    /// <summary>
    /// Takes out digits and hyphens wherever they stand: Guard-2 becomes Guard.
    /// </summary>
    [GeneratedRegex(@"[\d-]")]
    private static partial Regex Numbering();
}
