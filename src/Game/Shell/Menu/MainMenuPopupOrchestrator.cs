using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>Greets the player in the menu: one pop-up after the other, each dealt with before the next comes.</summary>
public static class MainMenuPopupOrchestrator
{
    private const float TasteQuestionTimeout = 600;
    private const float PollInterval = 0.25f;

    public static void RunMainMenuPopupChain()
    {
        VezHubRewards.EnsureWired();
        SlotPurse.PayOut();
        CoroutineRunner.StartRoutine(CSVLoader.DownloadTable());
        Greet(Chain());
    }

    /// <summary>The same for somebody who begins anew in the middle of a run: nothing is left of what stood there for the one before.</summary>
    public static void GreetAnew()
    {
        foreach (var widget in HomeWidget.All) widget.Remove();
        Greet(Welcome());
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

    private static void Greet(IEnumerator welcome)
    {
        VipServerSync.RefreshFromServer();
        Greetings.Add(Greeting.Welcome, welcome);
    }

    private static IEnumerator Chain()
    {
        yield return SaveVaultRestorePrompt.CheckAndShow();
        if (!SaveVaultRestorePrompt.RestoreChosen) yield return Welcome();
    }

    private static IEnumerator Welcome()
    {
        if (!Greetings.HasAskedToday && OnboardingTasteQuestion.CheckAndShow() is { } question)
        {
            // Home is complete behind it, with what only the server knows.
            FreeStoryDailyHandler.CheckAndShow();
            foreach (var widget in HomeWidget.All) widget.ShowOrUpdate();
            for (var waited = 0f; question.IsAlive() && waited < TasteQuestionTimeout; waited += PollInterval) yield return Wait.Seconds(PollInterval);
        }

        NewDay.Begin();
        Greetings.Add(Greeting.Goal, VezHubRewards.DeliverPendingSafe);
    }

    private static bool IsOpen(string typeNamePrefix) =>
        UIManager.IsExist && UIManager.Instance!.popUpParent.AllBelow<BaseUnit>().Any(unit => unit.GetType().Name.StartsWith(typeNamePrefix, StringComparison.Ordinal));
}
