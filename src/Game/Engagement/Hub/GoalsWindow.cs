/*
 * Builds the goals list anew from the player's document each time it is shown; an open list does
 * not follow later changes. Show sorts the goals and makes a Row for each, with a Bar for the
 * progress and, on the right, a button, a check mark or the reward. A press on the button closes
 * the list and passes the goal to GoalsHub.Deliver, which records it and raises the event that
 * leads to the credit. The one open window is held in a static field that Show and Close share.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Hub;

/// <summary>The list of goals: how far the player is, what each brings, and what can be taken now.</summary>
internal static class GoalsWindow
{
    private const float IconSize = 92;
    private const float RowHeight = 168;

    /// <summary>
    /// Null while no list is open. Show closes the old window before it sets a new one, so there is
    /// one at most.
    /// </summary>
    private static SceneObject? _window;

    /// <summary>
    /// Shared by the button, the check mark and the plain amount, which take the same spot in a
    /// row.
    /// </summary>
    private static Place RewardPlace => Place.At(1, 0.5f, 220, 92, -24, 0);

    public static void Show(GoalsHub hub)
    {
        Close();
        var beside = new Button();
        beside.Clicked.Add(Close);
        var content = new SceneObject("Content", Place.Top(0))
        {
            new Column { Spacing = 16, Padding = new Padding(6), ExpandWidth = true },
            new SizeFitter { Height = true },
        };
        // What can be taken comes first, what is done last.
        foreach (var goal in Goal.All.OrderBy(goal => GoalsHub.IsTaken(goal) ? 2 : GoalsHub.IsWaiting(goal) ? 0 : 1)) content.Add(Row(hub, goal));

        _window = new SceneObject("GoalsCanvas", Place.Stretch())
        {
            Looks.Shade(beside),
            new SceneObject("Sheet", Place.Center(Spacing.Sheet, 1500))
            {
                Looks.Panel(),
                new SceneObject("Title", Place.Top(72, margin: 40, side: 120)) { new Label { Text = Localiz.G("GoalsTitle"), Style = Styles.Title, MinSize = 30, MaxLines = 1 } },
                new SceneObject("Scroll", Place.Stretch(36, 40, 36, 140))
                {
                    new Picture { Color = Color.Clear, TakesInput = true },
                    new ClipArea(),
                    new ScrollView { Content = content, Elastic = false },
                    content,
                },
                CloseButton.Build(Close),
            },
        };
        Overlays.Open(_window);
    }

    /// <summary>
    /// Also runs when nothing is open, since Show begins with it.
    /// </summary>
    private static void Close()
    {
        Overlays.Close(_window);
        _window = null;
    }

    private static SceneObject Row(GoalsHub hub, Goal goal)
    {
        // The two are never both true, because IsWaiting requires that the goal is not taken. Both
        // false means that the goal is still to be reached.
        var (isTaken, isWaiting) = (GoalsHub.IsTaken(goal), GoalsHub.IsWaiting(goal));
        var row = new SceneObject(goal.Name)
        {
            new LayoutElement { PreferredHeight = RowHeight },
            new Picture { Color = isWaiting ? Palette.Line : Palette.PlumLight, Corner = 28 },
            new FadeGroup { Opacity = isTaken ? 0.55f : 1 },
            new SceneObject("Icon", Place.At(0, 0.5f, IconSize, IconSize, 28, 0)) { Looks.Icon(goal.Icon) },
            new SceneObject("Name", Place.Stretch(148, 74, 262, 16))
            {
                new Label { Text = Localiz.G($"Goal_{goal.Name}"), Style = Styles.Body with { Size = 34, Bold = true, Alignment = Alignment.Left }, MinSize = 22, MaxLines = 2 },
            },
            new SceneObject("Way", Place.Stretch(148, 28, 350, 112)) { Bar(goal, isTaken) },
        };
        row.Add(isWaiting ? TakeButton(hub, goal) : isTaken ? new SceneObject("Done", RewardPlace) { Looks.Icon("UI/check") } : new SceneObject("Reward", RewardPlace) { Amount(goal, Styles.Number, Alignment.Left) });
        return row;
    }

    private static SceneObject Bar(Goal goal, bool isTaken)
    {
        // A taken goal shows as full whatever the document counts now. Otherwise progress is
        // capped at the target: 7 finished lamps of 5 show as 5/5, not 7/5.
        var done = isTaken ? goal.Target : Math.Min(goal.Progress(SLS.Data), goal.Target);
        var fill = Looks.BarFill();
        // Without the cast, 2 of 5 would be an integer division and give 0 instead of 0.4. The
        // target must not be 0.
        fill.Fill = (float)done / goal.Target;
        return new SceneObject("Bar", Place.Stretch())
        {
            Looks.BarTrack(),
            new SceneObject("Fill", Place.Stretch(Looks.BarMargin)) { fill },
            new SceneObject("Count", Place.At(1, 0.5f, 90, 40, 96, 0)) { new Label { Text = $"{done}/{goal.Target}", Style = Styles.Small with { Size = 24, Bold = true, Alignment = Alignment.Left } } },
        };
    }

    private static SceneObject TakeButton(GoalsHub hub, Goal goal)
    {
        var button = new Button();
        button.Clicked.Add(() =>
        {
            // Close comes first because Deliver leads straight to the reward window, which would
            // otherwise open while this list is still up. It also takes the button away: Deliver
            // itself does not check whether the goal was taken before.
            Close();
            hub.Deliver(goal);
        });
        return new SceneObject("Take", RewardPlace)
        {
            Looks.MainButton(),
            button,
            Amount(goal, Styles.Button, Alignment.Center),
        };
    }

    /// <param name="alignment">In the list all icons stand below each other.</param>
    private static SceneObject Amount(Goal goal, TextStyle style, Alignment alignment) => new("Amount", Place.Stretch(alignment == Alignment.Left ? 40 : 10, 10, 10, 6))
    {
        new Row { Spacing = 10, Alignment = alignment },
        new SceneObject("Currency") { new LayoutElement { PreferredWidth = 48, PreferredHeight = 48 }, Looks.Icon(CurrencyIcon(VezHubRewards.MapCurrency(goal.Currency))) },
        new SceneObject("Number") { new Label { Text = $"+{goal.Amount}", Style = style } },
    };

    /// <summary>
    /// Hearts and an unknown currency, which MapCurrency gives as null, both get the heart. The
    /// reward window uses these icons too.
    /// </summary>
    internal static string CurrencyIcon(EShopSection? currency) => currency switch
    {
        EShopSection.Tickets => "tickets.0",
        EShopSection.PuzzleCoins => "puzzleCoin",
        _ => "heart_icon",
    };
}
