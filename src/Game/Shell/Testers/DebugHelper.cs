/*
 * Gives testers a button that opens a panel of shortcuts into the running game: currencies,
 * reading, offers, cards and levels. Build assembles the tree, in which each tool is a caption
 * with an action, and OnCreated destroys it all when the build isn't for testers. The actions call
 * the game's own controllers, so what they change is the real state of the player. Only the place
 * in the list of offers is remembered here.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Testers;

/// <summary>
/// Short ways for those who try the game out. Players never meet it: outside a testers' build it leaves before the first picture.
/// </summary>
public sealed class DebugHelper : Component
{
    private const int Plenty = 999;

    /// <summary>
    /// Counts the offers shown and is never reset; the remainder turns it into an index. With three
    /// offers the presses show 0, 1, 2 and then 0 again.
    /// </summary>
    private int _offer;

    /// <summary>A small button at the screen's left edge, and what it opens.</summary>
    public static SceneObject Build()
    {
        // Made before the panel, because one of the tools is bound to this instance and its
        // counter.
        var helper = new DebugHelper();
        // The height of 0 is replaced by the SizeFitter, so a new tool needs no change here. An x
        // of 110 leaves the button, 100 wide, uncovered.
        var panel = new SceneObject("Panel", Place.At(0, 0.5f, 380, 0, x: 110))
        {
            new Column { Spacing = 6, Padding = new Padding(16, 16), ExpandWidth = true },
            new SizeFitter { Height = true },
            new Picture { Color = Color.Black.WithAlpha(0.8f), Corner = 24, TakesInput = true },
            Tool("Tickets: none", () => Take(EShopSection.Tickets)),
            Tool($"Tickets: +{Plenty}", () => StoreHandler.UseCurrencies(EShopSection.Tickets, Plenty)),
            Tool("Hearts: none", () => Take(EShopSection.Hearts)),
            Tool($"Hearts: +{Plenty}", () => StoreHandler.UseCurrencies(EShopSection.Hearts, Plenty)),
            Tool("Read by itself", ReadByItself),
            Tool("End the chapter", () => EndChapter(isEndBook: false)),
            Tool("End the book", () => EndChapter(isEndBook: true)),
            Tool("Ask for a review", RatingManager.ShowRatingWindow),
            Tool("Next offer", helper.ShowNextOffer),
            Tool("One more card", () => CardsController.TestAddCard(1)),
            Tool("Solve the lamps", () => CogmereRunner.Installed?.StartRoutine(CogmereRunner.CollectScheme())),
            LevelField(),
        };
        panel.Active = false;
        // AIReader shares the object with the helper: ReadByItself relies on its Instance, and it
        // goes too when the owner is destroyed.
        return new SceneObject("DebugHelper", Place.Stretch())
        {
            helper,
            new AIReader(),
            new SceneObject("Open", Place.At(0, 0.5f, 100, 64)) { new Picture { Color = Palette.Rose.WithAlpha(0.7f), Corner = 16 }, Caption("TEST"), Pressed(() => panel.Active = !panel.Active) },
            panel,
        };
    }

    protected override void OnCreated()
    {
        // Destroying the owner takes the button, the panel and AIReader along, not just this
        // component.
        if (!GameController.BuildForTesters) Owner.Destroy();
    }

    private static void Take(EShopSection currency)
    {
        var wallet = SLS.ResourcesR3;
        // Spends exactly what is there: a balance of 40 is booked as −40 and leaves 0. Anything
        // but Hearts is measured by the tickets, so pass only these two currencies.
        StoreHandler.UseCurrencies(currency, -(currency == EShopSection.Hearts ? wallet.HeartsR3 : wallet.TicketsR3).Value);
    }

    /// <summary>The open chapter is read along every branch, until the next press.</summary>
    private static void ReadByItself()
    {
        AIReader.Instance!.isActive = !AIReader.Instance.isActive;
        // Called after either change of the flag, so switching off passes through here as well.
        AIReader.StartReading();
        // It must hear of the question that is open.
        var story = GameController.instance!.BookC;
        // The place is loaded only while the reader works, the story is open and past its intro,
        // and its last point has an EntryObjectID. In other cases the press changes no more than
        // the reader.
        if (AIReader.Working && story is { IsOpeningRightNow: true, isIntroModeFinished: true } && story.GetLastPointSnapshot() is { EntryObjectID: not null } place) story.AIReaderLoadSnapshot(place);
    }

    private static void EndChapter(bool isEndBook)
    {
        // Outside the reading screen, or without a UIManager, the press does nothing.
        if (UIManager.Instance?.currentMenuState == MenuStates.OnReadingStories) GameController.instance!.BookC.EndCurrentChapter(isEndBook);
    }

    private void ShowNextOffer()
    {
        var offers = Purchaser.GetInAppDataByShopSection(EShopSection.Offers);
        // The check for an empty list also keeps the remainder from dividing by zero.
        if (offers.Count > 0) OfferController.ShowNewOffer(offers[_offer++ % offers.Count]);
    }

    /// <summary>Opens the level whose number is typed into it.</summary>
    private static SceneObject LevelField()
    {
        var number = new Label { Style = Styles.Small with { Color = Palette.Cream }, MaxLines = 1 };
        var hint = new Label { Style = Styles.Small, Text = "Level of the lamps", MaxLines = 1 };
        var field = new TextField { Label = number, Placeholder = hint, MaxLength = 6 };
        // Waits for the end of typing; reacting to each change would open level 1 on the way to
        // 12.
        field.EditEnded.Add(text =>
        {
            // Six characters can't overflow an int, so only text that is no whole number fails
            // here, an empty one included, and it is ignored.
            if (int.TryParse(text, CultureInfo.InvariantCulture, out var level)) CogmereRunner.Run(level);
        });
        return new SceneObject("Level")
        {
            new LayoutElement { PreferredHeight = 62 },
            new Picture { Color = Color.White.WithAlpha(0.15f), Corner = 12, TakesInput = true },
            field,
            new SceneObject("Hint", Place.Stretch(12, 0, 12, 0)) { hint },
            new SceneObject("Number", Place.Stretch(12, 0, 12, 0)) { number },
        };
    }

    /// <summary>
    /// The caption also serves as the object's name.
    /// </summary>
    private static SceneObject Tool(string caption, Action use) => new(caption)
    {
        new LayoutElement { PreferredHeight = 62 },
        new Picture { Color = Color.White.WithAlpha(0.08f), Corner = 12 },
        Caption(caption),
        Pressed(use),
    };

    private static Label Caption(string text) => new() { Style = Styles.Small with { Color = Palette.Cream }, Text = text, MaxLines = 1 };

    private static Button Pressed(Action use)
    {
        var button = new Button();
        button.Clicked.Add(use);
        return button;
    }
}
