using System.Collections;

namespace Velmora.Game.Web;

/// <summary>
/// Pages may let the player spend hearts. While such a page is open, its website and the game keep each other's sums in step, and
/// whichever tells first of a spending, it is taken once.
/// </summary>
public sealed partial class AIChatWebView
{
    private const float BALANCE_SYNC_INTERVAL = 30;
    private const int BalancePatience = 10;

    private string? _balanceSessionToken;
    private string _balancePlayerId = "";
    private int _lastKnownHearts = -1;
    private Routine? _balanceLoop;

    // All in this session.
    private int _spentByPage;
    private int _spentByServer;
    private int _deductedInSession;

    /// <summary>The website is being asked something.</summary>
    private bool _isTalking;

    private IEnumerator StartBalanceSession(string? playerId)
    {
        if (!RouteUsesHearts() || string.IsNullOrEmpty(playerId)) yield break;
        _spentByPage = _spentByServer = _deductedInSession = 0;
        (_balancePlayerId, _lastKnownHearts) = (playerId, GetCurrentHearts());
        var (timestamp, signature) = Signature.Now(playerId);
        BalanceAnswer? answer = null;
        yield return TellBalance("start_session", new { game_player_id = playerId, hearts = _lastKnownHearts, signature, timestamp }, given => answer = given);
        if (answer is not { success: true, session_token.Length: > 0 })
        {
            Log.Warning($"[AIChatWebView] Balance session failed: {answer?.error ?? "unknown"}");
            yield break;
        }

        _balanceSessionToken = answer.session_token;
        Log.Info("[AIChatWebView] Balance session started");
        _balanceLoop = StartRoutine(BalanceSyncLoop());
    }

    private IEnumerator BalanceSyncLoop()
    {
        while (true)
        {
            yield return Wait.Seconds(BALANCE_SYNC_INTERVAL);
            var hearts = GetCurrentHearts();
            if (hearts < _lastKnownHearts) yield return SyncBalanceToServer(hearts);
            _lastKnownHearts = hearts;
            yield return TellBalance($"get_spent&session_token={Uri.EscapeDataString(_balanceSessionToken!)}", null, answer => TakeServerTotal(answer.success, answer.spent_hearts));
        }
    }

    /// <summary>Tells the website what the player has.</summary>
    private IEnumerator SyncBalanceToServer(int hearts)
    {
        if (_balanceSessionToken is null) yield break;
        var (timestamp, signature) = Signature.Now(_balancePlayerId);
        var (session_token, unity_balance, game_player_id) = (_balanceSessionToken, hearts, _balancePlayerId);
        object report = ChatVipStatus.Get() is { Active: true } vip
            ? new { session_token, unity_balance, game_player_id, timestamp, signature, vip_active = 1, vip_until = vip.UntilUnix, vip_product = vip.Product, vip_store = vip.Store, vip_token = vip.Token }
            : new { session_token, unity_balance, game_player_id, timestamp, signature };
        yield return TellBalance("sync_balance", report, _ => Log.Info($"[AIChatWebView] Balance synced to server: {hearts}"));
    }

    private IEnumerator EndBalanceSessionAndDestroy()
    {
        yield return TellBalance("end_session", new { session_token = _balanceSessionToken }, answer => TakeServerTotal(answer.success, answer.total_spent));
        _balanceSessionToken = null;
        Finish();
    }

    /// <summary>One at a time, so that the website never takes an older sum for the newest.</summary>
    private IEnumerator TellBalance(string action, object? body, Action<BalanceAnswer> onAnswer)
    {
        while (_isTalking) yield return null;
        _isTalking = true;
        try
        {
            using var call = new ServerRequest("[AIChatWebView] Balance", $"{BALANCE_API_URL}?action={action}", BalancePatience)
            {
                Json = body is null ? null : System.Text.Json.JsonSerializer.Serialize(body),
            }.Send();
            yield return call;
            if (call.Read<BalanceAnswer>() is { } answer) onAnswer(answer);
        }
        finally
        {
            _isTalking = false;
        }
    }

    private void TakePageSpending(int amount)
    {
        if (amount <= 0) return;
        _spentByPage += amount;
        Settle();
    }

    private void TakeServerTotal(bool isGood, int total)
    {
        if (!isGood) return;
        _spentByServer = total;
        Settle();
    }

    /// <summary>Page and server tell of the same spendings, each in its own time.</summary>
    private void Settle()
    {
        if (Math.Max(_spentByPage, _spentByServer) - _deductedInSession is var due and > 0) DeductHeartsFromGame(due);
    }

    private void DeductHeartsFromGame(int amount)
    {
        _deductedInSession += amount;
        SLS.Instance?.UseCurrencies(new Reward(Hearts: -amount), otherSpendingPlace: "ai_chat");
        Log.Info($"[AIChatWebView] Deducted {amount} hearts");
    }
}
