using System.Globalization;
using Newtonsoft.Json;

namespace Velmora.Game.Offers.Uncalled;

/// <summary>
/// Reads a length of time in one way only, as in "2.00:00:00" or "20:00:00", and fails at anything else. The configuration is read
/// more kindly.
/// </summary>
public sealed class CustomTimeSpanConverter : JsonConverter<TimeSpan>
{
    private static readonly string[] Formats = [@"d\.hh\:mm\:ss", @"hh\:mm\:ss"];

    public override TimeSpan ReadJson(JsonReader reader, Type objectType, TimeSpan existingValue, bool hasExistingValue, JsonSerializer serializer)
    {
        if (reader.TokenType != JsonToken.String) throw new JsonSerializationException("Unexpected token type when parsing TimeSpan.");
        var text = (string)reader.Value!;
        if (text.Length == 0) return TimeSpan.Zero;
        return TimeSpan.TryParseExact(text, Formats, CultureInfo.InvariantCulture, out var time) ? time : throw new JsonSerializationException($"Invalid TimeSpan format: {text}");
    }

    public override void WriteJson(JsonWriter writer, TimeSpan value, JsonSerializer serializer) => writer.WriteValue(value.ToString("c", CultureInfo.InvariantCulture));
}
