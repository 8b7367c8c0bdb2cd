using System.Text.Json;

namespace Velmora.Backend.Server;

/// <summary>Reads what a request brings along.</summary>
internal static class RequestBody
{
    /// <summary>Enough for a whole save; more is refused before it is read.</summary>
    public const int MostBytes = 8 << 20;

    private static readonly JsonSerializerOptions Format = new() { IncludeFields = true, NumberHandling = System.Text.Json.Serialization.JsonNumberHandling.AllowReadingFromString };

    /// <summary>The record that the body holds. Whatever else is in there costs no memory.</summary>
    public static async ValueTask<T> Read<T>(HttpContext context) =>
        await JsonSerializer.DeserializeAsync<T>(context.Request.Body, Format, context.RequestAborted) ?? throw new BadHttpRequestException("The body is empty.");
}
