namespace Velmora.Game.Web;

/// <summary>The page where the player talks with characters.</summary>
public static partial class AIChatWebView
{
    /// <summary>From where the next chat is opened, for the reports.</summary>
    public static string? NextOpenSource { get; set; }

    /// <summary>The open chat, if any.</summary>
    public static Page? CurrentInstance => null;

    public static bool IsAvailable() => false;

    /// <summary>Opens the chat.</summary>
    public static void CreateAndShow(SceneObject parent)
    {
    }

    public static void CloseCurrentChat() => CurrentInstance?.Hide();
}
