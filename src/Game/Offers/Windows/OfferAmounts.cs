/*
 * Shows how many hearts, tickets and puzzle coins an offer gives, each as an icon with a number.
 * Build makes the row and the component that holds its three labels; the caller places the row and
 * later passes the reward to Show, which hides the amounts that aren't given.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Windows;

/// <summary>The hearts, tickets and puzzle coins of an offer side by side. What it doesn't give takes no room.</summary>
public sealed class OfferAmounts : Component
{
    /// <summary>
    /// The icon's side as a multiple of the label's size: 48 gives 67.2.
    /// </summary>
    private const float IconShare = 1.4f;

    public required Label heartsAmountText { get; init; }
    public required Label ticketsAmountText { get; init; }
    public required Label puzzleCoinsAmountText { get; init; }

    public static (SceneObject Row, OfferAmounts Amounts) Build(Place place, TextStyle style, float spacing)
    {
        var (hearts, tickets, coins) = (new Label { Style = style }, new Label { Style = style }, new Label { Style = style });
        var amounts = new OfferAmounts { heartsAmountText = hearts, ticketsAmountText = tickets, puzzleCoinsAmountText = coins };
        // The component sits inside the row and is also returned by itself, so that the caller
        // needn't search for it.
        return (new SceneObject("Amounts", place)
        {
            amounts,
            new Row { Spacing = spacing, Alignment = Alignment.Center },
            Amount("Hearts", "heart_icon", hearts),
            Amount("Tickets", "ticket_icon", tickets),
            Amount("Coins", "puzzleCoin", coins),
        }, amounts);
    }

    public void Show(Reward given)
    {
        Show(heartsAmountText, given.Hearts);
        Show(ticketsAmountText, given.Tickets);
        Show(puzzleCoinsAmountText, given.PuzzleCoins);
    }

    private static void Show(Label label, int amount)
    {
        label.Text = amount.ToString(CultureInfo.InvariantCulture);
        // The label's owner is the "Amount" object, and its parent the cell that Amount builds, so
        // the icon disappears with the number. Another level between them would leave the icon
        // standing. Zero and less are hidden.
        label.Owner.Parent!.Active = amount > 0;
    }

    private static SceneObject Amount(string name, string icon, Label amount) => new(name)
    {
        new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
        new SceneObject("Icon") { new LayoutElement { PreferredWidth = amount.Size * IconShare, PreferredHeight = amount.Size * IconShare }, Looks.Icon(icon) },
        new SceneObject("Amount") { amount },
    };
}
