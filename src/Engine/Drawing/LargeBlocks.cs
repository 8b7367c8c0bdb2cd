using System.Runtime.InteropServices;

namespace Velmora.Engine.Drawing;

/// <summary>
/// Freed pixels, on Linux. Its C library keeps the room for later, in pieces into which the next picture doesn't fit; after a
/// chapter that comes to more than a hundred megabytes.
/// </summary>
internal static partial class LargeBlocks
{
    private const int MappedFrom = -3;
    private const int Bytes = 1 << 20;

    /// <summary>From now on large blocks go back to the system when they are freed.</summary>
    public static void GiveBackWhenFreed()
    {
        try
        {
            SetOption(MappedFrom, Bytes);
        }
        catch (DllNotFoundException)
        {
            // A system with another C library.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
