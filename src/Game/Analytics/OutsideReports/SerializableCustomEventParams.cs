namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>What an older report holds. Such reports go no further than the developers' log.</summary>
public sealed class SerializableCustomEventParams
{
    private readonly OrderedDictionary<string, string> _params = [];

    public SerializableCustomEventParams(params (string Name, object? Value)[] members)
    {
        foreach (var (name, value) in members) AddParam(name, value);
    }

    public void AddParam(string name, object? value) => _params[name] = value?.ToString() ?? "";

    public IReadOnlyDictionary<string, string> GetOriginObject() => _params;

    public void PrintParams() => OwnDebug.Log(string.Concat(GetOriginObject().Select(member => $"{member.Key} = {member.Value}\n")));
}
