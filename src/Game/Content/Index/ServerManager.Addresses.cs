namespace Velmora.Game.Content.Index;

/// <summary>Where things lie on the content host.</summary>
public sealed partial class ServerManager
{
    internal const string DeviceIdKey = "VM_DeviceId";

    /// <summary>Names this installation to all servers. Made at the first call and kept.</summary>
    public static string GetDeviceId()
    {
        if (Preferences.GetText(DeviceIdKey) is { Length: > 0 } known) return known;
        var id = Device.Id is { Length: > 0 } device and not "n/a" ? device : Guid.NewGuid().ToString();
        Preferences.SetText(DeviceIdKey, id);
        return id;
    }

    /// <summary>The address below which all bundles lie.</summary>
    public static string GetBundleRootUrl() =>
        GameController.bundles_url + (PlatformProfile.Running == RuntimePlatform.Android ? "android/" : "") + "release/";

    /// <summary>Name of a book's bundle, as in "v12/harbor_chapter4_v12".</summary>
    /// <param name="_n">The chapter, counted from 1; -1 for the other kinds.</param>
    /// <param name="version">Empty for the version that the index names.</param>
    public static string GetRelevantBundleName(string bookID, BundleTypeE _type, int _n = -1, string version = "")
    {
        if (version.Length == 0)
        {
            var versions = ServerBookData.GetBook(bookID)?.MaxAvailableChaptersBundle?.GetBookVersionInfo();
            version = _type switch
            {
                BundleTypeE.Preview => versions?.PreviewVersion,
                BundleTypeE.BaseResources => versions?.BaseResourcesVersion,
                BundleTypeE.Offers => versions?.OffersVersion,
                _ => versions?.BinVersion,
            } ?? "";
        }

        var number = _n == -1 ? "" : _n.ToString(System.Globalization.CultureInfo.InvariantCulture);
        var name = $"{bookID.ToLowerInvariant()}_{_type.ToString().ToLowerInvariant()}{number}_v{version}";
        return _type is BundleTypeE.Bin or BundleTypeE.Chapter ? $"v{version}/{name}" : name;
    }

    private static string PersonalizedUrl()
    {
        if (GameController.BuildForTesters) return FallbackUrl();
        return $"{GameController.bundles_url}monetization/api/personalized_config.php?device_id={Uri.EscapeDataString(GetDeviceId())}" +
            $"&platform={PlatformProfile.Name}&version={Uri.EscapeDataString(Device.AppVersion)}&cr={CacheBreaker()}";
    }

    private static string FallbackUrl()
    {
        var name = GameController.BuildForTesters ? "debugAppDataUpdated" : "appDataUpdated";
        return $"{GameController.bundles_url}release/_JSON_MULTILANGUAGE/{name}.json?cr={CacheBreaker()}";
    }

    /// <summary>Keeps caches on the way from answering with an old document.</summary>
    private static string CacheBreaker() => $"{Chance.Range(1_000_000, 8_000_000)}{Chance.Range(1_000_000, 8_000_000)}";
}
