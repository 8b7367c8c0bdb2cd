/*
 * Pairs the outcome of a request with what was received, so that failures travel as values too.
 */
namespace Velmora.Engine.Net;

/// <summary>How a request ended.</summary>
internal sealed record HttpAnswer(HttpOutcome Outcome, int Status, string Error, byte[] Body, IReadOnlyDictionary<string, string> Headers)
{
    public static HttpAnswer Failed(HttpOutcome outcome, string error) => new(outcome, 0, error, [], new Dictionary<string, string>());
}
