/*
 * Carries out what the player chooses in the settings pop-up. The two switches change the settings
 * in memory and pass the change on through TellSoundSwitched, and OnClickSave writes the save.
 * Both resets go through Ask, so nothing is deleted before the player has answered "yes". Clearing
 * the cache asks nothing and starts at once.
 */
namespace Velmora.Game.Shell.SettingsScreen;

public sealed partial class SettingsPopUp
{
    /// <summary>
    /// The setting becomes the opposite of state: true switches the music off. It must be written
    /// before TellSoundSwitched, which has the players of sound read the settings again.
    /// </summary>
    public void OnSwitchMusic(bool state)
    {
        SLS.Data.Settings.MusicIsEnable = !state;
        TellSoundSwitched();
    }

    public void OnSwitchSound(bool state)
    {
        SLS.Data.Settings.SoundIsEnable = !state;
        TellSoundSwitched();
    }

    public void OnClickSave()
    {
        SLS.Save();
        Hide();
    }

    public void OnClickRestorePurchases()
    {
        if (Platform.IsIOS) Purchaser.RestorePurchases();
        else UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("AndroidRecoveringPurchasesExplanation")));
    }

    /// <summary>Forgets all downloaded books and ends the game.</summary>
    public void OnClickClearCache()
    {
        // Bundles are unloaded before their files are deleted. If a step throws, the player gets
        // an error message, and closing it quits the game.
        try
        {
            BundlesController.Instance?.UnloadAllAssetBundles();
            BundleCache.ClearAll();
            // Older versions kept their books in the first of these.
            Remove(Path.Combine(Folders.Data, "bundles"));
            Remove(BuiltInServers.Cache);
            UIManager.Instance!.ClearCache();
        }
        catch (Exception exception)
        {
            Log.Error(exception.Message);
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("SettingsClearCacheError"), Device.Quit));
        }
    }

    /// <summary>
    /// The question appears only once the connection check has called back; offline, the player
    /// gets a notice instead and nothing is reset.
    /// </summary>
    public void OnClickResetProgress() => StartRoutine(InternetConnectionChecker.CheckInternetConnection(isOnline =>
    {
        if (isOnline) Ask(Localiz.G("SettingsClearProgressQuestion"), ResetProgress);
        else UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle")));
    }));

    public void OnClickResetPuzzleProgress()
    {
        Ask(Localiz.GF("SettingsClearPuzzleQuestion", "Весь прогресс головоломки будет удалён! Продолжить?"), () => CogmereRunner.StartOver());
    }

    /// <summary>
    /// "No" needs no action, since the pop-up hides after any answer. It comes first and so keeps
    /// the main look, while "Yes" steps back. Closing by the cross or beside the window runs
    /// neither action.
    /// </summary>
    private static void Ask(string question, Action yes) => UIManager.CreateInfoPopUp(new InfoConfig(question,
    [
        new ButtonTemplateConfig(() => { }, Localiz.G("AskWindowNoButton")),
        new ButtonTemplateConfig(yes, Localiz.G("AskWindowYesButton")),
    ])
    { MustBeRead = true });

    private static void ResetProgress()
    {
        // The saved progress is reset before UIManager is told to reset its own.
        SLS.Instance!.ResetProgress();
        UIManager.Instance!.ResetProgress();
    }

    private static void TellSoundSwitched()
    {
        // Also the sounds of the buttons stop at once, this one included.
        GameController.instance?.SoundC.UpdateSoundStatesFromSettings(SLS.Data.Settings.SoundIsEnable);
        // Played after the update above, so the click already follows the new setting.
        SoundC.Play(GameSoundE.M_DefaultClick);
        GameController.instance?.BookC?.UpdateSoundStatesFromSettings();
        // Raised last, so that listeners find the sounds and an open book already updated.
        OnSoundSettingsChanged.Raise();
    }

    /// <summary>
    /// A missing folder is fine. A locked or protected one is only logged, so the remaining steps
    /// of clearing still run; other exceptions go on to the handler in OnClickClearCache.
    /// </summary>
    private static void Remove(string folder)
    {
        try
        {
            if (Directory.Exists(folder)) Directory.Delete(folder, recursive: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[Settings] Не удалился кэш-каталог {folder}: {exception.Message}");
        }
    }
}
