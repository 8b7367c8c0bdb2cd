/*
 * Displays a reward as a heart amount and a ticket amount in one row. Build makes an object for
 * each currency, puts a component of this class on it and lets Init fill in the count.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>How much of one currency somebody gets; nothing to be seen when it is none.</summary>
public sealed class Social_UIElement_Reward : Component
{
    private readonly Label _countText = new() { Style = Styles.Heading };

    public void Init(int count)
    {
        // Zero or less hides the icon along with the number, since both belong to the owner.
        Owner.Active = count > 0;
        _countText.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Hearts and tickets beside each other.</summary>
    internal static SceneObject Build(Social_RewardData reward)
    {
        var row = new SceneObject("Reward") { new Row { Spacing = Spacing.Wide, Alignment = Alignment.Center } };
        foreach (var (icon, count) in new[] { ("heart_icon", reward.diamonds), ("ticket_icon", reward.tickets) })
        {
            var amount = new Social_UIElement_Reward();
            row.Add(new SceneObject(icon)
            {
                amount,
                new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
                new SceneObject("Icon") { new LayoutElement { PreferredWidth = 64, PreferredHeight = 64 }, Looks.Icon(icon) },
                new SceneObject("Count") { amount._countText },
            });
            // Has to follow the creation of the object above, because Init switches the Owner that
            // the component gets there.
            amount.Init(count);
        }

        return row;
    }
}
