namespace Velmora.Game.Shell.Menu;

/// <summary>The menu after the player has cleared something in the settings.</summary>
public sealed partial class UIManager
{
    /// <summary>The stories begin anew.</summary>
    public void ResetProgress()
    {
        PrepareUIForClearOrReset();
        InstallCatalog();
        CreateInfoPopUp(new InfoConfig(Localiz.G("SettingsClearProgressResult")));
    }

    public void ResetAfterAccountDeletion()
    {
        PrepareUIForClearOrReset();
        InstallCatalog();
        CreateInfoPopUp(new InfoConfig(Localiz.G("account_delete_done"), title: ""));
    }

    /// <summary>What was downloaded is gone; the game ends when the player has read that.</summary>
    public void ClearCache()
    {
        PrepareUIForClearOrReset();
        CreateInfoPopUp(new InfoConfig(Localiz.G("SettingsClearCacheSuccess"), Device.Quit));
    }

    private void PrepareUIForClearOrReset()
    {
        if (currentMenuState == MenuStates.OnReadingStories) LeaveBook(staysInMenu: false);
        foreach (var page in PagesList.ToArray()) page.Hide();
        UpdateBackButton();
        homeBookModulesParent.DestroyChildren();
    }
}
