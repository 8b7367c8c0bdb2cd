using System.Collections;
using System.Globalization;

namespace Velmora.Game.Save.Vault;

/// <summary>Offers a player who has installed the game anew what was kept of the old game.</summary>
public static class SaveVaultRestorePrompt
{
    private const float CHECK_TIMEOUT_SEC = 6;
    private const float ANSWER_TIMEOUT_SEC = 180;
    private const float PollInterval = 0.25f;

    /// <summary>The player has just chosen to get the old game back.</summary>
    public static bool RestoreChosen { get; private set; }

    /// <summary>Asks when there is something to get back; ends when the player has answered, or doesn't.</summary>
    public static IEnumerator CheckAndShow()
    {
        RestoreChosen = false;
        SaveVaultClient.EnsurePendingChecked();
        for (var waited = 0f; !SaveVaultClient.PendingCheckDone && waited < CHECK_TIMEOUT_SEC; waited += PollInterval) yield return Wait.Seconds(PollInterval);
        if (SaveVaultClient.PendingRestore is not { } copy || !UIManager.IsExist || IsAlreadyHere(copy)) yield break;

        var isAnswered = false;
        var text = string.Format(CultureInfo.InvariantCulture, L("SaveVaultRestoreText"), copy.chapters, copy.hearts, copy.tickets, Localiz.Date(copy.capture_ts));
        UIManager.CreateInfoPopUp(new InfoConfig(text, L("SaveVaultRestoreTitle"),
        [
            new ButtonTemplateConfig(() =>
            {
                isAnswered = RestoreChosen = true;
                DoRestore();
            }, L("SaveVaultRestoreYes")),
            new ButtonTemplateConfig(() => isAnswered = true, L("SaveVaultRestoreNo")),
        ])
        { actionToAdOnHide = () => isAnswered = true });
        for (var waited = 0f; !isAnswered && waited < ANSWER_TIMEOUT_SEC; waited += Clock.UnscaledDelta) yield return null;
    }

    /// <summary>The platform's saved games have been quicker, and have brought the same game to a new installation.</summary>
    private static bool IsAlreadyHere(RestoreInfo copy) =>
        SLS.Instance is { IsFirstLoad: true, CloudData.Stats: { } stats } && stats.TotalChaptersCount >= copy.chapters;

    private static void DoRestore()
    {
        UIManager.ShowWaitingPopUp();
        SaveVaultClient.ApplyPendingRestore(isApplied =>
        {
            UIManager.HideWaitingPopUp();
            UIManager.CreateInfoPopUp(isApplied
                ? new InfoConfig(L("SaveVaultRestoreDone"), L("SaveVaultRestoreTitle"), Device.Quit)
                : new InfoConfig(L("SaveVaultRestoreFail")));
        });
    }

    private static string L(string key) => Localiz.G(key);
}
