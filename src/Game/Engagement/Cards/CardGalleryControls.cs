/*
 * Builds the gallery's two tabs, the two action rows below them and an error line, and sets their
 * texts and states. Build must run before Refresh, as it creates the rows that Refresh switches.
 * Refresh derives everything from its arguments and keeps no count or mode, so it has to be called
 * again after each change of tab, mode, marks or cards. The buttons are exposed without click
 * handlers of their own.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Cards;

/// <summary>The head of the card gallery: its two tabs, and the buttons that hide cards and bring them back.</summary>
public sealed class CardGalleryControls : Component
{
    /// <summary>
    /// Tabs hang from the top and actions from the bottom, so at this height two rows of 104 leave
    /// a gap of 12.
    /// </summary>
    public const float Height = 220;
    private const float RowHeight = 104;

    public GalleryButton _gallery { get; } = new();
    public GalleryButton _hidden { get; } = new();
    public GalleryButton _edit { get; } = new();
    public GalleryButton _all { get; } = new();
    public GalleryButton _apply { get; } = new();
    public GalleryButton _done { get; } = new();

    private readonly Label _hint = new() { Style = Styles.Small with { Size = 30, Alignment = Alignment.Left }, MinSize = 20, MaxLines = 2 };
    private readonly Label _error = new() { Style = Styles.Small with { Size = 26, Color = Palette.Rose }, MinSize = 18, MaxLines = 1 };
    private SceneObject _normalRow = null!;
    private SceneObject _selectionRow = null!;

    /// <summary>Says why there are no cards to be seen.</summary>
    public required Label _empty { get; init; }

    public static SceneObject Build(CardGalleryControls controls, Place place)
    {
        controls._normalRow = new SceneObject("NormalActions", Place.Bottom(RowHeight))
        {
            new SceneObject("Hint", Place.Stretch(8, 2, 8, 2) with { AnchorMax = new(0.65f, 1) }) { controls._hint },
            GalleryButton.Build("Select", controls._edit, 0.68f, 1),
        };
        // Takes the same strip at the bottom as the normal row, so the two must not be active
        // together; Refresh turns on one and turns off the other.
        controls._selectionRow = new SceneObject("SelectionActions", Place.Bottom(RowHeight))
        {
            GalleryButton.Build("SelectAll", controls._all, 0, 0.32f),
            GalleryButton.Build("Apply", controls._apply, 0.34f, 0.71f),
            GalleryButton.Build("Done", controls._done, 0.73f, 1),
        };
        return new SceneObject("GalleryControls", place)
        {
            controls,
            new SceneObject("Tabs", Place.Top(RowHeight))
            {
                GalleryButton.Build("Visible", controls._gallery, 0, 0.49f),
                GalleryButton.Build("Hidden", controls._hidden, 0.51f, 1),
            },
            controls._normalRow,
            controls._selectionRow,
            new SceneObject("SaveError", Place.Bottom(45, margin: -45)) { controls._error },
        };
    }

    /// <param name="hidden">The tab of the hidden cards is open.</param>
    /// <param name="selected">How many cards are marked.</param>
    public void Refresh(bool hidden, bool selecting, int visibleCount, int hiddenCount, int selected)
    {
        // The cards of the open tab alone decide whether there is anything to select or an empty
        // notice to show.
        var count = hidden ? hiddenCount : visibleCount;
        // Before the first card there is nothing to sort.
        Owner.Active = visibleCount + hiddenCount > 0;
        _error.Text = "";
        _gallery.Display($"{Localiz.G("CardsGallery")}  {visibleCount}", isLit: !hidden);
        _hidden.Display($"{Localiz.G("CardsHidden")}  {hiddenCount}", isLit: hidden);
        _normalRow.Active = !selecting;
        _selectionRow.Active = selecting;
        _edit.Display(Localiz.G("CardsSelect"), isLit: false, isEnabled: count > 0);
        _done.Display(Localiz.G("CardsDone"), isLit: false);
        _hint.Text = Localiz.G(hidden ? "CardsHintHidden" : "CardsHintGallery");
        // With 5 cards, 5 marks offer to deselect and 4 offer to select all. The check for zero
        // matters because 0 marks of 0 cards would also count as all.
        _all.Display(Localiz.G(count > 0 && selected == count ? "CardsDeselectAll" : "CardsSelectAll"), isLit: false, isEnabled: count > 0);
        _apply.Display($"{Localiz.G(hidden ? "CardsRestore" : "CardsHide")} ({selected})", isLit: true, isEnabled: selected > 0);
        // The label's parent is switched, so whatever else it holds comes and goes with the text.
        _empty.Owner.Parent!.Active = count == 0;
        // In the gallery tab, 0 visible and 3 hidden cards say that all are hidden; 0 and 0 say
        // that there are none yet.
        _empty.Text = Localiz.G(hidden ? "CardsNoneHidden" : hiddenCount > 0 ? "CardsAllHidden" : "CardsNoneYet");
    }

    /// <summary>Shown until the next <see cref="Refresh"/>.</summary>
    public void ShowSaveError() => _error.Text = Localiz.G("CardsSaveError");
}
