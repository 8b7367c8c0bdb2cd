namespace Velmora.Engine;

/// <summary>Days that were written down while a clock may have been ahead.</summary>
public static class SavedDay
{
    /// <summary>The day itself or, if it lies further ahead than a journey leads, yesterday.</summary>
    public static DateTime Read(DateTime saved, DateTime today) => saved.Date > today.Date.AddDays(1) ? today.Date.AddDays(-1) : saved.Date;
}
