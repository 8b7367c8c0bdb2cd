/*
 * Builds the counter rows and the pattern for short plates that tell of a change, both from
 * Counter. ResourcePanel.Build later finds its parts by the names res_template, dynamic and value,
 * so these must agree in both classes. The two rows differ in the karma counter, and only one of
 * them is kept.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Story.Screen;

/// <summary>The book's own counters, and the plates that tell of a change.</summary>
internal static class ResourcePanelTemplate
{
    public static SceneObject Build()
    {
        var (plain, withKarma) = (Row("ResourcesPlateType1"), Row("ResourcesPlateType2"));
        withKarma.Add(Counter("dynamic", 100, 44));
        return new SceneObject("ResourcePanel", Place.Top(44, margin: 10, side: 14))
        {
            new ResourcePanel { Plain = plain, WithKarma = withKarma },
            plain,
            withKarma,
        };
    }

    public static (SceneObject Parent, SceneObject Pattern) Changes()
    {
        var pattern = Counter("IncreaseResources", 125, 56);
        pattern.Add(new Notice { IsForOnce = true });
        pattern.Add(new FadeGroup());
        pattern.Child("value").Name = "Value";
        // Notice starts with no time left, so an active pattern would be destroyed at its first
        // update. A copy wakes when Show is called on its Notice.
        pattern.Active = false;
        // Starts 64 below the top, 10 beneath the counters, which end at 10 + 44 = 54.
        return (new SceneObject("IncreaseResourcesParent", Place.At(0, 1, 125, 240, 14, -64)) { new Column { Spacing = 6, ControlHeight = false }, pattern }, pattern);
    }

    private static SceneObject Row(string name) => new(name, Place.Stretch())
    {
        new Row { Spacing = 8, ControlWidth = false, ControlHeight = false, Alignment = Alignment.Left },
        Counter("res_template", 100, 44),
    };

    /// <summary>The sign stands on the left; the number's middle lies at 64 % of the width.</summary>
    private static SceneObject Counter(string name, float width, float height) => new(name, Place.Sized(width, height))
    {
        new Picture { KeepAspect = true },
        new SceneObject("value", Place.Center(width * 0.5f, height * 0.7f, width * 0.14f))
        {
            new Label { Font = Styles.UiFont, Size = height * 0.45f, MinSize = 10, Bold = true, MaxLines = 1, Color = Palette.Cream },
        },
    };
}
