using System.Globalization;
using System.Text.Json;
using Velmora.Engine;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>
/// Takes the game's reports and keeps them for people to read, a file for each of the two servers that get them: a heading for each
/// batch, then an event a line. A batch that comes a second time is taken and not written again.
/// </summary>
internal sealed class ReportsApi(string folder, string key, BookLikes likes) : IService
{
    /// <summary>Then a new file is begun; the one before stays until the next time.</summary>
    private const long LargestFile = 4 << 20;

    private const string Heading = "# batch ";

    private static readonly long LatestTime = new DateTimeOffset(2999, 12, 31, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds();

    private readonly Lock _door = new();
    private readonly HashSet<string> _known = [];

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapPost("/monetization/api/track.php", context => Take(context, "monetization"));
        routes.MapPost("/track", context => Take(context, "analytics"));
    }

    private async Task Take(HttpContext context, string server)
    {
        if (context.Request.Headers["X-API-Key"] != key)
        {
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }

        var batch = await RequestBody.Read<Batch>(context);
        if (batch.events.Any(happened => happened is null || Math.Abs(happened.timestamp) > LatestTime)) throw new BadHttpRequestException("An event has nothing in it, or an impossible time.");
        Write(Path.Combine(folder, $"{server}.txt"), batch);
        foreach (var happened in batch.events.Where(happened => happened.@event == "book_favorited")) Guard.Run("[Reports] heart", () => NoteHeart(happened));
        await Reply.Json(context, new { success = true });
    }

    private void NoteHeart(Event happened)
    {
        if (happened.data?.Deserialize<Heart>() is { player_id: { } player, book_id: { } book } heart) likes.Note(player, book, heart.on != 0, happened.timestamp);
    }

    private void Write(string file, Batch batch)
    {
        string[] lines =
        [
            Line($"{Heading}{batch.batch_id} from {batch.device_id}, player {batch.user_id ?? "?"}: {batch.platform} {batch.app_version}, {batch.language}, {batch.os_version}"),
            .. batch.events.Select(happened => Line($"{Time(happened)} {happened.@event} ({happened.category}) {JsonSerializer.Serialize(happened.data, Reply.Options)}")),
        ];
        lock (_door)
        {
            Folders.Create(folder);
            if (File.Exists(file))
            {
                if (!_known.Contains(file)) Learn(file);
                if (new FileInfo(file).Length > LargestFile)
                {
                    File.Move(file, $"{file}.old", overwrite: true);
                    _known.RemoveWhere(known => known.StartsWith(file, StringComparison.Ordinal));
                }
            }

            if (_known.Add(file + batch.batch_id)) File.AppendAllLines(file, lines);
        }
    }

    /// <summary>Which batches came before these servers were started.</summary>
    private void Learn(string file)
    {
        _known.Add(file);
        foreach (var line in File.ReadLines(file))
            if (line.StartsWith(Heading, StringComparison.Ordinal)) _known.Add(file + line[Heading.Length..].Split(' ')[0]);
    }

    private static string Time(Event happened) =>
        DateTimeOffset.FromUnixTimeSeconds(happened.timestamp).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>Whatever a text holds, it stays on its line.</summary>
    private static string Line(string text) => string.Concat(text.Where(letter => !char.IsControl(letter)));

    private sealed record Heart(string? player_id, string? book_id, int on);

    // A batch that lacks one of the required members is refused.
    private sealed class Batch
    {
        public required string batch_id { get; init; }
        public required string device_id { get; init; }
        public required string session_id { get; init; }
        public required string platform { get; init; }
        public required string app_version { get; init; }
        public required string language { get; init; }
        public required string os_version { get; init; }
        public required Event[] events { get; init; }
        public string? user_id { get; init; }
    }

    private sealed class Event
    {
        public required string @event { get; init; }
        public required long timestamp { get; init; }
        public required string session_id { get; init; }
        public string? category { get; init; }
        public JsonElement? data { get; init; }
    }
}
