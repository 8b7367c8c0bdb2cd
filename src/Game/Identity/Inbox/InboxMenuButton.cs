namespace Velmora.Game.Identity.Inbox;

/// <summary>The round button on the home screen that opens news and answers.</summary>
public static partial class InboxMenuButton
{
    /// <summary>Builds the button, or brings it up to date.</summary>
    public static void ShowOrUpdate()
    {
    }

    public static void SetVisible(bool visible)
    {
    }
}
