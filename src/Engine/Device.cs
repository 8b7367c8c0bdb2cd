using System.Globalization;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Microsoft.Win32;
using SDL;
using Velmora.Engine.Net;
using Velmora.Engine.Storage;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The machine and the program on it.</summary>
public static class Device
{
    private static readonly (string Language, string Region) Locale = ReadLocale();

    private static string _ownClipboard = "";
    private static string? _machineId;

    /// <summary>Stable for this installation; empty when it can't be kept.</summary>
    public static string Id
    {
        get
        {
            var file = Path.Combine(Folders.Data, "device");
            try
            {
                if (!File.Exists(file)) SafeFile.Write(file, Guid.NewGuid().ToString("N"));
                return File.ReadAllText(file);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"[Device] This device has no id: {exception.Message}");
                return "";
            }
        }
    }

    /// <summary>
    /// Stays what it is when the game is installed anew, and tells nothing about the machine to anybody else. Where the system has
    /// no such number, it is <see cref="Id"/>.
    /// </summary>
    public static string MachineId
    {
        get => _machineId ??= SystemNumber() is { Length: > 0 } number ? Hash($"{AppId} {Environment.UserName} {number}") : Id;
        set => _machineId = value;
    }

    public static string Name => Environment.MachineName;

    public static string Model => $"{RuntimeInformation.OSArchitecture} PC";

    public static string OperatingSystem => RuntimeInformation.OSDescription;

    /// <summary>What draws the window; "-" when the processor does.</summary>
    public static string GraphicsCard { get; internal set; } = "-";

    /// <summary>Two letters, as in "en".</summary>
    public static string Language { get; set; } = Locale.Language;

    /// <summary>The country that it is set to, two letters, as in "US".</summary>
    public static string Region { get; set; } = Locale.Region;

    public static string AppVersion { get; set; } = "1.0.0";

    public static string AppId { get; set; } = "com.velmora";

    /// <summary>Frames a second.</summary>
    public static int TargetFrameRate { get; set; } = 30;

    public static bool KeepsScreenOn { get; set; }

    /// <summary>The address that was handed to the system last, for tests.</summary>
    public static string LastAddress { get; internal set; } = "";

    /// <summary>
    /// Hands an https, mailto or tel address to the system; false, with a log line, for any other. Without a window nothing
    /// opens, but it counts as done.
    /// </summary>
    /// <param name="schemes">Of other programs whose addresses may open too.</param>
    public static bool OpenAddress(string address, params string[] schemes)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var parsed) || !(parsed.Scheme is "https" or "mailto" or "tel" || schemes.Contains(parsed.Scheme, StringComparer.OrdinalIgnoreCase)))
        {
            Log.Warning($"[Device] An address is not opened, because it begins with \"{address.Split(':')[0]}\".");
            return false;
        }

        LastAddress = parsed.AbsoluteUri;
        if (!HasWindow || SDL_OpenURL(Http.Resolve(parsed).AbsoluteUri)) return true;
        Log.Warning($"[Device] An address of {parsed.Host} can't be opened: {SDL_GetError()}");
        return false;
    }

    public static string Clipboard
    {
        get => HasWindow ? SDL_GetClipboardText() ?? "" : _ownClipboard;
        set
        {
            if (HasWindow) SDL_SetClipboardText(value);
            else _ownClipboard = value;
        }
    }

    /// <summary>Gives the player a text to pass on. A desktop has no list of programs for that, so it goes to the clipboard: say so.</summary>
    public static void Share(string text) => Clipboard = text;

    /// <summary>Lets the window be noticed among others, until the player comes back to it.</summary>
    public static unsafe void CallForAttention()
    {
        if (!HasWindow || SDL_GetKeyboardFocus() is not null) return;
        using var windows = SDL_GetWindows();
        for (var i = 0; i < windows?.Count; i++) SDL_FlashWindow(windows[i], SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    /// <summary>Ends the program after this frame. Before that, everybody is told of a pause.</summary>
    public static void Quit() => IsQuitting = true;

    /// <summary>In that pause: the program goes on, because the player has to be asked something first.</summary>
    public static void StayOpen() => IsQuitting = false;

    /// <summary>Somebody has asked the program to end.</summary>
    public static bool IsQuitting { get; private set; }

    private static (string Language, string Region) ReadLocale()
    {
        var known = (CultureInfo.CurrentUICulture.TwoLetterISOLanguageName, RegionInfo.CurrentRegion.TwoLetterISORegionName);
        if (known is not ("iv", _)) return known;

        // Without the ICU library .NET knows nothing of it. Linux tells it to every program, as in "en_US.UTF-8".
        var told = ((string[])["LC_ALL", "LC_MESSAGES", "LANG"]).Select(Environment.GetEnvironmentVariable).FirstOrDefault(text => text is { Length: > 0 });
        return told?.Split('_', '.', '@') is [{ Length: 2 } language, { Length: 2 } region, ..] ? (language, region) : known;
    }

    private static string? SystemNumber()
    {
        try
        {
            if (System.OperatingSystem.IsWindows()) return Registry.GetValue(@"HKEY_LOCAL_MACHINE\SOFTWARE\Microsoft\Cryptography", "MachineGuid", null) as string;
            const string file = "/etc/machine-id";
            return File.Exists(file) ? File.ReadAllText(file).Trim() : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or System.Security.SecurityException)
        {
            return null;
        }
    }

    private static string Hash(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..32];

    private static bool HasWindow => SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0;
}
