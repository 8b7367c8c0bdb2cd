using Velmora.Backend.Bundles;
using Velmora.Backend.Server;
using Velmora.Engine;
using Velmora.Engine.Storage;
using Velmora.Game.Services.Servers;

namespace Velmora.Desktop;

/// <summary>The game's servers in the game's own process. They start while the window opens.</summary>
internal sealed class OwnServers : IDisposable
{
    private readonly Task<BackendServer> _start = Task.Run(() => BackendServer.Start(
        Folders.Content, BuiltInServers.Cache, Path.Combine(Folders.Data, "servers", "players"), workshop: new Workshop(Folders.Content, BuiltInServers.Cache)));

    /// <summary>Leads the game's requests to them. Without them the game finds no connection, and says so.</summary>
    public void Connect()
    {
        try
        {
            var server = _start.GetAwaiter().GetResult();
            BuiltInServers.AnswerAt(server.Address, server.Secret);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "[Servers] They don't start.");
        }
    }

    public void Dispose()
    {
        if (_start.IsCompletedSuccessfully) _start.Result.Dispose();
    }
}
