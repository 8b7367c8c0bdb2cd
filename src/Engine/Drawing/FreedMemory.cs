using System.Runtime.InteropServices;

namespace Velmora.Engine.Drawing;

/// <summary>
/// What pictures leave behind, on Linux. Its C library keeps the room for later: that of large blocks in pieces into which the next
/// picture doesn't fit, that of small ones apart for each thread. After a chapter that comes to more than a hundred megabytes.
/// </summary>
public static partial class FreedMemory
{
    private const int MappedFrom = -3;
    private const int MostStores = -8;

    /// <summary>
    /// From now on large blocks go back to the system when they are freed, and threads share the room of small ones. Comes before all
    /// else: a thread that has its own room keeps it.
    /// </summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            SetOption(MappedFrom, 1 << 20);
            SetOption(MostStores, 2);
        }
        catch (DllNotFoundException)
        {
            // A system with another C library.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
