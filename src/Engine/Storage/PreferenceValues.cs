/*
 * Keeps texts, integers and floats in separate dictionaries, so that one key can have a value in
 * each.
 */
namespace Velmora.Engine.Storage;

/// <summary>All preferences at one moment.</summary>
internal sealed class PreferenceValues
{
    public Dictionary<string, string> Texts { get; init; } = [];

    public Dictionary<string, int> Integers { get; init; } = [];

    public Dictionary<string, float> Floats { get; init; } = [];

    /// <summary>A part of them.</summary>
    public PreferenceValues Only(IReadOnlyCollection<string> keys)
    {
        return new PreferenceValues { Texts = Part(Texts), Integers = Part(Integers), Floats = Part(Floats) };

        // Keys without a value are passed over, and this object keeps all its entries.
        Dictionary<string, T> Part<T>(Dictionary<string, T> all) => new(all.Where(value => keys.Contains(value.Key)));
    }

    /// <summary>
    /// A flush saves such a copy on a worker while the live dictionaries go on changing.
    /// </summary>
    public PreferenceValues Copy() => new() { Texts = new(Texts), Integers = new(Integers), Floats = new(Floats) };
}
