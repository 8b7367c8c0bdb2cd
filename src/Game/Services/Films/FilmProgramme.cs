namespace Velmora.Game.Services.Films;

/// <summary>Which film comes next: never the same kind twice running, and rather about a book that the player doesn't know.</summary>
internal static class FilmProgramme
{
    private static readonly Func<AdvertisedBook, Film>[] Kinds = [book => new CatFilm(book), book => new TrailerFilm(book), book => new NightFilm(book)];

    private static int _shown = Chance.Range(0, Kinds.Length);
    private static string _lastBook = "";

    public static bool HasFilms => Books().Any();

    public static Film Next()
    {
        var book = Books()
            .OrderBy(book => book.Id == _lastBook)
            .ThenBy(book => BookInfo.GetReadingProgress(book.Id) != ReadingProgress.Locked)
            .ThenBy(_ => Chance.Range(0, int.MaxValue))
            .First();
        _lastBook = book.Id;
        return Kinds[_shown++ % Kinds.Length](book);
    }

    private static IEnumerable<AdvertisedBook> Books() =>
        (ServerManager.JsonData?.Books ?? []).Select(book => AdvertisedBook.Of(book.UniqueID)).OfType<AdvertisedBook>();
}
