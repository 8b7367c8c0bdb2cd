using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>Greets the player in the menu: one pop-up after the other, each dealt with before the next comes.</summary>
public static class MainMenuPopupOrchestrator
{
    private const float TasteQuestionTimeout = 600;
    private const float PollInterval = 0.25f;

    public static void RunMainMenuPopupChain()
    {
        VipServerSync.RefreshFromServer();
        VezHubRewards.EnsureWired();
        AntiBouncePopup.CountSession();
        SlotPurse.PayOut();
        CoroutineRunner.StartRoutine(CSVLoader.DownloadTable());
        Greetings.Add(Greeting.Welcome, Chain());
    }

    /// <summary>Ends when no pop-up of a kind is open any more, or after a time.</summary>
    /// <param name="typeNamePrefix">How the class names of its components begin.</param>
    public static IEnumerator WaitForPopupClosed(string typeNamePrefix, float timeoutSec)
    {
        for (var waited = 0f; IsOpen(typeNamePrefix); waited += PollInterval)
        {
            if (waited >= timeoutSec)
            {
                Log.Warning($"[MainMenuOrchestrator] timeout waiting for {typeNamePrefix} to close");
                yield break;
            }

            yield return Wait.Seconds(PollInterval);
        }
    }

    private static IEnumerator Chain()
    {
        yield return SaveVaultRestorePrompt.CheckAndShow();
        if (SaveVaultRestorePrompt.RestoreChosen) yield break;

        var question = Greetings.HasAskedToday ? null : OnboardingTasteQuestion.CheckAndShow();
        for (var waited = 0f; question.IsAlive() && waited < TasteQuestionTimeout; waited += PollInterval) yield return Wait.Seconds(PollInterval);

        NewDay.Begin();
        Greetings.Add(Greeting.Goal, VezHubRewards.DeliverPendingSafe);
    }

    private static bool IsOpen(string typeNamePrefix) =>
        UIManager.IsExist && UIManager.Instance!.popUpParent.AllBelow<BaseUnit>().Any(unit => unit.GetType().Name.StartsWith(typeNamePrefix, StringComparison.Ordinal));
}
