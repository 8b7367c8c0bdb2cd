using System.Collections;

namespace Velmora.Game.Catalog.Sections;

/// <summary>
/// What the website shows this player in a section. An answer counts for five minutes; whoever asks while another question is on its
/// way waits for that answer.
/// </summary>
/// <param name="what">Begins its lines in the log.</param>
/// <param name="ask">Makes the request.</param>
/// <param name="isGood">Tells an answer from a refusal.</param>
public sealed class SectionFeed<T>(string what, Func<ServerRequest> ask, Func<T, bool> isGood) where T : class
{
    private const double Lifetime = 300;

    private T? _answer;
    private (string Website, string? Player) _for;
    private double _cameAt;
    private bool _isRunning;

    /// <summary>The last good answer for this player, however old.</summary>
    public T? Cached => _for == Scope ? _answer : null;

    public bool IsFresh => Cached is not null && Clock.RealTime - _cameAt < Lifetime;

    /// <summary>Hands over the answer, or null when the website has none.</summary>
    /// <param name="force">Asks also when the last answer still counts.</param>
    public IEnumerator Fetch(Action<T?> onDone, bool force = false)
    {
        while (_isRunning) yield return null;
        if (!force && IsFresh)
        {
            onDone(Cached);
            yield break;
        }

        var scope = Scope;
        T? answer = null;
        _isRunning = true;
        try
        {
            using var call = ask().Send();
            yield return call;
            if (call.Succeeded)
            {
                // A long list takes longer to read than a frame may.
                var text = call.Text;
                var reading = Task.Run(() => Read(text));
                yield return reading;
                answer = reading.Result;
            }
        }
        finally
        {
            _isRunning = false;
        }

        // The player may have become another one meanwhile.
        if (answer is not null && Scope == scope) (_answer, _for, _cameAt) = (answer, scope, Clock.RealTime);
        else answer = null;
        onDone(answer);
    }

    /// <summary>The next question goes to the website.</summary>
    public void Invalidate() => _cameAt = double.NegativeInfinity;

    private static (string, string?) Scope => (WebVnCatalog.SectionsHost, AIChatWebView.GetGamePlayerId(WebVnCatalog.SectionsHost));

    private T? Read(string text)
    {
        try
        {
            return JsonMapper.ReadTolerantly<T>(text) is { } answer && isGood(answer) ? answer : null;
        }
        catch (FormatException exception)
        {
            Log.Warning($"{what} parse: {exception.Message}");
            return null;
        }
    }
}
