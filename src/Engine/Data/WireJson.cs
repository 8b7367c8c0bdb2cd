namespace Velmora.Engine.Data;

/// <summary>
/// Plain records as servers expect them: every member is written in the order of declaration, a missing text as "", a
/// missing record as one of defaults.
/// </summary>
public static class WireJson
{
    public static T Read<T>(string text) where T : new() => throw new NotImplementedException();

    public static string Write(object record) => throw new NotImplementedException();
}
