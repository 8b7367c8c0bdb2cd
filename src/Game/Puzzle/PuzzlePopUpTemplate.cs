/*
 * Builds the object tree of the puzzle pop-up and hands its labels, reward panel and buttons to a
 * PuzzlePopUpHandler. Amounts, the reward panel and buttons start hidden; the handler's ShowAmount
 * and Offer turn on those that an occasion needs. The labels and buttons are made first, because
 * the same instances go both to the handler and into the tree.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Puzzle;

[Template<PuzzlePopUpHandler>(UIUnitsNames.PuzzlePopUp)]
internal static class PuzzlePopUpTemplate
{
    public static SceneObject Build()
    {
        var title = new Label { Style = Styles.Title, MinSize = 36 };
        var message = new Label { Style = Styles.Body };
        var (coins, hearts, tickets, lives) = (Count(), Count(), Count(), Count());
        // An occasion shows just the buttons it offers: the finish, for example, turns on next and
        // leaves the other three hidden.
        var (film, buy, next, exit) = (Hidden(ButtonTemplate.Build()), Hidden(ButtonTemplate.Build()), Hidden(ButtonTemplate.Build()), Hidden(ButtonTemplate.Build()));
        exit.Need<ButtonTemplateHandler>().StepBack();
        film.Need<ButtonTemplateHandler>().StepBack();
        // Hidden as a whole besides its rows, so ShowAmount has to turn on both the panel and the
        // row.
        var rewards = Hidden(new SceneObject("Rewards")
        {
            new Row { Spacing = Spacing.Wide, Alignment = Alignment.Center },
            Amount("puzzleCoin", coins),
            Amount("heart_icon", hearts),
            Amount("ticket_icon", tickets),
            Amount("UI/life", lives),
        });

        return new SceneObject("PuzzlePopUp", Place.Stretch())
        {
            new PuzzlePopUpHandler
            {
                _titleLabel = title,
                _levelPassedLabel = message,
                _rewardPanel = rewards,
                _puzzleCoinsRewardCountLabel = coins,
                _heartsRewardCountLabel = hearts,
                _ticketsRewardCountLabel = tickets,
                _lifeCountLabel = lives,
                _adButton = film.Need<ButtonTemplateHandler>(),
                _buyButton = buy.Need<ButtonTemplateHandler>(),
                _continueButton = next.Need<ButtonTemplateHandler>(),
                _exitButton = exit.Need<ButtonTemplateHandler>(),
            },
            Looks.Shade(),
            new SceneObject("Panel", Place.Center(Spacing.Window, 400))
            {
                new Column { Padding = new Padding(64, 64, 72, Spacing.WindowEnd), Spacing = 36, Alignment = Alignment.Top },
                new SizeFitter { Height = true },
                Looks.Ground(),
                new SceneObject("Title") { title },
                new SceneObject("Message") { message },
                rewards,
                new SceneObject("Buttons")
                {
                    new Column { Spacing = Spacing.Normal, Alignment = Alignment.Top, ControlWidth = false },
                    next,
                    buy,
                    film,
                    exit,
                },
            },
        };
    }

    /// <summary>
    /// Makes a new label on each call, since every amount has its own text and place.
    /// </summary>
    private static Label Count() => new() { Style = Styles.Title };

    /// <summary>
    /// The label sits in its own "Count" object because ShowAmount activates the parent of the
    /// label's owner, which must be this row. Placed directly in the row, the label would lead to
    /// the panel instead and the row would stay hidden.
    /// </summary>
    private static SceneObject Amount(string icon, Label count) => Hidden(new SceneObject("Amount")
    {
        new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
        new SceneObject("Icon") { new LayoutElement { PreferredWidth = 84, PreferredHeight = 84 }, Looks.Icon(icon) },
        new SceneObject("Count") { count },
    });

    /// <summary>
    /// Returns the same object, so that it can be hidden in the middle of an expression.
    /// </summary>
    private static SceneObject Hidden(SceneObject item)
    {
        item.Active = false;
        return item;
    }
}
