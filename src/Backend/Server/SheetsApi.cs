using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Server;

/// <summary>Tables that the team keeps in spreadsheets, as text.</summary>
internal static class SheetsApi
{
    /// <param name="folder">Holds one file for each table, named after its id.</param>
    public static void Map(WebApplication app, string folder) => app.MapGet("/spreadsheets/d/{id}/export", (HttpContext context, string id) =>
        Folders.Below(folder, $"{id}.csv") is { } file && File.Exists(file) ? Reply.File(context, file) : Reply.NotFound(context));
}
