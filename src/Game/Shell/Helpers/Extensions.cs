namespace Velmora.Game.Shell.Helpers;

/// <summary>Short ways to say what screens say all the time.</summary>
public static partial class Extensions
{
    /// <summary>Shows or hides the object of a component; nothing for a missing or destroyed one.</summary>
    public static void SetActive(this Component? component, bool value = true)
    {
        if (component.IsAlive()) component.Owner.Active = value;
    }

    public static void SetInactive(this Component component) => component.Owner.Active = false;

    /// <summary>The children leave at the end of the frame.</summary>
    public static void DestroyAllChild(this SceneObject item) => item.DestroyChildren();

    /// <summary>A countdown such as 3:04, 2:03:04 or, from one day on, 1:2:03:04.</summary>
    public static string FormatedDateTime(this TimeSpan span, string separator)
    {
        string[] parts = span switch
        {
            { TotalDays: >= 1 } => [$"{span.Days}", $"{span.Hours}", $"{span.Minutes:00}", $"{span.Seconds:00}"],
            { TotalHours: >= 1 } => [$"{span.Hours}", $"{span.Minutes:00}", $"{span.Seconds:00}"],
            _ => [$"{span.Minutes}", $"{span.Seconds:00}"],
        };
        return string.Join(separator, parts);
    }

    /// <summary>Fills {0} with a count and {1} with the title that Russian grammar wants for 1, for 2 to 4 or for 5 and more.</summary>
    public static string DeclOfNumRu(int number, string format, params string[] titles) => string.Format(format, number, titles[Plural.FormOf(number, "ru")]);

    /// <summary>Fills {0} with a count and {1} with the title for one or for any other count.</summary>
    public static string DeclOfNumEn(int number, string format, params string[] titles) => string.Format(format, number, titles[number == 1 ? 0 : 1]);

    /// <summary>For work that nobody waits for, so that its failure is not lost.</summary>
    public static void LogFailure(this Task task, string where) =>
        task.ContinueWith(failed => Log.Warning($"{where} {failed.Exception!.InnerException!.Message}"), TaskContinuationOptions.OnlyOnFaulted);
}
