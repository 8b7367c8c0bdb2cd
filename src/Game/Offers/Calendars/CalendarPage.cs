using System.Collections;

namespace Velmora.Game.Offers.Calendars;

/// <summary>What the two calendars of presents have in common.</summary>
public abstract class CalendarPage : BaseUnit
{
    /// <summary>The check mark is to be seen before the page leaves.</summary>
    protected const float Farewell = 0.7f;

    public required OnClickButtonAnimation claimButton { get; init; }
    public required Button close { get; init; }

    protected static CalendarJsonData? Calendar => ServerManager.JsonData?.CalendarJsonData;

    /// <summary>Sets the page up in the next frame and shows it. Greetings wait behind it, so a broken one goes away.</summary>
    protected IEnumerator InitAndShow()
    {
        yield return null;
        try
        {
            SetValues(null);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"[{GetType().Name}] InitAndShow");
            Owner.Destroy();
            yield break;
        }

        Show();
    }
}
