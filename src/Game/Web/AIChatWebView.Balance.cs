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

    private ChatPurse _purse = new();
    private string _balancePlayerId = "";
    private int _lastKnownHearts = -1;
    private Routine? _balanceLoop;

    // All since the purse was opened.
    private int _spentByPage;
    private int _spentByServer;

    /// <summary>The website is being asked something.</summary>
    private bool _isTalking;

    private IEnumerator StartBalanceSession(string? playerId)
    {
        _balanceLoop?.Stop();
        // Whichever website the page is on now: what the last one has sold was sold.
        if (SLS.Data?.ChatPurse is { } last) yield return PayForLastTime(last);
        _spentByPage = _spentByServer = 0;
        _purse = new ChatPurse();
        if (!RouteUsesHearts() || string.IsNullOrEmpty(playerId)) yield break;

        _purse.Website = BALANCE_API_URL;
        (_balancePlayerId, _lastKnownHearts) = (playerId, GetCurrentHearts());
        var (timestamp, signature) = Signature.Now(playerId);
        BalanceAnswer? answer = null;
        yield return TellBalance("start_session", new { game_player_id = playerId, hearts = _lastKnownHearts, signature, timestamp, bought = SLS.Data?.ChatPurchases }, given => answer = given);
        if (answer is not { success: true, session_token.Length: > 0 })
        {
            Log.Warning($"[AIChatWebView] Balance session failed: {answer?.error ?? "unknown"}");
            yield break;
        }

        _purse.Token = answer.session_token;
        if (SLS.Data is { } data) data.ChatPurse = _purse;
        Settle(answer.bought);
        SLS.Save();
        Log.Info("[AIChatWebView] Balance session started");
        _balanceLoop = StartRoutine(BalanceSyncLoop());
    }

    /// <summary>The game has ended without a word while a page was open.</summary>
    private IEnumerator PayForLastTime(ChatPurse last)
    {
        _purse = last;
        yield return CloseBalance();
    }

    /// <summary>Without an answer the purse stays in the save, for the next time.</summary>
    private IEnumerator CloseBalance() => TellBalance("end_session", new { session_token = _purse.Token }, answer =>
    {
        TakeServerTotal(answer, answer.total_spent);
        if (SLS.Data is not { } data || data.ChatPurse != _purse) return;
        data.ChatPurse = null;
        SLS.Save();
    });

    private IEnumerator BalanceSyncLoop()
    {
        while (true)
        {
            yield return WaitForMore();
            var hearts = GetCurrentHearts();
            if (hearts != _lastKnownHearts)
            {
                yield return SyncBalanceToServer(hearts);
                TellPageBalance();
            }

            _lastKnownHearts = hearts;
            yield return TellBalance($"get_spent&session_token={Uri.EscapeDataString(_purse.Token)}", null, answer => TakeServerTotal(answer, answer.spent_hearts));
        }
    }

    /// <summary>
    /// What is bought or given counts in the page at once, also what came while the website was slow to answer. A visit to the store
    /// tells of it itself.
    /// </summary>
    private IEnumerator WaitForMore()
    {
        var (end, hearts) = (Clock.Time + BALANCE_SYNC_INTERVAL, _lastKnownHearts);
        while (Clock.Time < end && (_inGameStore || GetCurrentHearts() <= hearts))
        {
            hearts = GetCurrentHearts();
            yield return null;
        }
    }

    /// <summary>Tells the website what the player has.</summary>
    private IEnumerator SyncBalanceToServer(int hearts)
    {
        if (_purse.Token.Length == 0) yield break;
        var (timestamp, signature) = Signature.Now(_balancePlayerId);
        var (session_token, unity_balance, game_player_id, bought) = (_purse.Token, hearts, _balancePlayerId, SLS.Data?.ChatPurchases);
        object report = ChatVipStatus.Get() is { Active: true } vip
            ? new { session_token, unity_balance, game_player_id, timestamp, signature, bought, vip_active = 1, vip_until = vip.UntilUnix, vip_product = vip.Product, vip_store = vip.Store, vip_token = vip.Token }
            : new { session_token, unity_balance, game_player_id, timestamp, signature, bought };
        yield return TellBalance("sync_balance", report, _ => Log.Info($"[AIChatWebView] Balance synced to server: {hearts}"));
    }

    private IEnumerator EndBalanceSessionAndDestroy()
    {
        yield return CloseBalance();
        Finish();
    }

    /// <summary>One at a time, so that the website never takes an older sum for the newest.</summary>
    private IEnumerator TellBalance(string action, object? body, Action<BalanceAnswer> onAnswer)
    {
        var player = ThisPlayer.Now;
        while (_isTalking) yield return null;
        _isTalking = true;
        try
        {
            using var call = new ServerRequest("[AIChatWebView] Balance", $"{_purse.Website}?action={action}", BalancePatience)
            {
                Json = body is null ? null : System.Text.Json.JsonSerializer.Serialize(body),
            }.Send();
            yield return call;
            if (player == ThisPlayer.Now && call.Read<BalanceAnswer>() is { } answer) onAnswer(answer);
        }
        finally
        {
            _isTalking = false;
        }
    }

    /// <param name="bought">What for; null where the page doesn't say.</param>
    private void TakePageSpending(int amount, string? bought = null)
    {
        if (amount <= 0) return;
        _spentByPage += amount;
        Settle([bought]);
    }

    private void TakeServerTotal(BalanceAnswer answer, int total)
    {
        if (!answer.success) return;
        _spentByServer = total;
        Settle(answer.bought);
    }

    /// <summary>Page and server tell of the same spendings, each in its own time.</summary>
    private void Settle(IEnumerable<string?>? bought)
    {
        if (SLS.Data is not { } data) return;
        var due = Math.Max(0, Math.Max(_spentByPage, _spentByServer) - _purse.Deducted);
        string[] news = [.. (bought ?? []).OfType<string>().Except(data.ChatPurchases ?? [])];
        if (due == 0 && news.Length == 0) return;
        SLS.Instance!.UseCurrencies(new Reward(Hearts: -due), otherSpendingPlace: "ai_chat", taken: () =>
        {
            _purse.Deducted += due;
            if (news.Length > 0) (data.ChatPurchases ??= []).AddRange(news);
        });
        if (due > 0) Log.Info($"[AIChatWebView] Deducted {due} hearts");
    }
}
