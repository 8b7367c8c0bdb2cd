using System.Collections;
using System.Globalization;

namespace Velmora.Game.Engagement.BonusPictures;

/// <summary>What lies on the disk. Nothing asks yet.</summary>
public static partial class ServerFileDownloader
{
    /// <summary>Removes all pictures; they are fetched again when they are needed.</summary>
    public static void ClearCache()
    {
        ClearMemoryCache();
        CoroutineRunner.StartRoutine(Empty());

        static IEnumerator Empty()
        {
            yield return Wait.Seconds(0.1f);
            // A picture that has just come may still be on its way to the disk.
            yield return _writing;
            Guard.Run("Error clearing bonus pictures directory", () =>
            {
                if (Directory.Exists(_directoryPath)) Directory.Delete(_directoryPath, recursive: true);
                Directory.CreateDirectory(_directoryPath);
            });
        }
    }

    /// <summary>Their files.</summary>
    public static string[] GetDownloadedBonusPictureList() => Directory.Exists(_directoryPath) ? Directory.GetFiles(_directoryPath) : [];

    public static bool IsPictureIndexExist(int i) => GetFileNamesAsIntegers().Contains(i);

    /// <summary>The numbers of the pictures.</summary>
    public static List<int> GetFileNamesAsIntegers() =>
    [
        .. GetDownloadedBonusPictureList()
            .Select(file => int.TryParse(Path.GetFileNameWithoutExtension(file), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : -1)
            .Where(number => number >= 0),
    ];
}
