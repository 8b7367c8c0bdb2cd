using System.Collections;

namespace Velmora.Game.Shell.Menu;

/// <summary>The ways out of a book, and a book that waits for the next start.</summary>
public sealed partial class UIManager
{
    internal const string PendingBookKey = "AntiBounce_OpenBookOnNextMenu";

    /// <summary>The reader goes back to the menu.</summary>
    public void ExitReadingState() => LeaveBook(staysInMenu: true);

    /// <summary>Goes back to the menu without offers and invitations.</summary>
    public IEnumerator CloseBook()
    {
        LeaveBook(staysInMenu: false);
        yield return null;
    }

    /// <summary>Goes from the story to the puzzle, which then offers the way back.</summary>
    public IEnumerator ExitReadingRunCogmere()
    {
        yield return CloseBook();
        yield return null;
        CogmereRunner.ToShowBackToReading = true;
        TriggerMediator.Instance?.SetCogmereIsOn();
    }

    /// <summary>Opens a book that was suggested last time but could not be opened then. It is tried once.</summary>
    public void TryConsumeAntiBouncePendingBook()
    {
        if (Preferences.GetText(PendingBookKey) is not { Length: > 0 } book) return;
        Preferences.Delete(PendingBookKey);
        After(2, () =>
        {
            // Whoever has begun it meanwhile, here or elsewhere, finds it without this.
            if (currentMenuState == MenuStates.OnReadingStories || BookOpening.Next(book) is not { Way: OpeningWay.NewChapter, Chapter: 1 } beginning) return;
            OpenBook(book, beginning);
            ZIRerarerir.TrackEvent("anti_bounce_open_retry_ok", "ftue", ("recommended_book", book), ("source", "next_menu"));
        });
    }

    private void LeaveBook(bool staysInMenu)
    {
        var reader = GameController.instance!.BookC;
        reader.CloseBook(forced: true);
        SoundC.Play(GameSoundE.M_CloseOrReturnClick);
        ToSwitchMenuOnState(MenuStates.Home, null);
        _behindBook = [.. OpenPages];
        Greetings.BeginVisit();
        ReadingNews.Tell(reader.Farewell(staysInMenu));
    }
}
