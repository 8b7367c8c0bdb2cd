namespace Velmora.Game.Services.Films;

/// <summary>Which film comes next: never the same kind twice running, and rather about a book that the player doesn't know.</summary>
internal static class FilmProgramme
{
    private static readonly Func<AdvertisedBook, Film>[] Kinds = [book => new CatFilm(book), book => new TrailerFilm(book), book => new NightFilm(book)];

    private static int _shown = Chance.Range(0, Kinds.Length);
    private static string _lastBook = "";

    public static bool HasFilms => Ids.Any(id => BookInfo.GetPreviewCover(id) is not null);

    private static IEnumerable<string> Ids => (ServerManager.JsonData?.Books ?? []).Select(book => book.UniqueID);

    public static Film Next()
    {
        // Only the book that is chosen is read from the disk.
        var book = Ids
            .OrderBy(id => id == _lastBook)
            .ThenBy(id => BookInfo.GetReadingProgress(id) != ReadingProgress.Locked)
            .ThenBy(_ => Chance.Range(0, int.MaxValue))
            .Select(AdvertisedBook.Of)
            .OfType<AdvertisedBook>()
            .First();
        _lastBook = book.Id;
        return Kinds[_shown++ % Kinds.Length](book);
    }
}
