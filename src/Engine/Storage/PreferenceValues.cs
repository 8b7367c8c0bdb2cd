namespace Velmora.Engine.Storage;

/// <summary>All preferences at one moment.</summary>
internal sealed class PreferenceValues
{
    public Dictionary<string, string> Texts { get; init; } = [];

    public Dictionary<string, int> Integers { get; init; } = [];

    public Dictionary<string, float> Floats { get; init; } = [];

    public PreferenceValues Copy() => new() { Texts = new(Texts), Integers = new(Integers), Floats = new(Floats) };
}
