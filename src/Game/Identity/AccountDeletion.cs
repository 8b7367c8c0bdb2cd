/*
 * Asks the player, sends a signed request to the server, and wipes the local game once the server
 * has accepted. AskAndDelete opens the question, whose confirming button starts DeleteRoutine;
 * that sends through AskServers and judges the answer with Read. Without an error, Forget and
 * ForgetPlayer clear what is here; with one, local data stays as it is. FollowOnServers sends the
 * same kind of request for an account deleted elsewhere, and only logs a failure.
 */
using System.Collections;
using Velmora.Engine.Web;

namespace Velmora.Game.Identity;

/// <summary>Deletes the player's account on the server and then everything here that belonged to it.</summary>
public static class AccountDeletion
{
    private const int TimeoutInSeconds = 20;
    private const int LongestReport = 120;

    private static bool _busy;

    public static void AskAndDelete()
    {
        if (_busy) return;
        // Read once, so that the question and the request name the same account.
        var userId = Server.ServerManager.GetUserID();
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("account_delete_text").Replace("{0}", userId), Localiz.G("account_delete_title"),
        [
            new ButtonTemplateConfig(() => Track("account_delete_cancelled"), Localiz.G("account_delete_cancel")),
            new ButtonTemplateConfig(() => CoroutineRunner.StartRoutine(DeleteRoutine(userId)), Localiz.G("account_delete_confirm")),
        ]));
        Track("account_delete_asked");
    }

    private static IEnumerator DeleteRoutine(string userId)
    {
        // The flag is set only below, after confirmation, so two questions may be open at once.
        // The second one confirmed during a request ends here.
        if (_busy) yield break;
        _busy = true;
        // Declared outside the block because the call is disposed at its end, while these are
        // needed afterwards.
        var requestId = "";
        var error = "";
        try
        {
            UIManager.ShowWaitingPopUp();
            using var call = AskServers(userId);
            yield return call;
            (requestId, error) = Read(call);
        }
        finally
        {
            // Runs even when building the request throws. Otherwise the waiting pop-up would stay,
            // and _busy would block every later try.
            UIManager.HideWaitingPopUp();
            _busy = false;
        }

        // An empty error is the sign of success, so Read must give a text for each failure. A
        // missing request number doesn't count as one.
        if (error.Length == 0) Forget(requestId);
        else
        {
            // The report gets at most 120 characters of the error; the player sees only a general
            // message.
            Track("account_delete_failed", "error", error.Length > LongestReport ? error[..LongestReport] : error);
            UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("account_delete_failed")));
        }
    }

    /// <summary>The account was deleted on another computer. The servers here are others, and have to forget it, too.</summary>
    internal static void FollowOnServers(string? userId)
    {
        if (!string.IsNullOrEmpty(userId)) CoroutineRunner.StartRoutine(Follow());

        IEnumerator Follow()
        {
            using var call = AskServers(userId);
            yield return call;
            if (Read(call).Error is { Length: > 0 } error) Log.Warning($"[AccountDeletion] The servers here still know the player: {error}");
        }
    }

    private static ServerCall AskServers(string userId) =>
        new ServerRequest("[AccountDeletion] request", $"{Settings.MonetizationHost}/monetization/api/account_delete.php", TimeoutInSeconds)
        {
            Json = JsonMapper.Write(RequestFor(userId)),
        }.Send();

    private static DeleteRequest RequestFor(string userId)
    {
        var device = VipServerSync.GetDeviceIdPublic();
        // Device and user id are signed in this order, each followed by a bar, as in "d1|u1|". The
        // request must carry these same values, and the time that came with the signature.
        var (now, signature) = Signature.Now($"{device}|{userId}|", Settings.AccountDeletionSecret);
        return new DeleteRequest
        {
            device_id = device,
            user_id = userId,
            game_player_id = AIChatWebView.GetGamePlayerId($"https://{Settings.MonetizationHost}") ?? userId,
            platform = PlatformProfile.Name,
            app_version = Device.AppVersion,
            timestamp = now,
            signature = signature,
        };
    }

    /// <summary>The request's number, or why there is none.</summary>
    private static (string RequestId, string Error) Read(ServerCall call)
    {
        if (!call.Succeeded) return ("", $"{call.Error} ({call.Status})");
        try
        {
            // Success wins even if an error text comes along. A refusal gives its own text, and
            // one without text, or a JSON null, becomes "rejected".
            return JsonMapper.Read<DeleteResponse>(call.Text) switch
            {
                { success: true } accepted => (accepted.request_id ?? "", ""),
                { error.Length: > 0 } refused => ("", refused.error),
                _ => ("", "rejected"),
            };
        }
        catch (FormatException exception)
        {
            return ("", $"parse: {exception.Message}");
        }
    }

    private static void Forget(string requestId)
    {
        // Tracked first, because ForgetPlayer empties the userId.
        Track("account_delete_requested", "request_id", requestId);
        ForgetPlayer(elsewhere: null);
    }

    /// <summary>The account is gone: nothing may keep the rest from going too.</summary>
    /// <param name="elsewhere">The document with which a new game has begun on another computer, when the account was deleted there.</param>
    internal static void ForgetPlayer(SaveLoadData? elsewhere)
    {
        // Flushes what was tracked while the userId still stands; it is emptied further down.
        ZIRerarerir.Flush();
        // Only for a deletion made elsewhere, as DeleteRoutine has already asked the servers for
        // one made here. It has to precede the wipe, since the id comes from the saved data.
        if (elsewhere is not null) FollowOnServers(SLS.Data.OwnerUserId);
        Guard.Run("[AccountDeletion] open chat", AIChatWebView.CloseCurrentChat);
        Guard.Run("[AccountDeletion] web pages", WebView.Forget);
        WebAccountIdentity.ForgetAfterAccountDeletion();
        ZIRerarerir.userId = "";
        SLS.Instance!.WipeForAccountDeletion(elsewhere);
        UIManager.Instance!.ResetAfterAccountDeletion();
    }

    private static void Track(string name, string? key = null, string? value = null) =>
        ZIRerarerir.TrackEvent(name, "account", key is null ? [] : [(key, value)]);
}
