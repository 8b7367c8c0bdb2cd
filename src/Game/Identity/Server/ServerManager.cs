using System.Collections;

namespace Velmora.Game.Identity.Server;

/// <summary>The first game server, which only players in Russia still use; and the id that every server knows the player by.</summary>
public sealed partial class ServerManager : Component
{
    /// <summary>Real seconds that a delivery waits for the save.</summary>
    private const float SaveReadyTimeout = 120;

    /// <summary>The start has better things to do at first.</summary>
    private const float StartDelay = 10;

    private const float IdentityTimeout = 30;

    /// <summary>Null before the main scene.</summary>
    public static ServerManager? Instance { get; private set; }

    private static bool SaveReady => SLS.Instance is { Initialized: true };

    /// <summary>Adds to the server's statistics of a book; without a book's name all that is known is sent.</summary>
    public void SetStatistics(string bookName, int chapter, int book, int date, int card)
    {
    }

    protected override void OnCreated()
    {
        if (Instance.IsAlive()) Owner.Destroy(this);
        else Instance = this;
    }

    protected override void OnFirstUpdate() => StartRoutine(SetUserInfo());

    private static bool IsConnection() => Http.Network != NetworkState.NotReachable;

    private static IEnumerator SetUserInfo()
    {
        yield return Wait.Seconds(StartDelay);
        for (var end = Clock.RealTime + IdentityTimeout; !PlayerIdentity.Ready && Clock.RealTime < end;) yield return null;
        RefreshMonetizationBonuses();
    }

    /// <summary>Ends when the save can take something, or when there is no more hope of it.</summary>
    private static IEnumerator WaitForSaveReady()
    {
        for (var end = Clock.RealTime + SaveReadyTimeout; !SaveReady && Clock.RealTime < end;) yield return null;
    }
}
