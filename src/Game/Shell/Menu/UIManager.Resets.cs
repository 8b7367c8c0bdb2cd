namespace Velmora.Game.Shell.Menu;

/// <summary>The menu after the player has cleared something in the settings: at home, and as a start would build it.</summary>
public sealed partial class UIManager
{
    /// <summary>The stories begin anew.</summary>
    public void ResetProgress() => BeginAnew(new InfoConfig(Localiz.G("SettingsClearProgressResult")));

    public void ResetAfterAccountDeletion() => BeginAnew(new InfoConfig(Localiz.G("account_delete_done"), title: ""));

    /// <summary>What was downloaded is gone; the game ends when the player has read that.</summary>
    public void ClearCache()
    {
        PrepareUIForClearOrReset();
        CreateInfoPopUp(new InfoConfig(Localiz.G("SettingsClearCacheSuccess"), Device.Quit));
    }

    private void BeginAnew(InfoConfig message)
    {
        PrepareUIForClearOrReset();
        InstallCatalog();
        TriggerMediator.RefreshBadges();
        CreateInfoPopUp(message);
        Greetings.BeginAnew();
        MainMenuPopupOrchestrator.GreetAnew();
    }

    private void PrepareUIForClearOrReset()
    {
        if (currentMenuState == MenuStates.OnReadingStories) LeaveBook(staysInMenu: false);
        TriggerMediator.Instance?.GoHome();
        UpdateBackButton();
        homeBookModulesParent.DestroyChildren();
    }
}
