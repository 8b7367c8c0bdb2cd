namespace Velmora.Engine;

/// <summary>The machine and the program on it. The window fills in what only it knows.</summary>
public static partial class Device
{
    /// <summary>Stable for this installation; may be empty.</summary>
    public static string Id => throw new NotImplementedException();

    public static string Name => throw new NotImplementedException();
    public static string Model => throw new NotImplementedException();
    public static string OperatingSystem => throw new NotImplementedException();

    /// <summary>Two letters, as in "en".</summary>
    public static string Language { get; set; } = System.Globalization.CultureInfo.CurrentUICulture.TwoLetterISOLanguageName;

    public static string AppVersion { get; set; } = "1.0.0";

    public static string AppId { get; set; } = "com.velmora";

    /// <summary>Frames a second while something moves.</summary>
    public static int TargetFrameRate { get; set; } = 30;

    public static bool KeepsScreenOn { get; set; }

    /// <summary>Hands an https, mailto or tel address to the system; false, with a log line, for any other.</summary>
    public static bool OpenAddress(string address) => throw new NotImplementedException();

    public static string Clipboard { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>Ends the program after this frame.</summary>
    public static void Quit() => throw new NotImplementedException();
}
