/*
 * Serves a font from the given folder; a name that leads to no file there gives Reply.File a null.
 */
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>The game's letters for its web pages.</summary>
internal sealed class FontsApi(string folder) : IService
{
    public void Map(IEndpointRouteBuilder routes) => routes.MapGet("/fonts/{name}", (HttpContext context, string name) =>
        Reply.File(context, Folders.Below(folder, name) is { } file && File.Exists(file) ? file : null));
}
