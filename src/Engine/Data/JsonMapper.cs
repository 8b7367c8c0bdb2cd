namespace Velmora.Engine.Data;

/// <summary>
/// Reads and writes objects by the exact names of their public fields and properties: enums as integers, missing members
/// keep their defaults, unknown ones are ignored, type names in the data mean nothing.
/// </summary>
public static class JsonMapper
{
    /// <summary>Throws a <see cref="FormatException"/> for a broken text; null for "null" and for an empty text.</summary>
    public static T? Read<T>(string text) => throw new NotImplementedException();

    /// <summary>
    /// Skips each value that can't be read, tells its path ("Books[3].Rank") and reads on. Names match in any letter case and
    /// null leaves the default. Throws only when the text is no JSON at all.
    /// </summary>
    public static T? ReadTolerantly<T>(string text, Action<string>? skipped = null) => throw new NotImplementedException();

    /// <summary>Writes every member in the order of declaration, nulls included.</summary>
    public static string Write(object value, bool indented = false) => throw new NotImplementedException();

    /// <summary>Leaves out nulls, and members whose value can't be written, with a log line.</summary>
    public static string WriteTolerantly(object value) => throw new NotImplementedException();
}
