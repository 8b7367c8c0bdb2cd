namespace Velmora.Game.Content.Books;

/// <summary>Why a chapter can't be read now.</summary>
public enum BookTrouble
{
    /// <summary>The servers can't be reached.</summary>
    Offline,

    /// <summary>The server is there, and has trouble of its own.</summary>
    Server,

    /// <summary>The server knows no such book, chapter or version any more.</summary>
    Gone,

    /// <summary>What came can't be read, or its story can't be told.</summary>
    Damaged,

    /// <summary>There is no room on the disk.</summary>
    NoRoom,
}
