/*
 * Shapes of the JSON exchanged with the save vault. The client's coroutines build a request record
 * and pass it to Send, then Read turns the reply text into a response class. Read requires a
 * parameterless constructor, so replies are classes with initialised fields, and a new one counts
 * as refused because ok starts false.
 */
namespace Velmora.Game.Save.Vault;

/// <summary>What is said to the vault, member by member, and what it answers.</summary>
public static partial class SaveVaultClient
{
    private sealed record Ids(string userid, string device_id, string device_unique);

    /// <summary>
    /// The signature is made over the userid alone, together with the timestamp.
    /// </summary>
    private sealed record ResolveReq(Ids ids, string platform, long timestamp, string signature);

    /// <summary>
    /// Signed over "prev:" and device_unique, or device_id when that is empty.
    /// </summary>
    private sealed record PrevIdReq(string device_unique, string device_id, string platform, long timestamp, string signature);

    private sealed record AuthReq(string account_uuid, string token);

    private sealed record PushCheckReq(string account_uuid, string token, string content_hash);

    /// <summary>
    /// capture_ts is the server clock when the upload is composed, after the push check, not when
    /// the save was written.
    /// </summary>
    private sealed record BackupReq(
        string account_uuid, string token, string content_hash, string blob_b64, string app_version, string platform, string country,
        long capture_ts, string player_tz, string device_instance_id, string client_uuid, string reason);

    private sealed record PullReq(string account_uuid, string token, string nonce);

    private sealed record ConfirmReq(string account_uuid, string token, string nonce, string result);

    private sealed class ResolveResp
    {
        public bool ok = false;
        public string account_uuid = "";
        /// <summary>
        /// May be empty: Remember then keeps the token it already has.
        /// </summary>
        public string device_token = "";
        public string status = "";
    }

    private sealed class PrevIdResp
    {
        public bool ok = false;
        public string previous_userid = "";
    }

    private sealed class PendingResp
    {
        public bool ok = false;
        public bool has_pending = false;
        public RestoreInfo restore = new();
    }

    private sealed class PushCheckResp
    {
        public bool ok = false;
        /// <summary>
        /// Only ok with false here skips the upload; a failed or unreadable check leads to one.
        /// </summary>
        public bool need_upload = false;
    }

    private sealed class BackupResp
    {
        public bool ok = false;
    }

    private sealed class PullResp
    {
        public bool ok = false;
        public string blob_b64 = "";
        /// <summary>
        /// Compared exactly with the lowercase hex SHA-1 of the unpacked bytes, so other casing
        /// makes Unpack return null.
        /// </summary>
        public string content_sha1_raw = "";
    }
}
