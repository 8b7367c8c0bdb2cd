/*
 * Builds the chip that opens the gallery of bonus pictures and shows how many there are. The count
 * is read once, while building, and is 0 when there is no save yet.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.BonusPictures;

/// <summary>Leads from the cards to the bonus pictures, whose place among the tabs the chat has taken.</summary>
internal static class BonusPicturesDoor
{
    public static SceneObject Build()
    {
        var press = new OnClickButtonAnimation();
        // Runs when the press animation ends; UIManager.Instance is looked up only then, so it
        // needn't exist while the chip is built.
        press.OnEndAnimation.Add(() => BonusPictureHandler.CreateAndShow(UIManager.Instance!.createdPageParent));
        return new SceneObject("BonusPictures", Place.Right(160, side: 20))
        {
            Looks.Chip(),
            new Button(),
            press,
            new SceneObject("Icon", Place.Left(60, margin: 20)) { Looks.Icon("UI/tab_pictures") },
            new SceneObject("Count", Place.Stretch(84, 4, 20, 4))
            {
                new Label { Text = (SLS.Data?.BonusPicturesList?.Count ?? 0).ToString(CultureInfo.InvariantCulture), Style = Styles.Number, MinSize = 22, MaxLines = 1 },
            },
        };
    }
}
