namespace Velmora.Engine.Storage;

/// <summary>Writes files so that a crash leaves the old or the new contents, never a mixture.</summary>
public static class SafeFile
{
    public static void Write(string file, string text) => throw new NotImplementedException();

    public static void Write(string file, byte[] data) => throw new NotImplementedException();
}
