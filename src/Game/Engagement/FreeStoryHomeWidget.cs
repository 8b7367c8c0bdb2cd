namespace Velmora.Game.Engagement;

/// <summary>The strip on the home screen that leads to today's free chapter.</summary>
public static partial class FreeStoryHomeWidget
{
    public static void SetVisible(bool visible)
    {
    }
}
