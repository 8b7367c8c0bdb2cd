/*
 * Speaks with the season's API for the player whose id Initialize stores. Public calls that need
 * the server pass through Start, which runs each as a coroutine, or drops it with a warning while
 * there is no id. Status goes to the player's data and to OnStatusUpdated. Rewards go from
 * FetchRewards through ApplyAndConfirm, which saves each under a receipt before confirming it, and
 * those that are new are shown together as a greeting. Requests carry a timestamp and a signature,
 * in the query for Ask and in the body for Tell.
 */
using System.Collections;
using System.Globalization;

namespace Velmora.Game.Engagement.BattlePass;

/// <summary>Tells the season's server what the player has done, and fetches the rewards that it has ready.</summary>
public static class BattlePassManager
{
    private const int Timeout = 10;
    private const int LongTimeout = 15;

    /// <summary>Between the two tries to confirm a reward.</summary>
    private const float Pause = 3;

    /// <summary>
    /// Counts waits of one second each, after which FetchRewards gives up.
    /// </summary>
    private const int SecondsForSave = 30;

    /// <summary>The address of the server that knows the player.</summary>
    public static string IdentityHost => $"https://{Settings.GameApiHost}";

    /// <summary>
    /// Read from the current player at each use, so it changes when ThisPlayer.Now does.
    /// </summary>
    public static string GamePlayerId => ThisPlayer.Now.BattlePassId;

    /// <summary>What the server said last; null before it has.</summary>
    public static BattlePassStatus? CurrentStatus => ThisPlayer.Now.BattlePass;

    public static bool IsAvailable => CurrentStatus is { IsAvailable: true };

    public static Signal<BattlePassStatus> OnStatusUpdated { get; } = new();

    public static Signal<PendingReward[]> OnRewardsReceived { get; } = new();

    public static Signal<string> OnError { get; } = new();

    /// <summary>
    /// The id has to be stored first, since FetchStatus is dropped without one.
    /// </summary>
    public static void Initialize(string gamePlayerId)
    {
        ThisPlayer.Now.BattlePassId = gamePlayerId;
        FetchStatus();
    }

    public static void FetchStatus() => Start(AskStatus);

    public static void TrackGameLogin() => TrackAction("game_login");

    /// <summary>A chapter's last page has come.</summary>
    public static void TrackDateCompleted() => TrackAction("dates_completed");

    /// <summary>A level of the lamp puzzle is won.</summary>
    public static void TrackPuzzleCompleted() => TrackAction("puzzles_completed");

    /// <summary>A chapter has been read to its end.</summary>
    public static void TrackChapterCompleted() => TrackAction("chapters_completed");

    public static void TrackAction(string actionType, int value = 1) => Start(() => Track(actionType, value));

    /// <summary>Looks for rewards that wait to be handed over.</summary>
    public static void CheckPendingRewards() => Start(FetchRewards);

    /// <summary>
    /// Takes a function, so that the routine is only made once the id is known to be there. A call
    /// that comes too early isn't queued: it has to be made again after Initialize.
    /// </summary>
    private static void Start(Func<IEnumerator> routine)
    {
        if (GamePlayerId.Length == 0) Log.Warning("[BattlePass] Not initialized. Call Initialize() first.");
        else CoroutineRunner.StartRoutine(routine());
    }

    private static IEnumerator AskStatus()
    {
        // Held on to because another player may be current when the reply comes. The status still
        // goes to the one it was asked for, and the signal is raised only if that one is still
        // current.
        var player = ThisPlayer.Now;
        using var call = Ask("game_status", player.BattlePassId);
        yield return call;
        if (call.Read<GameStatusResponse>() is not { } reply)
        {
            // A call that succeeded but can't be read gets the parsing message, a failed one its
            // own error. The last known status stays in both cases.
            OnError.Raise(call.Succeeded ? "Ошибка парсинга ответа" : call.Error);
            yield break;
        }

        player.BattlePass = new BattlePassStatus(reply.available, reply.level, reply.is_premium, reply.season_name, reply.days_left);
        if (player == ThisPlayer.Now) OnStatusUpdated.Raise(player.BattlePass);
    }

    private static IEnumerator Track(string actionType, int value)
    {
        // What is signed is the id followed directly by the action: "p7" and "game_login" give
        // "p7game_login".
        var (timestamp, signature) = Signature.Now(GamePlayerId + actionType);
        using var call = Tell("game_track", new TrackActionRequest(GamePlayerId, actionType, value, timestamp, signature), Timeout);
        yield return call;
    }

    private static IEnumerator FetchRewards()
    {
        // Rewards can't be booked before the save is loaded. A save that is ready costs no wait;
        // after 30 waits the routine ends without asking the server, so the rewards stay there.
        for (var waited = 0; SLS.Instance is not { Initialized: true }; waited++)
        {
            if (waited >= SecondsForSave) yield break;
            yield return Wait.Seconds(1);
        }

        using var call = Ask("pending_rewards", GamePlayerId + "pending");
        yield return call;
        if (call.Read<PendingRewardsResponse>() is not { success: true, rewards: { Length: > 0 } rewards }) yield break;
        // Raised before anything is booked, so a listener mustn't take these rewards as already
        // saved.
        OnRewardsReceived.Raise(rewards);
        var given = new List<PendingReward>();
        foreach (var reward in rewards) yield return ApplyAndConfirm(reward, given);
        if (given.Count > 0) Greetings.Add(Greeting.Season, () => given.ForEach(Show));
    }

    /// <summary>The server forgets a reward once it is confirmed, so by then it has to be on the disk.</summary>
    /// <param name="given">Takes the reward once it is on the disk.</param>
    private static IEnumerator ApplyAndConfirm(PendingReward reward, List<PendingReward> given)
    {
        if (SLS.ResourcesR3 is null) yield break;
        // Made from the reward's id alone, so reward 42 has the receipt "season_42" however often
        // the server sends it.
        var receipt = string.Create(CultureInfo.InvariantCulture, $"season_{reward.id}");
        // Has to be asked before UseCurrencies, which is handed the same receipt. A reward that
        // was saved earlier but never confirmed comes again: it is confirmed once more, but not
        // shown a second time.
        var isNew = !SLS.Instance!.HasReceipt(receipt);
        var saving = StoreHandler.UseCurrencies(AmountsOf(reward), "battle_pass", receipt: receipt);
        yield return saving;
        if (!saving.Result) yield break;
        if (isNew) given.Add(reward);

        var (timestamp, signature) = Signature.Now(string.Create(CultureInfo.InvariantCulture, $"{GamePlayerId}{reward.id}"));
        var request = new ConfirmRewardRequest(GamePlayerId, reward.id, timestamp, signature);
        // The first try has a timeout of 10 and is followed by a pause of 3 seconds, the second
        // has 15. Both send the same timestamp and signature. If both fail, a later
        // CheckPendingRewards can bring the reward again.
        foreach (var timeout in (int[])[Timeout, LongTimeout])
        {
            using var call = Tell("confirm_reward", request, timeout);
            yield return call;
            if (call.Succeeded) yield break;
            if (timeout == Timeout) yield return Wait.Seconds(Pause);
        }
    }

    private static Reward AmountsOf(PendingReward reward)
    {
        if (CurrencyOf(reward) is { } currency) return Reward.Of(currency, reward.reward_value);
        Log.Warning($"[BattlePass] Unknown reward type: '{reward.reward_type}'");
        return default;
    }

    /// <summary>
    /// Any other type, or none, gives null: AmountsOf then warns and returns an empty reward, and
    /// Show plays nothing.
    /// </summary>
    private static EShopSection? CurrencyOf(PendingReward reward) => reward.reward_type switch
    {
        "hearts" => EShopSection.Hearts,
        "tickets" => EShopSection.Tickets,
        "puzzle_coins" => EShopSection.PuzzleCoins,
        _ => null,
    };

    private static void Show(PendingReward reward)
    {
        if (CurrencyOf(reward) is { } currency) DiamondsLauncher.Play(reward.reward_value, currency);
    }

    /// <summary>
    /// The string to sign depends on the action: the id alone for game_status, the id followed by
    /// "pending" for pending_rewards.
    /// </summary>
    private static ServerCall Ask(string action, string signed)
    {
        var (timestamp, signature) = Signature.Now(signed);
        return Request(action, Timeout, [("action", action), ("game_player_id", GamePlayerId), ("timestamp", timestamp), ("signature", signature)]).Send();
    }

    private static ServerCall Tell(string action, object body, int timeout) => Request(action, timeout, [("action", action)], JsonMapper.Write(body)).Send();

    private static ServerRequest Request(string action, int timeout, IReadOnlyList<(string, object?)> query, string? json = null) =>
        new($"[BattlePass] {action}", $"{Settings.GameApiHost}/api/battlepass_api.php", timeout) { Query = query, Json = json };
}
