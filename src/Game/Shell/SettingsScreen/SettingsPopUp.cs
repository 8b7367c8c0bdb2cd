/*
 * Connects the controls of the settings window with the saved settings and with the actions behind
 * them. SettingsTemplate hands over the controls; SetValues then fills the toggles, adds the rows
 * that other classes supply, attaches the listeners and completes the account section. OnEnabled
 * puts the unsent letter back from SaveUploader.Draft. Short messages, such as upload results and
 * the note about a copied id, go through ShowTextLimitTime into the input field.
 */
using R3;

namespace Velmora.Game.Shell.SettingsScreen;

/// <summary>The player's control panel: sound, language, progress, messages to the support team, the account.</summary>
public sealed partial class SettingsPopUp : BaseUnit
{
    public required Button close { get; init; }

    /// <summary>Around the panel.</summary>
    public required Button beside { get; init; }

    /// <summary>On means silence.</summary>
    public required Toggle musicToggle { get; init; }

    /// <inheritdoc cref="musicToggle"/>
    public required Toggle soundToggle { get; init; }

    public required Button saveButton { get; init; }
    public required Button profileButton { get; init; }
    public required Button clearCacheButton { get; init; }
    public required Button resetProgressButton { get; init; }
    public required Button resetPuzzleProgressButton { get; init; }
    public required Button restorePurchasesButton { get; init; }

    /// <summary>The line with the player's id, which copies it.</summary>
    public required Label id { get; init; }

    public required Button _sendProblem { get; init; }

    /// <summary>Where the player writes to the support team, and reads for two seconds what became of it.</summary>
    public required TextField _inputField { get; init; }

    /// <summary>Everything between the title and the large button.</summary>
    public required ScrollView Rows { get; init; }

    /// <summary>The music or the sound was switched.</summary>
    public static Signal OnSoundSettingsChanged { get; } = new();

    /// <summary>
    /// Null when the factory returns nothing or a unit of another type, so callers have to check.
    /// </summary>
    public static SettingsPopUp? CreateSettingsPopUp() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.Settings, PrefabFactory.parentPopUp) as SettingsPopUp;

    public override Page SetValues(object? data)
    {
        // Turned round, since a toggle that is on means silence: MusicIsEnable true gives IsOn
        // false. The toggles are set before Listen, so that filling them in isn't taken for a
        // switch by the player.
        musicToggle.IsOn = !SLS.Data.Settings.MusicIsEnable;
        soundToggle.IsOn = !SLS.Data.Settings.SoundIsEnable;
        AddRowsOfOthers();
        Listen();
        ShowId();
        // Each of these two calls puts its row directly above the id, so their order is the order
        // on the screen: replies first, deletion below.
        Guard.Run("[Settings] support replies button failed", AddSupportRepliesButton);
        Guard.Run("[Settings] delete account button failed", AddAccountDeletionButton);
        return this;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SoundC.Play(GameSoundE.M_OpenSettingsClick);
        _inputField.Text = SaveUploader.Draft;
        _sendProblem.SetUsable(IsLetter(_inputField.Text));
        // A message may have left its own color on the label.
        _inputField.Label.Color = InputTextColor;
    }

    private void AddRowsOfOthers()
    {
        // The names must match those in SettingsTemplate; without a ContentPanel nothing is added.
        // A LanguagePanel that is already there shows that the rows were attached before.
        if (Owner.FindBelow("ContentPanel") is not { } panel || panel.Find("LanguagePanel") is not null) return;
        LanguageSettings.Attach(panel, IndexAfter(panel, "PanelSound"));
        // Looked up only after the language row is in: with PanelSound at 0, that row is asked for
        // at 1 and this one at 2.
        OnboardingTasteQuestion.AttachSettingsRow(panel, IndexAfter(panel, "LanguagePanel"));
    }

    private void Listen()
    {
        beside.Clicked.Add(Hide);
        close.Clicked.Add(Hide);
        saveButton.Clicked.Add(OnClickSave);
        musicToggle.Changed.Add(OnSwitchMusic);
        soundToggle.Changed.Add(OnSwitchSound);
        // The module is looked up at the click, and without one nothing happens; the next line
        // decides only once whether the button is seen.
        profileButton.Clicked.Add(() => Social_Module.Instance?.UIController.ShowProfileUI());
        profileButton.Owner.Active = Social_Module.Instance is { IsEnabled: true };
        clearCacheButton.Clicked.Add(OnClickClearCache);
        restorePurchasesButton.Clicked.Add(OnClickRestorePurchases);
        resetProgressButton.Clicked.Add(OnClickResetProgress);
        resetPuzzleProgressButton.Clicked.Add(OnClickResetPuzzleProgress);
        _sendProblem.Clicked.Add(OnSendProblemButtonClick);
        _inputField.Changed.Add(OnProblemTextChanged);
        Owner.Add(new Listener(SaveUploader.LoadResult.Subscribe(text => CoroutineRunner.StartRoutine(ShowTextLimitTime(text)))));
    }

    private void ShowId()
    {
        var userId = Identity.Server.ServerManager.GetUserID();
        id.Text = $"Id: {userId}   {Localiz.GF("SettingsIdCopyHint", "(нажми — скопируется)")}";
        var copy = id.Get<Button>() ?? id.Owner.With(new Button());
        // The button may be left from an earlier call, and a second listener would copy and
        // announce the id twice.
        copy.Clicked.Clear();
        copy.Clicked.Add(() =>
        {
            // Only the bare id is copied, without the prefix and the hint shown around it.
            Device.Clipboard = userId;
            CoroutineRunner.StartRoutine(ShowTextLimitTime(Localiz.GF("SettingsIdCopied", "ID скопирован")));
        });
    }

    /// <summary>The place below a row; −1, the panel's end, without that row.</summary>
    private static int IndexAfter(SceneObject panel, string row) => panel.Find(row) is { } found ? found.SiblingIndex + 1 : -1;
}
