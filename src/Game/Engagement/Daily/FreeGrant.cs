using System.Globalization;

namespace Velmora.Game.Engagement.Daily;

/// <summary>The free chapter that the player has taken, until it has been read or given back.</summary>
/// <param name="Uuid">Ties together all that is said of it. Whatever comes for another one is too late.</param>
/// <param name="Id">The server's number; 0 until it has answered.</param>
public sealed record FreeGrant(string Uuid, string Book, int Chapter, long Id)
{
    private const string OldBookKey = "FSD_ActiveGrantBookID";

    /// <summary>Null when there is none. Setting it stores it.</summary>
    public static FreeGrant? Active
    {
        get => SLS.Data.FreeGrant;
        set
        {
            SLS.Data.FreeGrant = value;
            SLS.Save();
        }
    }

    /// <summary>Takes it out of the preferences, where older versions kept it. Null when there is none.</summary>
    public static FreeGrant? TakeFromPreferences()
    {
        if (Preferences.GetText(OldBookKey) is not { Length: > 0 } book) return null;
        Preferences.Delete(OldBookKey);
        _ = long.TryParse(Preferences.GetText("FSD_ActiveGrantId"), CultureInfo.InvariantCulture, out var id);
        return new FreeGrant(Preferences.GetText("FSD_ActiveGrantUuid"), book, Math.Max(1, Preferences.GetInt("FSD_ActiveGrantChapterN", 1)), id);
    }

    public bool IsOf(string? book) => string.Equals(Book, book, StringComparison.OrdinalIgnoreCase);
}
