/*
 * Shows a card with three hero preferences and a link to put it off, and stores what the player
 * picks. CheckAndShow asks only while no answer exists and the question has been put off fewer
 * than three times; ShowAgain, which the settings row calls, skips both checks. Both end in Show,
 * whose buttons lead to Answer or PutOff, and either one closes the card. The answer goes into the
 * local preferences and the save, and ImmediateTasteRecommendations.Preference reads them in that
 * order.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Taste;

/// <summary>Asks which heroes the player likes to play, until there is an answer.</summary>
public static class OnboardingTasteQuestion
{
    public const string PrefAnswer = "VM_TastePref";

    /// <summary>
    /// Counts every putting off, also of a card opened from the settings. With counts 0, 1 and 2
    /// the question still comes by itself; from 3 on it doesn't.
    /// </summary>
    private const string PrefLaterCount = "VM_TastePrefLater";

    /// <summary>Put off so often, the question comes no more by itself.</summary>
    private const int MaxLaterTimes = 3;

    /// <summary>
    /// True as soon as either the local preferences or the save holds a non-empty answer, so an
    /// answer that came with the save also stops the question.
    /// </summary>
    public static bool IsAnswered => ImmediateTasteRecommendations.Preference.Length > 0;

    /// <summary>Asks when there is reason to. The question's object lives until it is answered or put off; null when nothing is shown.</summary>
    public static SceneObject? CheckAndShow()
    {
        // Older versions kept the answer on the computer alone.
        if (IsAnswered) SLS.Data.Taste ??= ImmediateTasteRecommendations.Preference;
        // Without a UIManager nothing is shown and nothing is counted, so a later call can still
        // ask.
        return IsAnswered || Preferences.GetInt(PrefLaterCount) >= MaxLaterTimes || !UIManager.IsExist ? null : Show();
    }

    /// <summary>Asks whatever was said before.</summary>
    public static SceneObject? ShowAgain()
    {
        if (!UIManager.IsExist) return null;
        Track("reopened");
        return Show();
    }

    /// <summary>Puts a row that asks again into the settings.</summary>
    public static void AttachSettingsRow(SceneObject? contentPanel, int siblingIndex)
    {
        const string name = "TastePanel";
        // The row's name marks it as already there, so calling this again for the same panel adds
        // no second row.
        if (contentPanel is null || contentPanel.Find(name) is not null) return;

        var button = new Button();
        button.Clicked.Add(() => ShowAgain());
        var row = SettingsRow.Build(name, "UI/bookmark", Localiz.G("TasteQ_Title"), button);
        contentPanel.Add(row);
        // An index outside the panel's children, such as -1, leaves the row where Add put it.
        if (siblingIndex >= 0 && siblingIndex < contentPanel.Children.Count) row.SiblingIndex = siblingIndex;
    }

    private static SceneObject Show()
    {
        var root = new SceneObject("OnboardingTasteCanvas", Place.Stretch());
        root.Add(Looks.Shade());
        root.Add(new SceneObject("Card", Place.Center(Spacing.Window, 400))
        {
            new Column { Padding = new Padding(48, 48, 56, 40), Spacing = 22 },
            new SizeFitter { Height = true },
            Looks.Ground(),
            Text("Title", "TasteQ_Title", Styles.Title, 120),
            Text("Subtitle", "TasteQ_Sub", Styles.Small with { Size = 30 }, 84),
            Choice("female", "TasteQ_Female", "TasteQ_FemaleSub"),
            Choice("male", "TasteQ_Male", "TasteQ_MaleSub"),
            Choice("choice", "TasteQ_Choice", "TasteQ_ChoiceSub"),
            Later(),
        });
        Overlays.Open(root);
        Track("shown");
        return root;

        // The answer strings must stay the words that TasteRecommendationPolicy.Sort accepts; with
        // any other it leaves the books' order as it is.
        SceneObject Choice(string answer, string titleKey, string lineKey)
        {
            var button = new Button();
            button.Clicked.Add(() => Answer(answer));
            return new SceneObject("Opt_" + answer)
            {
                new LayoutElement { MinHeight = 148, PreferredHeight = 148, FlexibleWidth = 1 },
                Looks.SideButton(),
                button,
                new SceneObject("Col", Place.Stretch(32, 18, 32, 14))
                {
                    new Column { Spacing = 2, Alignment = Alignment.Center },
                    Text("Title", titleKey, Styles.Button with { Color = Palette.Cream }, 56),
                    Text("Line", lineKey, Styles.Small with { Italic = true }, 40),
                },
            };
        }

        SceneObject Later()
        {
            // The back key puts it off, too.
            var link = Text(CloseButton.Name, "TasteQ_Later", Styles.Small with { Size = 32 }, 72);
            link.Need<Label>().Underline = true;
            var button = new Button();
            button.Clicked.Add(PutOff);
            link.Add(button);
            return link;
        }

        void Answer(string answer)
        {
            // Both stores are written before the new order is applied, because the sorting reads
            // the preference back from them and not from this call.
            Preferences.SetText(PrefAnswer, answer);
            SLS.Data.Taste = answer;
            SLS.Save();
            Track("answered", answer);
            BookModulesHandler.ApplyImmediateTasteOrder();
            Overlays.Close(root);
        }

        void PutOff()
        {
            Preferences.SetInt(PrefLaterCount, Preferences.GetInt(PrefLaterCount) + 1);
            Track("later");
            Overlays.Close(root);
        }
    }

    /// <summary>
    /// The layout may squeeze a text to 60% of its height and its font to 55% of its size: the
    /// title's 120 can shrink to 72, the subtitle's size 30 to 16.5.
    /// </summary>
    private static SceneObject Text(string name, string key, TextStyle style, float height) => new(name)
    {
        new LayoutElement { MinHeight = height * 0.6f, PreferredHeight = height, FlexibleWidth = 1 },
        new Label { Text = Localiz.G(key), Style = style, MinSize = style.Size * 0.55f },
    };

    private static void Track(string action, string? answer = null) =>
        ZIRerarerir.TrackEvent("onboarding_taste", "onboarding", [("action", action), .. ZIRerarerir.Given("pref", answer)]);
}
