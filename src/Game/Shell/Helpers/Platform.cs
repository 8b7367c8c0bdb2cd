namespace Velmora.Game.Shell.Helpers;

/// <summary>What the game asks about the device it runs on.</summary>
public static class Platform
{
    public static bool IsIOS => PlatformProfile.Running == RuntimePlatform.IOS;

    public static bool IsAndroid => PlatformProfile.Running == RuntimePlatform.Android;

    public static bool IsEditor => PlatformProfile.Running is RuntimePlatform.MacEditor or RuntimePlatform.WindowsEditor;

    /// <summary>Developer and tester builds.</summary>
    public static bool IsDebug() => IsEditor || GameController.BuildForTesters;
}
