using System.Text.Json;

namespace Velmora.Engine.Web;

/// <summary>A browser that is steered with commands of the DevTools protocol.</summary>
internal interface IBrowser : IDisposable
{
    /// <summary>
    /// Something has happened in a session ("" = the browser itself): its name and details, which are gone after the call. Comes on
    /// a worker, and the next one waits.
    /// </summary>
    event Action<string, string, JsonElement>? Happened;

    /// <summary>Completes when the browser has ended, with false when none could be started. Never fails.</summary>
    Task<bool> Ended { get; }

    /// <summary>Sends a command. Fails when the browser refuses it or ends.</summary>
    Task<JsonElement> Ask(string method, object? details = null, string? session = null);

    /// <summary>The same where nobody needs the answer.</summary>
    /// <param name="refused">On a worker, when the browser refuses it.</param>
    async void Tell(string method, object? details = null, string? session = null, Action? refused = null)
    {
        try
        {
            await Ask(method, details, session).ConfigureAwait(false);
        }
        catch (InvalidOperationException refusal)
        {
            Log.Info($"[Web] {method}: {refusal.Message}");
            refused?.Invoke();
        }
        catch (IOException)
        {
            // Ended says it.
        }
    }
}
