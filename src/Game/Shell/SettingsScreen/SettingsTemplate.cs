/*
 * Builds the object tree of the settings window and hands its controls to SettingsPopUp. The
 * controls are made first, as locals, because each is needed twice: in the tree, where it is seen
 * or tapped, and in the component that listens to it. Tapped lines go through Row to
 * SettingsRow.Build, the two toggles through Switch. SettingsPopUp finds ContentPanel and
 * PanelSound by name when it adds further rows, so renaming them here means changing them there
 * too.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.SettingsScreen;

/// <summary>
/// CreateSettingsPopUp asks for the window by this same name and casts the result to SettingsPopUp.
/// </summary>
[Template<SettingsPopUp>(UIUnitsNames.Settings)]
internal static class SettingsTemplate
{
    /// <summary>
    /// Height of the sheet. The scroll area leaves out 216 and 140 of it, so 1640 − 216 − 140 =
    /// 1284 remain for the rows, and a longer list has to be scrolled.
    /// </summary>
    private const float Height = 1640;

    public static SceneObject Build()
    {
        // Both end up closing the window: one is the button on the sheet, the other lies on the
        // shade around it.
        var (close, beside) = (new Button(), new Button());
        var music = new Toggle();
        var sound = new Toggle();
        var profile = new Button();
        var restorePurchases = new Button();
        var clearCache = new Button();
        var resetPuzzle = new Button();
        var resetProgress = new Button();
        var send = new Button();
        var save = new Button();
        // Has no TextLocalizeHandler, because SettingsPopUp.ShowId puts its text together at run
        // time.
        var id = new Label { Style = Styles.Small, MinSize = 18, MaxLines = 1 };
        // Shares size, alignment and margins with the placeholder, so that typed words begin where
        // the hint stood. Change them together.
        var problem = new Label { Style = Styles.Body with { Size = 32, Alignment = Alignment.TopLeft } };
        var placeholder = new Label { Style = Styles.Body with { Size = 32, Color = Palette.Sand, Alignment = Alignment.TopLeft } };
        // The field writes into these two labels, which must also be hung into the tree below to
        // be seen. Together with MIN_PROBLEM_TEXT_LENGTH the limit gives letters of 10 to 2000
        // characters.
        var field = new TextField { Label = problem, Placeholder = placeholder, ManyLines = true, MaxLength = 2000 };

        // Starts with no height of its own; the SizeFitter takes it from the column. That matters
        // because SettingsPopUp adds rows after the tree is built, and the scrolled length has to
        // grow with them.
        var content = new SceneObject("ContentPanel", Place.Top(0))
        {
            new Column { Spacing = Spacing.Normal, Padding = new Padding(48, 24), ExpandWidth = true },
            new SizeFitter { Height = true },
            new SceneObject("PanelSound")
            {
                new Row { Spacing = Spacing.Normal, ExpandWidth = true },
                Switch("Music", "SettingsMusic", "UI/music_on", "UI/music_off", music),
                Switch("Sound", "SettingsSound", "UI/sound_on", "UI/sound_off", sound),
            },
            Row("Profile", "profile_title", "UI/person", profile),
            Row("RestorePurchases", "SettingsRestorePurchases", "UI/store", restorePurchases),
            Row("ClearCache", "SettingsClearCache", "UI/trash", clearCache),
            Row("ResetPuzzle", "SettingsResetPuzzle", "UI/restart", resetPuzzle),
            Row("ResetProgress", "SettingsResetProgress", "UI/restart", resetProgress),
            new SceneObject("Problem")
            {
                new Column { Spacing = Spacing.Tight, ExpandWidth = true },
                new SceneObject("Title") { new Label { Style = Styles.Heading with { Size = 34, Alignment = Alignment.Left } }, new TextLocalizeHandler { key = "SettingsProblemTitle" } },
                new SceneObject("Field")
                {
                    new LayoutElement { PreferredHeight = 220 },
                    Looks.Field(),
                    field,
                    new SceneObject("Text", Place.Stretch(32, 24, 32, 24)) { problem },
                    new SceneObject("Placeholder", Place.Stretch(32, 24, 32, 24)) { placeholder, new TextLocalizeHandler { key = "SettingsProblemHint" } },
                },
                Row("Send", "SettingsProblemSend", "UI/mail", send),
            },
            new SceneObject("Account")
            {
                new Column { Spacing = Spacing.Normal, ExpandWidth = true },
                new SceneObject("Id") { new LayoutElement { PreferredHeight = 64 }, id },
            },
        };

        // Also handed to SettingsPopUp, which sets its position to zero whenever the changed
        // letter isn't empty.
        var rows = new ScrollView { Content = content };
        return new SceneObject("Settings", Place.Stretch())
        {
            new SettingsPopUp
            {
                // The required properties make the compiler report a forgotten control, but not
                // two swapped ones: resetProgress and resetPuzzle are both plain buttons, and
                // exchanged they would each run the other's action.
                close = close,
                beside = beside,
                musicToggle = music,
                soundToggle = sound,
                saveButton = save,
                profileButton = profile,
                clearCacheButton = clearCache,
                resetProgressButton = resetProgress,
                resetPuzzleProgressButton = resetPuzzle,
                restorePurchasesButton = restorePurchases,
                id = id,
                _sendProblem = send,
                _inputField = field,
                Rows = rows,
            },
            Looks.Shade(beside),
            new SceneObject("Sheet", Place.Center(Spacing.Sheet, Height))
            {
                Looks.Panel(),
                new SceneObject("Title", Place.Top(80, margin: 44, side: 120)) { new Label { Style = Styles.Title, MinSize = 34, MaxLines = 1 }, new TextLocalizeHandler { key = "SettingsTitle" } },
                new SceneObject("Scroll", Place.Stretch(0, 216, 0, 140))
                {
                    new Picture { Color = Color.Clear, TakesInput = true },
                    new ClipArea(),
                    rows,
                    content,
                },
                new SceneObject("Save", Place.At(0.5f, 0, 620, 124, y: 64))
                {
                    Looks.MainButton(),
                    save,
                    new ButtonSound(GameSoundE.M_CloseOrReturnClick),
                    new SceneObject("Caption", Place.Stretch(48, 16, 48, 20)) { new Label { Style = Styles.Button, MinSize = 24, MaxLines = 1 }, new TextLocalizeHandler { key = "SettingsSave" } },
                },
                CloseButton.Build(close),
            },
        };
    }

    /// <summary>An icon with a word that crosses itself out while the toggle is on, which means silence.</summary>
    private static SceneObject Switch(string name, string caption, string iconOn, string iconOff, Toggle toggle)
    {
        // Kept in a local because it is both the toggle's mark and a child of the tree. It has the
        // same place and size as the other icon and comes after it, so that it covers it.
        var off = Looks.Icon(iconOff);
        toggle.Mark = off;
        return new SceneObject(name)
        {
            new LayoutElement { PreferredHeight = SettingsRow.Height + 24 },
            new Picture { Color = Palette.PlumLight, Corner = 32, TakesInput = true },
            toggle,
            new SceneObject("On", Place.At(0, 0.5f, 72, 72, 32)) { Looks.Icon(iconOn) },
            new SceneObject("Off", Place.At(0, 0.5f, 72, 72, 32)) { off },
            new SceneObject("Caption", Place.Stretch(120, 12, 24, 12)) { new Label { Style = Styles.Body with { Alignment = Alignment.Left }, MinSize = 22, MaxLines = 1 }, new TextLocalizeHandler { key = caption } },
        };
    }

    /// <summary>
    /// Here caption is a key, translated once while the tree is built, since SettingsRow.Build
    /// expects finished words. Switch passes its key on to a TextLocalizeHandler instead.
    /// </summary>
    private static SceneObject Row(string name, string caption, string icon, Button button) => SettingsRow.Build(name, icon, Localiz.G(caption), button);
}
