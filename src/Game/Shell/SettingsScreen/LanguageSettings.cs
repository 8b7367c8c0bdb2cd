using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.SettingsScreen;

/// <summary>The row of the settings where the player chooses the language of the interface for the next start.</summary>
public sealed class LanguageSettings : Component
{
    private const int PER_ROW = 4;
    private const float ROW_H = 74;
    private const float Gap = 10;

    private static readonly (Language Language, string Title)[] Langs =
    [
        (Language.Russian, "Русский"),
        (Language.English, "English"),
        (Language.Deutsch, "Deutsch"),
        (Language.French, "Français"),
        (Language.Spanish, "Español"),
        (Language.Italian, "Italiano"),
        (Language.Polish, "Polski"),
        (Language.Portuguese, "Português"),
        (Language.Turkish, "Türkçe"),
        (Language.Indonesian, "Indonesia"),
        (Language.Ukrainian, "Українська"),
        (Language.Japanese, "日本語"),
    ];

    private readonly Label _header;
    private readonly SceneObject _grid = new("Grid") { new Column { Spacing = Gap, ExpandWidth = true } };
    private readonly Label _hint = new() { Style = Styles.Small, Color = Palette.Amber };

    private readonly List<(Language Language, Picture Image, Label Title)> _chips = [];
    private readonly SceneObject _row;

    private LanguageSettings()
    {
        var open = new Button();
        open.Clicked.Add(Toggle);
        _row = SettingsRow.Build("Header", "UI/globe", HeaderText(), open);
        _header = _row.GetBelow<Label>()!;
    }

    /// <summary>The language of the next start: the player's choice, else the one in use.</summary>
    public static Language Current() => LocalizController.ChosenLanguage ?? LocalizController.CurrentLanguage;

    public static string HeaderText() => $"{Localiz.GF("Settings_Language", "Язык · Language")}:  {Langs.First(item => item.Language == Current()).Title}  ▾";

    /// <summary>Adds the row to the settings; a row that can't be built doesn't keep the others from working.</summary>
    /// <param name="siblingIndex">Its place among the rows; at the end when there is no such place.</param>
    public static void Attach(SceneObject contentPanel, int siblingIndex) => Guard.Run("[LanguageSettings] не построился", () =>
    {
        var row = new LanguageSettings().Build();
        contentPanel.Add(row);
        if (siblingIndex >= 0 && siblingIndex < contentPanel.Children.Count) row.SiblingIndex = siblingIndex;
    });

    /// <summary>Unfolds the languages, or folds them up.</summary>
    public void Toggle()
    {
        _grid.Active = !_grid.Active;
        ShowHeader();
    }

    public void OnPick(Language language)
    {
        var changed = LocalizController.SetLanguage(language);
        Repaint(language);
        ShowHeader();
        _hint.Owner.Active = changed;
        if (!changed) return;
        // Whoever has come here from a language that they can't read has to understand it, too.
        const string restart = "Settings_Language_Restart";
        _hint.Text = $"{Localiz.G(restart)}\n{LocalizController.TextIn(language, restart)}";
        VezHubRewards.SetHubLanguage(language);
        ZIRerarerir.TrackEvent("ui_language_changed", "settings", ("language", language.ToString()));
    }

    private SceneObject Build()
    {
        foreach (var languages in Langs.Chunk(PER_ROW))
        {
            var row = new SceneObject("Row") { new Row { Spacing = Gap, ExpandWidth = true, ExpandHeight = true }, new LayoutElement { PreferredHeight = ROW_H } };
            foreach (var (language, title) in languages) row.Add(Chip(language, title));
            _grid.Add(row);
        }

        _grid.Add(new SceneObject("Hint") { _hint });
        _hint.Owner.Active = _grid.Active = false;
        Repaint(Current());
        return new SceneObject("LanguagePanel") { this, new Column { Spacing = Gap, ExpandWidth = true }, _row, _grid };
    }

    private SceneObject Chip(Language language, string title)
    {
        var image = new Picture { Corner = 20 };
        var text = new Label { Text = title, Style = Styles.Body with { Size = 34, Bold = true }, MinSize = 14, MaxLines = 1 };
        var pick = new Button();
        pick.Clicked.Add(() => OnPick(language));
        _chips.Add((language, image, text));
        return new SceneObject($"Chip_{language}") { image, pick, new SceneObject("Txt", Place.Stretch(6, 4, 6, 4)) { text } };
    }

    private void ShowHeader() => _header.Text = _grid.Active ? HeaderText().Replace('▾', '▴') : HeaderText();

    private void Repaint(Language selected)
    {
        foreach (var (language, image, title) in _chips)
            (image.Color, title.Color) = language == selected ? (Palette.Amber, Palette.Ink) : (Palette.PlumLight, Palette.Cream);
    }
}
