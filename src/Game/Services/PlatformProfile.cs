namespace Velmora.Game.Services;

/// <summary>
/// The device that the game believes to run on. The desktop program behaves like an Android phone, never like an
/// editor, so that the player gets the released game.
/// </summary>
public static class PlatformProfile
{
    public static RuntimePlatform Running { get; set; } = RuntimePlatform.Android;

    /// <summary>What servers call it: "android" or "ios".</summary>
    public static string Name => Running == RuntimePlatform.IOS ? "ios" : "android";
}

public enum RuntimePlatform { Android, IOS, WindowsEditor, MacEditor }
