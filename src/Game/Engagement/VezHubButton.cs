namespace Velmora.Game.Engagement;

/// <summary>The round button on the home screen that leads to the partner's rewards.</summary>
public static partial class VezHubButton
{
    /// <summary>Builds the button, or brings it up to date.</summary>
    public static void ShowOrUpdate()
    {
    }

    public static void SetVisible(bool visible)
    {
    }
}
