namespace Velmora.Game.Catalog;

/// <summary>The player's favourite books, and how many readers like each book.</summary>
public static partial class FavoriteBooks
{
    public static bool IsFavorite(string? bookId) => false;

    /// <summary>Puts the heart button on a book's preview, at the upper right corner of a parent.</summary>
    public static void AttachHeart(SceneObject? parent, string? bookId)
    {
    }
}
