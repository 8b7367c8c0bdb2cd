namespace Velmora.Engine.Storage;

/// <summary>
/// Small values by key. A set is visible at once; <see cref="Flush"/> brings all changes to the disk, all or nothing. Text,
/// integer and float values of one key are different things.
/// </summary>
public static class Preferences
{
    public static string GetText(string key, string otherwise = "") => throw new NotImplementedException();

    public static int GetInt(string key, int otherwise = 0) => throw new NotImplementedException();

    public static float GetFloat(string key, float otherwise = 0) => throw new NotImplementedException();

    public static void SetText(string key, string value) => throw new NotImplementedException();

    public static void SetInt(string key, int value) => throw new NotImplementedException();

    public static void SetFloat(string key, float value) => throw new NotImplementedException();

    public static bool Has(string key) => throw new NotImplementedException();

    public static void Delete(string key) => throw new NotImplementedException();

    public static void DeleteAll() => throw new NotImplementedException();

    /// <summary>Writes all changes now. Throws an <see cref="IOException"/> when the disk refuses; the old state is then still there.</summary>
    public static void Flush() => throw new NotImplementedException();

    /// <summary>Writes all changes on a worker, after flushes that were asked for before; the task fails as <see cref="Flush"/> does.</summary>
    public static Task FlushSoon() => throw new NotImplementedException();
}
