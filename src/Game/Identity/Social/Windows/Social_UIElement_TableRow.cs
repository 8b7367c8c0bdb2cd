/*
 * Shows one invited player as a row with picture, name and two marks. Social_ProfileUI_Table calls
 * Build once for a new row, then Init at each update, so a row may come to stand for another
 * player.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>One of the players whom this one has invited, with a mark for the first story read and one for the first purchase.</summary>
public sealed class Social_UIElement_TableRow : Component
{
    private readonly Label _nameText = new() { Tags = false, Style = Styles.Body with { Alignment = Alignment.Left }, MinSize = 24, MaxLines = 1 };
    private readonly SceneObject _storieCheck = Mark("UI/bookmark_filled");
    private readonly SceneObject _payCheck = Mark("UI/store");
    /// <summary>
    /// Null until Build assigns it, so Init can't come first.
    /// </summary>
    private Picture _image = null!;

    public void Init(Social_ReferralsData referral)
    {
        ImageDownloader.Load(_image, referral.photo);
        // Both names are needed: "Anna" without a last name is shown by the general player name
        // with the id.
        var isNamed = referral is { first_name.Length: > 0, last_name.Length: > 0 };
        _nameText.Text = isNamed ? $"{referral.first_name} {referral.last_name}" : Social_RewardUI.PlayerName(referral.id);
        (_storieCheck.Active, _payCheck.Active) = (referral.storyPassed, referral.firstPurchaseMade);
    }

    internal SceneObject Build() => new("Row")
    {
        this,
        new Picture { Color = Palette.PlumLight, Corner = 20 },
        new Row { Spacing = Spacing.Normal, Padding = new Padding(20, 12), Alignment = Alignment.Left },
        SocialParts.Face(80, out _image),
        new SceneObject("Name") { new LayoutElement { FlexibleWidth = 1 }, _nameText },
        _storieCheck,
        _payCheck,
    };

    private static SceneObject Mark(string icon) => new("Mark") { new LayoutElement { PreferredWidth = 52, PreferredHeight = 52 }, Looks.Icon(icon) };
}
