using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Game.Save.Document;

/// <summary>The text form of the save document: one compact JSON object without nulls.</summary>
public static class SaveText
{
    private const int MaxDepth = 100;

    private static readonly JsonSerializerOptions Options = OptionsWith([new SnapshotConverter(OptionsWith([]))]);

    private static readonly JsonWriterOptions Compact = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping, MaxDepth = MaxDepth };

    /// <summary>Does on a worker what the first save in a story would need a whole frame for: finding out how its parts are written.</summary>
    public static void WarmUp() => Task.Run(() => Write(new SaveLoadData
    {
        ChapterAnalytics = new ChapterAnalyticsData("", "", 1, [""]),
        Stats = new UserStats { SessionJournalList = [new SessionData()] },
        Books = [new BookLoadData { Snapshots = [new StorySnapshot()], AssetsGridV2 = new AJGridAssetJSON { Chapters = [new AJGridAssetChapterJSON()] } }],
    }));

    public static string Write(SaveLoadData document)
    {
        var text = new ArrayBufferWriter<byte>();
        Write(document, text);
        return Encoding.UTF8.GetString(text.WrittenSpan);
    }

    /// <summary>
    /// Adds the text as UTF-8 to a buffer. A document of megabytes has to be taken between two frames, which the general
    /// <see cref="JsonMapper"/> doesn't reach; it only helps out when a value refuses to be written.
    /// </summary>
    public static void Write(SaveLoadData document, ArrayBufferWriter<byte> text)
    {
        try
        {
            using var writer = new Utf8JsonWriter(text, Compact);
            JsonSerializer.Serialize(writer, document, Options);
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or NotSupportedException or ArgumentException)
        {
            Log.Error($"[Save] The document is written without the values that can't be: {exception.Message}");
            text.ResetWrittenCount();
            Encoding.UTF8.GetBytes(JsonMapper.WriteTolerantly(document), text);
        }
    }

    /// <summary>The document of a text, or null when there is none in it.</summary>
    /// <param name="isWhole">False when anything had to be left out.</param>
    public static SaveLoadData? Read(string text, out bool isWhole)
    {
        var skipped = new List<string>();
        try
        {
            var document = JsonMapper.ReadTolerantly<SaveLoadData>(text, skipped.Add);
            // A calendar that can't be read costs the player a few days of it, which isn't worth an older document.
            if (skipped.RemoveAll(path => path.StartsWith("Stats.CalendarTrakerList", StringComparison.Ordinal)) > 0 && document?.Stats is { } stats)
            {
                stats.CalendarTrakerList = [];
                Log.Warning("CalendarTrakerList was corrupted, resetting to empty list");
            }

            isWhole = document is not null && skipped.Count == 0;
            if (skipped.Count > 0) Log.Error($"[Save] Values that can't be read: {string.Join(", ", skipped.Take(10))}");
            return document;
        }
        catch (FormatException exception)
        {
            Log.Error($"Error loading save data: {exception.Message}");
            isWhole = false;
            return null;
        }
    }

    private static JsonSerializerOptions OptionsWith(JsonConverter[] converters)
    {
        var options = new JsonSerializerOptions
        {
            IncludeFields = true,
            DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
            NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            MaxDepth = MaxDepth,
        };
        foreach (var converter in converters) options.Converters.Add(converter);
        return options;
    }
}
