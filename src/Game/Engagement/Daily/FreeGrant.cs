using System.Globalization;

namespace Velmora.Game.Engagement.Daily;

/// <summary>The free chapter that the player has taken, as the preferences keep it until it is read or given back.</summary>
/// <param name="Uuid">Ties together all that is said of it. Whatever comes for another one is too late.</param>
/// <param name="Id">The server's number; 0 until it has answered.</param>
public sealed record FreeGrant(string Uuid, string Book, int Chapter, long Id)
{
    private const string BookKey = "FSD_ActiveGrantBookID";
    private const string ChapterKey = "FSD_ActiveGrantChapterN";
    private const string UuidKey = "FSD_ActiveGrantUuid";
    private const string IdKey = "FSD_ActiveGrantId";

    /// <summary>Null when there is none. Setting it stores it.</summary>
    public static FreeGrant? Active
    {
        get => Preferences.GetText(BookKey) is { Length: > 0 } book
            ? new FreeGrant(
                Preferences.GetText(UuidKey),
                book,
                Math.Max(1, Preferences.GetInt(ChapterKey, 1)),
                long.TryParse(Preferences.GetText(IdKey), CultureInfo.InvariantCulture, out var id) ? id : 0)
            : SLS.Data?.FreeGrant;
        set
        {
            // Whoever goes on with it on another computer has it free there, too.
            SLS.Data?.FreeGrant = value;
            if (value is null)
            {
                foreach (var key in (string[])[BookKey, ChapterKey, UuidKey, IdKey]) Preferences.Delete(key);
            }
            else
            {
                Preferences.SetText(BookKey, value.Book);
                Preferences.SetInt(ChapterKey, value.Chapter);
                Preferences.SetText(UuidKey, value.Uuid);
                Preferences.SetText(IdKey, value.Id.ToString(CultureInfo.InvariantCulture));
            }
        }
    }

    public bool IsOf(string? book) => string.Equals(Book, book, StringComparison.OrdinalIgnoreCase);
}
