using System.Collections;

namespace Velmora.Game.Save.Vault;

/// <summary>Getting an old save back.</summary>
public static partial class SaveVaultClient
{
    private static bool _pendingCheckInFlight;

    /// <summary>It is known whether the server holds a copy ready, or that this run won't learn it.</summary>
    public static bool PendingCheckDone { get; private set; }

    /// <summary>The copy that the server holds ready, or null.</summary>
    public static RestoreInfo? PendingRestore { get; private set; }

    /// <summary>Asks for it once a run.</summary>
    public static void EnsurePendingChecked()
    {
        if (PendingCheckDone || _pendingCheckInFlight) return;
        _pendingCheckInFlight = true;
        CoroutineRunner.StartRoutine(Alone(Check(), () => PendingCheckDone = true));

        static IEnumerator Check()
        {
            if (!VaultIdentity.IsKnown) yield return Resolve();
            if (!PendingCheckDone) yield return CheckPending();
        }
    }

    /// <summary>Puts the copy in this save's place.</summary>
    /// <param name="onDone">Gets true when the copy is on the disk: the game has to end then, so that the next start begins with it.</param>
    public static void ApplyPendingRestore(Action<bool> onDone)
    {
        var isApplied = false;
        CoroutineRunner.StartRoutine(Alone(Apply(), () => onDone(isApplied)));

        IEnumerator Apply()
        {
            if (PendingRestore is not { } copy || !VaultIdentity.IsKnown) yield break;
            using var pull = Send("pull", new PullReq(VaultIdentity.Account, VaultIdentity.Token, copy.nonce));
            yield return pull;
            if (Read<PullResp>(pull) is not { ok: true, blob_b64.Length: > 0 } answer) yield break;

            var unpacking = Task.Run(() => VaultBlob.Unpack(answer.blob_b64, answer.content_sha1_raw));
            yield return unpacking;
            if (unpacking.Result is not { } text) yield break;

            // On the disk together with the document: a game that dies now won't offer the same copy again.
            VaultIdentity.Restored = copy.nonce;
            isApplied = SLS.Instance?.LeaveForNextStart(text) == true;
            if (isApplied) PendingRestore = null;
            else VaultIdentity.Restored = "";
            yield return Confirm(copy.nonce, isApplied);
        }
    }

    private static IEnumerator CheckPending()
    {
        try
        {
            if (!VaultIdentity.IsKnown) yield break;
            using var call = Send("pending_restore", new AuthReq(VaultIdentity.Account, VaultIdentity.Token));
            yield return call;
            if (Read<PendingResp>(call) is not { ok: true, has_pending: true, restore: { nonce.Length: > 0 } copy }) yield break;
            if (copy.nonce == VaultIdentity.Restored)
            {
                yield return Confirm(copy.nonce, isApplied: true);
                yield break;
            }

            PendingRestore = copy;
            Log.Info($"[SaveVault] pending restore: {copy.chapters} глав (snapshot #{copy.snapshot_id})");
        }
        finally
        {
            PendingCheckDone = true;
        }
    }

    private static IEnumerator Confirm(string nonce, bool isApplied)
    {
        using var call = Send("restore_confirm", new ConfirmReq(VaultIdentity.Account, VaultIdentity.Token, nonce, isApplied ? "applied" : "failed"));
        yield return call;
    }
}
