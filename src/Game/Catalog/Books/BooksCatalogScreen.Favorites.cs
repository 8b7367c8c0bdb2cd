using System.Collections;

namespace Velmora.Game.Catalog.Books;

/// <summary>
/// Saving a book. The bookmark changes when the website has confirmed it, so that it never shows what isn't so. The player may be elsewhere
/// by then.
/// </summary>
public sealed partial class BooksCatalogScreen
{
    private bool _isSaving;

    private IEnumerator ChangeFavorite(BooksFeedItem book)
    {
        if (_isSaving) yield break;
        _isSaving = true;
        try
        {
            Say(Localiz.G("BooksFavoriteSaving"));
            FavoriteResult? confirmed = null;
            yield return BooksFeed.SetFavorite(book.id, !book.is_favorite, result => confirmed = result);
            if (confirmed is not null)
            {
                BooksCatalogSelection.ApplyFavorite(_feed!, book, confirmed);
                foreach (var card in _books.Cards.Concat(_contestBooks.Cards)) card.Need<BookCard>().ShowFavorite();
                ShowBooks();
                Say(Localiz.G(confirmed.Favorited ? "BooksFavoriteAdded" : "BooksFavoriteRemoved"));
                yield break;
            }

            // The change may have arrived although its answer has not: look what the website holds.
            BooksFeedResponse? feed = null;
            yield return BooksFeed.Fetch(found => feed = found, force: true);
            if (feed is not null) Show(feed);
            Say(Localiz.G(feed is not null ? "BooksFavoriteReconciled" : "BooksFavoriteRetry"));
        }
        finally
        {
            _isSaving = false;
        }
    }
}
