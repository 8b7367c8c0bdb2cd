/*
 * Writes the answers of the services, so that type, length and status are set in one place. Texts
 * of all kinds go through Text to Bytes, which sends them as UTF-8; files on disk are sent by File
 * without being read into memory as a whole. Null for a file, bundle or picture means that there
 * is none, and becomes a 404.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Server;

/// <summary>The forms in which the services answer.</summary>
internal static class Reply
{
    /// <summary>
    /// Leaves letters such as Cyrillic ones readable instead of escaping them. Mailbox and Players
    /// write their files with these settings too, so a change here also changes what is stored.
    /// </summary>
    public static readonly JsonSerializerOptions Options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static Task Json(HttpContext context, object document) => Json(context, JsonSerializer.Serialize(document, Options));

    /// <summary>
    /// A string counts as finished JSON and is sent as it stands; the overload above serializes
    /// everything else. To send a mere text as a JSON value, serialize it first.
    /// </summary>
    public static Task Json(HttpContext context, string document) => Text(context, document, "application/json");

    public static Task Html(HttpContext context, string page) => Text(context, page, "text/html");

    public static Task Drawing(HttpContext context, string file) => Text(context, System.IO.File.ReadAllText(file), "image/svg+xml");

    public static async Task File(HttpContext context, string? file)
    {
        if (file is null)
        {
            await NotFound(context);
            return;
        }

        context.Response.ContentType = "application/octet-stream";
        context.Response.ContentLength = new FileInfo(file).Length;
        await context.Response.SendFileAsync(file, context.RequestAborted);
    }

    /// <summary>
    /// Content that is only in memory goes first, otherwise the file is sent. Without a bundle both
    /// are null, which ends in a 404.
    /// </summary>
    public static Task Bundle(HttpContext context, BuiltBundle? bundle) =>
        bundle?.Unkept is { } content ? Bytes(context, content, "application/octet-stream") : File(context, bundle?.File);

    public static async Task Picture(HttpContext context, DrawnPicture? picture)
    {
        if (picture is null)
        {
            await NotFound(context);
            return;
        }

        // Whatever the address ends in: readers of pictures go by the content.
        await Bytes(context, picture.Content, picture.MediaType);
    }

    /// <param name="error">A word that says what was wrong.</param>
    public static Task Refuse(HttpContext context, int status, string error)
    {
        // Has to come before the body: once that is being sent, the status can't change any more.
        context.Response.StatusCode = status;
        return Json(context, new { ok = false, success = false, error });
    }

    public static Task NotFound(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    private static Task Text(HttpContext context, string text, string type) => Bytes(context, Encoding.UTF8.GetBytes(text), $"{type}; charset=utf-8");

    private static async Task Bytes(HttpContext context, byte[] content, string type)
    {
        context.Response.ContentType = type;
        // Counts bytes, not letters: "Привет" has 6 letters and 12 bytes. HEAD gets this length as
        // well, but no body.
        context.Response.ContentLength = content.Length;
        if (!HttpMethods.IsHead(context.Request.Method)) await context.Response.Body.WriteAsync(content, context.RequestAborted);
    }
}
