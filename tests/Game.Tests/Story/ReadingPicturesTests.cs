/*
 * Plays through chosen books and compares the screen with named pictures at the moments worth
 * seeing. See reads on to a text and takes the picture there, while Look only lets time pass
 * first, for moments that no text marks. The steps of a test depend on one another: a picture
 * shows whatever the taps before it have led to.
 */
using Velmora.Game.Story.Screen;

namespace Velmora.Game.Tests.Story;

/// <summary>Every kind of moment on the reading screen, read as a player reads it, with pictures to look at.</summary>
public sealed class ReadingPicturesTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start(withAllBooks: true);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void From_the_heros_looks_through_the_first_chapter()
    {
        _game.OpenBook("harbor");
        _game.Stage.Tap(World.Find("2Variant")!);
        Look("01-gender");
        _game.Stage.Tap("Choose");
        Look("02-skin");
        _game.Stage.Tap("Choose");
        // No picture is taken between these two taps, so the second that Look would have waited is
        // spent here, for the hair question to come.
        _game.Stage.Run(1);
        _game.Stage.Tap(World.Find("3Variant")!);
        Look("03-hair");
        _game.Stage.Tap("Choose");
        Look("04-name");
        _game.BeginAs("Wren");

        See("Two floors down", "05-told");
        See("Excuse me", "06-hero");
        _game.ReadUntil("about the day I left home");
        _game.Tap();
        // Waits a tenth of a second instead of a whole one, to catch the divider soon after the
        // tap.
        Look("07-divider", seconds: 0.1f);
        _game.ReadUntil("Two sentences");
        _game.Tap();
        Look("08-card");
        _game.Tap();
        See("Carry your bag", "09-other");
        See("I’ll manage", "10-three-options");
        See("You came back.", "11-surprised");
        _game.ReadUntil("Certainly not");
        _game.Choose("Certainly not. It burns like a bonfire.");
        _game.ReadUntil("question mark");
        _game.Tap();
        Look("12-consequences");
        See("You’re late with the oil", "13-angry");
        See("Grandma, it’s me", "14-happy");
        See("Embers. When", "15-currency-gained");
        See("Close my hand", "16-paid-with-embers");
        See("Choose your outfit", "17-wardrobe");
        See("I was going up for something", "18-sad");
        See("The boat isn’t turning", "19-before-the-clock");
        _game.Tap();
        Look("20-timed");
        See("good spyglass", "21-paid-with-hearts");
        See("What was it Grandmother used to say", "22-checkpoint");
    }

    [Fact]
    public void A_choice_of_four_and_one_that_is_locked()
    {
        _game.OpenBook("harbor");
        _game.BeginAs("Wren");
        _game.ReadUntil("We’ve quarrelled");
        // Chapter 1 is read up to the quarrel and left before chapter 2 is opened.
        _game.LeaveBook();
        _game.OpenBook("harbor", chapter: 2);
        See("Ask Tomas.", "30-four-options");
        // Whoever asks stays below the counters.
        var (asker, counters) = (World.FindComponents<Portrait>().First().Rect, World.FindComponent<ResourcePanel>()!.Rect);
        // Both rectangles are turned into screen coordinates, since their local ones can't be
        // compared. Up is the larger Y, so the top of the portrait must lie under the middle of
        // the counters.
        Assert.True(asker.Local.Through(asker.ToScreen).Top < counters.Local.Through(counters.ToScreen).Center.Y);
        See("Keep them lit", "31-locked");
    }

    [Fact]
    public void People_from_head_to_foot()
    {
        _game.OpenBook("snowbound");
        // The picture is named after what the book asks first: the looks, or the name when its
        // field is already there.
        if (World.Find("TypeYourName") is null) Look("40-full-look");
        else Look("40-full-name");
        _game.BeginAs("Edith");
        See("I haven’t booked", "41-full-hero");
        See("It saves time", "42-full-other");
        See("Widow", "43-full-choice");
        See("Choose your outfit", "44-full-wardrobe");
    }

    private void See(string text, string name)
    {
        _game.ReadUntil(text);
        Screens.Check(_game.Stage, $"reading-{name}");
    }

    private void Look(string name, float seconds = 1)
    {
        _game.Stage.Run(seconds);
        Screens.Check(_game.Stage, $"reading-{name}");
    }
}
