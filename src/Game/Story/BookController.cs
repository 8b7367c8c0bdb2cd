using System.Globalization;

namespace Velmora.Game.Story;

/// <summary>Reads a book with the player: opens it, steps through it and prices its choices.</summary>
public sealed partial class BookController : Component
{
    /// <summary>The open book; empty when none is.</summary>
    public string BookID { get; private set; } = "";

    /// <summary>Counted from 0.</summary>
    public int CurrentChapterIndex { get; private set; }

    /// <summary>As in "harbor_3".</summary>
    public string CurrentBookNameAndChapter => string.Create(CultureInfo.InvariantCulture, $"{BookID}_{GetCurrentChapterN()}");

    /// <summary>Counted from 1.</summary>
    public int GetCurrentChapterN() => CurrentChapterIndex + 1;

    /// <summary>Tells the open book the live balances, so that its prices are compared with them.</summary>
    public void SyncCurrenciesValues()
    {
    }
}
