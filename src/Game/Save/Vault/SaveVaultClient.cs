using System.Collections;

namespace Velmora.Game.Save.Vault;

/// <summary>
/// Keeps copies of the save on the game's own server, and brings one back. Only one conversation with the vault goes on at a time;
/// one that fails is not repeated before there is a new reason.
/// </summary>
public static partial class SaveVaultClient
{
    /// <summary>Real seconds.</summary>
    private const double MIN_BACKUP_INTERVAL = 120;

    private static double _lastBackupTime = double.NegativeInfinity;
    private static bool _backupInFlight;
    private static bool _criticalQueued;
    private static bool _netBusy;

    /// <summary>A document has reached the disk; now and then one of them is backed up.</summary>
    public static void NotifySaved(string saveJson)
    {
        if (_backupInFlight || Clock.RealTime - _lastBackupTime < MIN_BACKUP_INTERVAL) return;
        _lastBackupTime = Clock.RealTime;
        _backupInFlight = true;
        CoroutineRunner.StartRoutine(Alone(Backup(saveJson, "auto", ThisPlayer.Now), () => _backupInFlight = false));
    }

    /// <summary>Saves, and backs that up however new the last copy is: a website goes by it. Ends when the vault has it, or can't be reached.</summary>
    public static IEnumerator BringUpToDate()
    {
        yield return SLS.Instance!.Save(forceOnCloud: true);
        _lastBackupTime = Clock.RealTime;
        yield return Alone(Backup(Preferences.GetText(SaveStore.Key), "auto", ThisPlayer.Now), () => { });
    }

    /// <summary>Backs a document up that is about to be replaced, whenever the last one was.</summary>
    public static void BackupNow(string reason, string saveJson)
    {
        if (_criticalQueued) return;
        _lastBackupTime = Clock.RealTime;
        _criticalQueued = true;
        CoroutineRunner.StartRoutine(Alone(Backup(saveJson, reason, ThisPlayer.Now), () => _criticalQueued = false));
    }

    /// <summary>Asks under which id this device has played before.</summary>
    /// <param name="onResult">Gets the id, or null when there is none, and whether the server answered at all.</param>
    public static IEnumerator FetchPreviousUserId(Action<string?, bool> onResult)
    {
        string? previous = null;
        var isAnswered = false;
        yield return Alone(Ask(), () => Guard.Run("[SaveVault]", () => onResult(previous, isAnswered)));

        IEnumerator Ask()
        {
            var device = VaultIdentity.Machine is { Length: > 0 } machine ? machine : VaultIdentity.DeviceId;
            if (device.Length == 0) yield break;
            var (timestamp, signature) = Signature.Now($"prev:{device}");
            using var call = Send("previous_userid", new PrevIdReq(VaultIdentity.Machine, VaultIdentity.DeviceId, PlatformProfile.Name, timestamp, signature), seconds: 5);
            yield return call;
            if (Read<PrevIdResp>(call) is not { ok: true } answer) yield break;
            isAnswered = true;
            if (answer.previous_userid.Length > 0) previous = answer.previous_userid;
        }
    }

    /// <param name="player">Whose document it is.</param>
    private static IEnumerator Backup(string saveJson, string reason, ThisPlayer player)
    {
        if (!VaultIdentity.IsKnown) yield return Resolve();
        if (!VaultIdentity.IsKnown) yield break;
        // Before this installation's first copy, which could be taken for the player's progress.
        if (!PendingCheckDone) yield return CheckPending();

        var packing = Task.Run(() => VaultBlob.Pack(saveJson));
        yield return packing;
        var (hash, blob) = packing.Result;
        if (hash == VaultIdentity.LastHash) yield break;

        using var check = Send("push_check", new PushCheckReq(VaultIdentity.Account, VaultIdentity.Token, hash));
        yield return check;
        // The vault may have lost its record of this installation, or refuse for a while. It needn't give a second token, so the first stays until it does.
        if (check.Status == 403) yield return Resolve();
        // The account was deleted meanwhile, and its document isn't the next player's.
        if (player != ThisPlayer.Now) yield break;
        if (Read<PushCheckResp>(check) is not { ok: true, need_upload: false })
        {
            var copy = new BackupReq(
                VaultIdentity.Account, VaultIdentity.Token, hash, blob, Device.AppVersion, PlatformProfile.Name, GlobalTime.CountryCod ?? "",
                ServerClock.UnixNow, GlobalTime.TimeZone ?? "", VaultIdentity.DeviceId, VaultIdentity.Client, reason);
            using var upload = Send("backup", copy);
            yield return upload;
            if (Read<BackupResp>(upload) is not { ok: true }) yield break;
        }

        VaultIdentity.LastHash = hash;
    }

    /// <summary>Lets the vault know this installation, and gets a token from it.</summary>
    private static IEnumerator Resolve()
    {
        var player = Identity.Server.ServerManager.GetUserID();
        var (timestamp, signature) = Signature.Now(player);
        using var call = Send("resolve", new ResolveReq(new Ids(player, VaultIdentity.DeviceId, VaultIdentity.Machine), PlatformProfile.Name, timestamp, signature));
        yield return call;
        // The account may have been deleted meanwhile, and its vault isn't the next player's.
        if (player == PlayerIdentity.UserId && Read<ResolveResp>(call) is { ok: true } known) VaultIdentity.Remember(known.account_uuid, known.device_token, known.status);
    }

    /// <summary>Waits until nobody else talks to the vault. What has to happen at the end happens however that comes.</summary>
    private static IEnumerator Alone(IEnumerator conversation, Action atTheEnd)
    {
        var isMine = false;
        try
        {
            while (_netBusy) yield return null;
            _netBusy = isMine = true;
            yield return conversation;
        }
        finally
        {
            if (isMine) _netBusy = false;
            atTheEnd();
        }
    }

    private static ServerCall Send(string name, object record, int seconds = 30) =>
        new ServerRequest($"[SaveVault] {name}", $"{Settings.MonetizationHost}/monetization/api/savevault/{name}.php", seconds) { Json = WireJson.Write(record) }.Send();

    private static T? Read<T>(ServerCall call) where T : class, new() => call.Text.Length > 0 ? call.Read(WireJson.Read<T>) : null;
}
