namespace Velmora.Game.Shell.Uncalled;

/// <summary>How the buttons over an embedded web page look.</summary>
public sealed class SettingsWebView : Component
{
    /// <summary>The way back, while the page has one.</summary>
    public required TextStyle StyleGoBack { get; init; }

    /// <summary>In its place, where there is no way back.</summary>
    public required TextStyle StyleGoBackEmpty { get; init; }

    /// <summary>The strip between the buttons.</summary>
    public required TextStyle StylePanel { get; init; }

    public required TextStyle StyleHideView { get; init; }
}
