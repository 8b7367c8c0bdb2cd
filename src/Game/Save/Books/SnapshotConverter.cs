using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Game.Save.Books;

/// <summary>
/// Remembers the text of each snapshot. They are most of a large document, and all but the open book's stay as they are.
/// </summary>
internal sealed class SnapshotConverter(JsonSerializerOptions options) : JsonConverter<StorySnapshot>
{
    private readonly ConditionalWeakTable<StorySnapshot, byte[]> _texts = [];

    public override void Write(Utf8JsonWriter writer, StorySnapshot value, JsonSerializerOptions _)
    {
        var text = _texts.GetValue(value, snapshot => JsonSerializer.SerializeToUtf8Bytes(snapshot, options));
        writer.WriteRawValue(text, skipInputValidation: true);
    }

    public override StorySnapshot Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions _) => throw new NotSupportedException();
}
