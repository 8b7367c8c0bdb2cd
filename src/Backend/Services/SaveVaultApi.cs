/*
 * Answers the savevault routes from a SaveVault per player, read and changed through Players.
 * Resolve takes a signed introduction, adds an Installation and hands out a token. The later
 * requests, except FindPrevious, go through Open, which finds the installation by the token's hash
 * and runs the handler inside players.Change. A restore goes from the offer in
 * Installation.Waiting through Pull to Confirm, tied together by the offer's nonce. Keep stores
 * new copies and may end an offer too. FindPrevious leads from a device to the player last
 * introduced there.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Velmora.Engine.Data;

namespace Velmora.Backend.Services;

/// <summary>
/// Keeps copies of players' saves. Whoever installs the game anew finds the copy of the old game ready, until it is taken or the new
/// game has come as far.
/// </summary>
internal sealed class SaveVaultApi(Players players, RequestSignature signature, BookLikes likes) : IService
{
    /// <summary>
    /// Counts the copy just sent. Copies that still wait on an installation are kept beyond this
    /// number.
    /// </summary>
    private const int MostCopies = 3;
    private const int MostInstallations = 20;

    public void Map(IEndpointRouteBuilder routes)
    {
        var vault = routes.MapGroup("/monetization/api/savevault");
        vault.MapPost("/resolve.php", Resolve);
        vault.MapPost("/previous_userid.php", FindPrevious);
        vault.MapPost("/pending_restore.php", Open<Question>((_, _, here) => new { ok = true, has_pending = here.Waiting is not null, restore = here.Waiting }));
        // Compares only with the newest copy. In an empty vault the left side is null, so whatever
        // hash is sent asks for an upload.
        vault.MapPost("/push_check.php", Open<Question>((asked, vault, _) => new { ok = true, need_upload = vault.Copies.LastOrDefault()?.Hash != asked.content_hash }));
        vault.MapPost("/pull.php", Open<Question>(Pull));
        vault.MapPost("/backup.php", Open<Upload>(Keep));
        vault.MapPost("/restore_confirm.php", Open<Question>(Confirm));
    }

    /// <summary>Each installation introduces itself once, and gets a token of its own.</summary>
    private async Task Resolve(HttpContext context)
    {
        var asked = await RequestBody.Read<Introduction>(context);
        if (asked.ids?.userid is not { Length: > 0 } player || !signature.IsGood(player, asked.timestamp, asked.signature))
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
            return;
        }

        // 32 random bytes make 64 hex digits. The token leaves only in this reply; the vault
        // stores its hash, so it can't be told a second time.
        var token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        var isNew = players.Change(player, (SaveVault vault) =>
        {
            // Must be counted before the new installation joins the list, or is_new would never be
            // true.
            var isFirst = vault.Installations.Count == 0;
            var here = new Installation { Key = HashOf(token), Waiting = vault.Copies.LastOrDefault()?.Offer() };
            // TakeLast(19) and the new one make at most 20. With 20 present the oldest falls out,
            // and its token is refused from then on.
            vault.Installations = [.. vault.Installations.TakeLast(MostInstallations - 1), here];
            return isFirst;
        });
        // Noted under both ids, since FindPrevious may ask with either. A later introduction on
        // the same device replaces the player.
        foreach (var device in new[] { asked.ids.device_unique, asked.ids.device_id })
            if (!string.IsNullOrEmpty(device)) players.Change(device, (PlayedHere here) => here.Player = player);
        await Reply.Json(context, new { ok = true, account_uuid = player, device_token = token, is_new = isNew, status = "active" });
    }

    private async Task FindPrevious(HttpContext context)
    {
        var asked = await RequestBody.Read<Introduction>(context);
        var device = string.IsNullOrEmpty(asked.device_unique) ? asked.device_id ?? "" : asked.device_unique;
        if (device.Length == 0 || !signature.IsGood($"prev:{device}", asked.timestamp, asked.signature))
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
            return;
        }

        // A deleted account leaves no copies; its id must not come back either.
        var player = players.Read<PlayedHere>(device).Player;
        // An unknown device and a player without copies get the same reply: an empty id and 0
        // chapters.
        var copy = player.Length > 0 ? players.Read<SaveVault>(player).Copies.LastOrDefault() : null;
        await Reply.Json(context, new { ok = true, previous_userid = copy is null ? "" : player, chapters = copy?.Chapters ?? 0 });
    }

    /// <summary>
    /// The nonce must be that of the offer on this very installation; its snapshot_id then finds
    /// the copy. Nothing is cleared here, so a pull can be repeated until Confirm or Keep ends the
    /// offer.
    /// </summary>
    private static object Pull(Question asked, SaveVault vault, Installation here) =>
        here.Waiting is { } offer && offer.nonce == asked.nonce && vault.Copies.Find(copy => copy.Number == offer.snapshot_id) is { } copy
            ? new { ok = true, blob_b64 = copy.Blob, content_sha1_raw = copy.Hash, chapters = copy.Chapters }
            : new { ok = false };

    private static object Confirm(Question asked, SaveVault vault, Installation here)
    {
        // Another result, or the nonce of an older offer, leaves the offer waiting, yet the reply
        // is ok all the same.
        if (here.Waiting?.nonce == asked.nonce && asked.result == "applied") here.Waiting = null;
        return new { ok = true };
    }

    private object Keep(Upload upload, SaveVault vault, Installation here)
    {
        // Numbers go on from the newest copy, starting with 1. The newest is never dropped below,
        // so no number is given twice.
        if (Copy.Read(upload, (vault.Copies.LastOrDefault()?.Number ?? 0) + 1) is not { } copy) return new { ok = false, stored = false };
        // A game that has come as far as the waiting copy no longer needs it. This must come
        // before the waiting numbers are gathered, or the copy released here would be held for one
        // more upload.
        if (vault.Copies.Find(kept => kept.Number == here.Waiting?.snapshot_id) is { } old && copy.IsAsFarAs(old)) here.Waiting = null;
        // What waits for somebody's yes must still be there when it comes.
        var waiting = vault.Installations.Select(installation => installation.Waiting?.snapshot_id).ToHashSet();
        // With 3 copies, i > 0 keeps the last two, and the new one makes three again. With copies
        // 1, 5 and 6 and an offer on 1, all stay and 7 makes four.
        vault.Copies = [.. vault.Copies.Where((kept, i) => i > vault.Copies.Count - MostCopies || waiting.Contains(kept.Number)), copy];
        // Open has already refused a missing account_uuid. Favorites must be passed on now, as
        // they aren't written with the copy.
        likes.Learn(upload.account_uuid!, copy.Favorites);
        return new { ok = true, stored = true };
    }

    /// <summary>Answers only to installations that show their token. What the answer changes in the vault is kept.</summary>
    private RequestDelegate Open<T>(Func<T, SaveVault, Installation, object> answer) where T : Question => async context =>
    {
        var asked = await RequestBody.Read<T>(context);
        // A missing account or token and a token of no known installation all give null, and so
        // the same 403. Check and answer run in one Change, on the same vault.
        var reply = string.IsNullOrEmpty(asked.account_uuid) || string.IsNullOrEmpty(asked.token) ? null : players.Change(asked.account_uuid, (SaveVault vault) =>
            Find(asked.account_uuid, vault, HashOf(asked.token)) is { } here ? answer(asked, vault, here) : null);
        if (reply is null) await Reply.Refuse(context, StatusCodes.Status403Forbidden, "token");
        else await Reply.Json(context, reply);
    };

    private Installation? Find(string player, SaveVault vault, string key)
    {
        // An installation introduces itself only once, so a vault that was lost believes the first that comes.
        if (vault.Installations.Count == 0 && players.WasDamaged(player)) vault.Installations.Add(new Installation { Key = key });
        return vault.Installations.Find(installation => installation.Key == key);
    }

    /// <summary>
    /// Another hash or letter case would no longer match the stored keys and would shut out the
    /// installations already known.
    /// </summary>
    private static string HashOf(string token) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(token)));

    internal sealed record Names(string? userid, string? device_id, string? device_unique);

    private sealed record Introduction(Names? ids, string? device_id, string? device_unique, long timestamp, string? signature);

    internal record Question(string? account_uuid, string? token, string? content_hash, string? nonce, string? result);

    /// <summary>
    /// Derives from Question so that Open can check its token in the same way.
    /// </summary>
    internal sealed record Upload(
        string? account_uuid, string? token, string? content_hash, string? nonce, string? result,
        string? blob_b64, string? app_version, string? platform, long capture_ts, string? reason) : Question(account_uuid, token, content_hash, nonce, result);

    /// <summary>A save as it came, and what is shown of it to the player.</summary>
    internal sealed class Copy
    {
        private const int MostBytes = 64 << 20;

        /// <summary>
        /// Not the place in the list: once copy 1 is dropped, the list may begin with 2.
        /// </summary>
        public int Number { get; init; }
        public string Hash { get; init; } = "";
        public string Blob { get; init; } = "";
        public int Chapters { get; init; }
        public int Books { get; init; }
        public int Hearts { get; init; }
        public int Tickets { get; init; }
        public long Made { get; init; }
        public string Version { get; init; } = "";
        public string Platform { get; init; } = "";
        public string Reason { get; init; } = "";

        /// <summary>
        /// A copy read back from JSON has none; only one fresh from Read carries them.
        /// </summary>
        [JsonIgnore]
        public string[] Favorites { get; init; } = [];

        /// <summary>Null when the text is no save, or not the one that was promised.</summary>
        public static Copy? Read(Upload upload, int number)
        {
            try
            {
                var data = PackedText.Read(upload.blob_b64 ?? "", MostBytes);
                // Taken over the unpacked bytes, not the text sent. The comparison is exact, so a
                // promise in upper-case hex fails, and so does a missing one.
                if (Convert.ToHexStringLower(SHA1.HashData(data)) != upload.content_hash) return null;
                var save = JsonNode.Parse(data);
                // What the save lacks counts as 0 or as an empty list. A value of the wrong kind,
                // such as text for TotalChaptersCount, throws and makes the whole save unreadable.
                return new Copy
                {
                    Number = number,
                    Hash = upload.content_hash,
                    Blob = upload.blob_b64!,
                    Chapters = (int?)save?["Stats"]?["TotalChaptersCount"] ?? 0,
                    Books = (save?["Books"] as JsonArray)?.Count ?? 0,
                    Hearts = (int?)save?["Currencies"]?["Hearts"] ?? 0,
                    Tickets = (int?)save?["Currencies"]?["Tickets"] ?? 0,
                    Favorites = [.. (save?["FavoriteBooksList"] as JsonArray ?? []).OfType<JsonValue>().Select(book => $"{book}")],
                    Made = upload.capture_ts,
                    Version = upload.app_version ?? "",
                    Platform = upload.platform ?? "",
                    Reason = upload.reason ?? "",
                };
            }
            catch (Exception exception) when (exception is FormatException or InvalidDataException or JsonException or InvalidOperationException)
            {
                // Keep turns null into stored = false. Exceptions of other kinds pass through.
                return null;
            }
        }

        /// <summary>
        /// 13 chapters with 0 hearts are further than 12 with 50. With equal chapters neither books
        /// nor hearts may be fewer: 12 chapters, 3 books and 40 hearts fall short of 12, 3 and 50.
        /// Tickets don't count.
        /// </summary>
        public bool IsAsFarAs(Copy other) => Chapters > other.Chapters || (Chapters == other.Chapters && Books >= other.Books && Hearts >= other.Hearts);

        /// <summary>
        /// Each call draws a new nonce, so two installations offered the same copy have different
        /// ones. The blob stays behind in the copy, where Pull finds it by snapshot_id.
        /// </summary>
        public Offer Offer() => new()
        {
            nonce = Guid.NewGuid().ToString("N"),
            snapshot_id = Number,
            chapters = Chapters,
            hearts = Hearts,
            tickets = Tickets,
            capture_ts = Made,
            app_version = Version,
            platform = Platform,
            label = Reason,
            staged_at = DateTimeOffset.UtcNow.ToUnixTimeSeconds(),
        };
    }

    /// <summary>A copy that waits for the player's yes, as the game is told of it.</summary>
    internal sealed class Offer
    {
        public string nonce { get; init; } = "";
        /// <summary>
        /// The Number of the copy. As long as an offer names it, Keep doesn't drop that copy.
        /// </summary>
        public int snapshot_id { get; init; }
        public int chapters { get; init; }
        public int hearts { get; init; }
        public int tickets { get; init; }
        public long capture_ts { get; init; }
        public string app_version { get; init; } = "";
        public string platform { get; init; } = "";
        public string label { get; init; } = "";
        public long staged_at { get; init; }
    }
}

/// <summary>A player's saves on the servers. The newest stands last.</summary>
internal sealed class SaveVault
{
    public List<Installation> Installations { get; set; } = [];

    public List<SaveVaultApi.Copy> Copies { get; set; } = [];
}

/// <summary>The game on one computer, until it is deleted there.</summary>
internal sealed class Installation
{
    /// <summary>Hash of the token that opens the vault.</summary>
    public string Key { get; init; } = "";

    /// <summary>The copy that the player may get back here.</summary>
    public SaveVaultApi.Offer? Waiting { get; set; }
}

/// <summary>What is known of a device.</summary>
internal sealed class PlayedHere
{
    /// <summary>
    /// Stored under the device's id, and empty until somebody is introduced there.
    /// </summary>
    public string Player { get; set; } = "";
}
