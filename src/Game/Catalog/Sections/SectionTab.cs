/*
 * Builds one tab out of a plate, an icon, a name, an underline and a news dot, and hands a tap on
 * it to the callback it was given. The parts that change later are fields, so that IsChosen and
 * HasNews can restyle them without building the tab again. Build sets neither the plate's colour
 * nor the underline's state, so the tab has its chosen or unchosen look only once IsChosen has
 * been assigned.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Sections;

/// <summary>A tab above the catalog. One for "Books" shows the picture "icon_tab_books" and says "CatalogTabBooks".</summary>
internal sealed class SectionTab(CatalogSection section, Action onTap) : Component
{
    private readonly Picture _plate = new() { Corner = 28 };
    private readonly Picture _line = new() { Color = Palette.Amber, Corner = 3 };
    private readonly Label _name = new() { Text = Localiz.G($"CatalogTab{section}"), Style = Styles.Small with { Size = 32, Bold = true, Alignment = Alignment.Left }, MinSize = 20, MaxLines = 2 };
    private readonly SceneObject _news = new("Badge", Place.At(1, 1, 34, 34, -4, 4)) { Looks.Icon("UI/notice_dot") };

    public bool IsChosen
    {
        set
        {
            _plate.Color = value ? Palette.PlumLight : Palette.Plum.WithAlpha(0.7f);
            _name.Color = value ? Palette.Amber : Palette.Sand;
            _line.Enabled = value;
        }
    }

    /// <summary>There is something that the player hasn't seen.</summary>
    public bool HasNews { set => _news.Active = value; }

    public SceneObject Build()
    {
        var button = new Button();
        button.Clicked.Add(onTap);
        // The dot starts hidden, so HasNews has to be set after Build: a value given earlier is
        // lost here.
        _news.Active = false;
        return new SceneObject($"Tab_{section}")
        {
            this,
            _plate,
            button,
            new SceneObject("Line", Place.Bottom(6, margin: 0, side: 40)) { _line },
            new SceneObject("Content", Place.Stretch(14, 8, 10, 8))
            {
                new Row { Spacing = 10, Alignment = Alignment.Center },
                new SceneObject("Icon") { new LayoutElement { MinWidth = 60, PreferredWidth = 60, PreferredHeight = 60 }, Looks.Icon($"UI/MenuIcons/icon_tab_{section.ToString().ToLowerInvariant()}") },
                new SceneObject("Label") { new LayoutElement { MinWidth = 0 }, _name },
            },
            _news,
        };
    }
}
