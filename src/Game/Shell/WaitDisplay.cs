namespace Velmora.Game.Shell;

/// <summary>The overlay that asks for patience and keeps taps away.</summary>
public static class WaitDisplay
{
    public static void Show() { }

    public static void Hide() { }
}
