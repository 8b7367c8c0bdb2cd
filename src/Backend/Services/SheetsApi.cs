using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>Tables that the team keeps in spreadsheets, as text.</summary>
/// <param name="folder">Holds one file for each table, named after its id.</param>
internal sealed class SheetsApi(string folder) : IService
{
    public void Map(IEndpointRouteBuilder routes) => routes.MapGet("/spreadsheets/d/{id}/export", (HttpContext context, string id) =>
        Folders.Below(folder, $"{id}.csv") is { } file && File.Exists(file) ? Reply.File(context, file) : Reply.NotFound(context));
}
