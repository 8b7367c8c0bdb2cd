using System.Collections;

namespace Velmora.Game.Services.Servers;

/// <summary>A <see cref="ServerRequest"/> on its way and, after its end, the answer. Disposing it ends it.</summary>
public sealed class ServerCall : IWait, IDisposable
{
    private const int Unauthorized = 401;

    private readonly ServerRequest _request;
    private readonly Routine? _routine;
    private HttpCall? _http;
    private string _error = "";

    internal ServerCall(ServerRequest request)
    {
        _request = request;
        _routine = CoroutineRunner.StartRoutine(Run());
    }

    public bool IsDone => _routine is not { IsDone: false };

    /// <summary>Answered with a status below 400.</summary>
    public bool Succeeded => _http is { Succeeded: true };

    /// <summary>0 when no answer came.</summary>
    public int Status => _http?.Status ?? 0;

    /// <summary>Why it failed; empty on success.</summary>
    public string Error => _error;

    /// <summary>The body, also of an error status.</summary>
    public string Text => _http?.Text ?? "";

    /// <summary>The answer as a record; null when there is none or, with a line in the log, when it can't be read.</summary>
    /// <param name="read">Throws a <see cref="FormatException"/> for what it can't read. When null, <see cref="JsonMapper"/> reads, and lists hold no nulls.</param>
    /// <param name="problem">How that line begins.</param>
    public T? Read<T>(Func<string, T?>? read = null, string? problem = null) where T : class
    {
        if (!Succeeded) return null;
        try
        {
            return (read ?? JsonMapper.ReadWithoutNulls<T>)(Text);
        }
        catch (FormatException exception)
        {
            Log.Warning($"{problem ?? $"{_request.What} parse error:"} {exception.Message}");
            return null;
        }
    }

    public void Dispose()
    {
        _routine?.Stop();
        _http?.Dispose();
    }

    private IEnumerator Run()
    {
        for (var isRepeated = false; ; isRepeated = true)
        {
            var token = "";
            if (_request.Login is { } login)
            {
                yield return login.Ensure(given => token = given ?? "");
                if (token.Length == 0)
                {
                    // The login itself has said why, if there was more to say than that nobody is known yet.
                    _error = "no login";
                    yield break;
                }
            }

            _http = _request.Start(token);
            if (_http is null)
            {
                _error = "this host isn't in the settings";
                break;
            }

            yield return _http;
            ServerClock.TryCapture(_http);
            _error = _http.Error;
            if (_http.Status != Unauthorized || _request.Login is null) break;
            _request.Login.Drop(token);
            if (isRepeated) break;
        }

        if (!Succeeded) Log.Warning($"{_request.What} failed: {_error}");
    }
}
