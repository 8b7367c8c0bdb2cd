using System.Collections;
using System.Globalization;

namespace Velmora.Game.Shell.Boot;

/// <summary>The oldest version of the game that the servers still understand.</summary>
public sealed partial class InitStart
{
    private const string PaidEdition = "com.quarrytide.quenplus";
    private const string SeparateEdition = "com.quarrytide.quensolo";
    private const int VersionTimeout = 15;

    public static bool IsItProVersion => IsItSeparateVersion || Device.AppId == PaidEdition;

    public static bool IsItSeparateVersion => Device.AppId.Contains(SeparateEdition, StringComparison.Ordinal);

    /// <summary>Versions are up to three numbers, as in "1.10.2"; a missing one counts as 0.</summary>
    /// <exception cref="FormatException">One of the texts is no version.</exception>
    public static bool NeedUpdate(string appVersion, string minVersion)
    {
        Log.Info($"appVersion: {appVersion} minVersion: {minVersion}");
        return Parse(appVersion).CompareTo(Parse(minVersion)) < 0;
    }

    /// <summary>Hands on the version that the servers ask for. When they can't say, there is nothing to hand on and the game starts.</summary>
    private static IEnumerator FetchMinimumVersion(Action<string> found)
    {
        var url = $"{GameController.bundles_url}versions.json?r={Chance.Range(0, 100_000_000)}";
        Log.Info($"[InitStart] {url}");
        using var request = new ServerRequest("[InitStart] versions.json", url, VersionTimeout).Send();
        yield return request;
        if (!request.Succeeded) yield break;

        try
        {
            var key = (IsItProVersion ? "minversion_androidpro" : "minversion_android") + (GameController.BuildForTesters ? "_debug" : "");
            if (!SaverLoaderObjectBase.FromJson(request.Text).TryGetValue(key, out var version)) yield break;
            Parse(version);
            found(version);
        }
        // Whatever is wrong with it: without it the game can start.
        catch (Exception exception)
        {
            Log.Warning($"[InitStart] versions.json: {exception.Message}");
        }
    }

    private static (int Major, int Minor, int Patch) Parse(string version)
    {
        var numbers = version.Split('.').Take(3)
            .Select(part => int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"\"{version}\" is no version."))
            .ToArray();
        return (numbers[0], numbers.ElementAtOrDefault(1), numbers.ElementAtOrDefault(2));
    }
}
