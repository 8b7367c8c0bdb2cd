/*
 * Shows the owned cards as tiles in a scrolled grid, split into a visible and a hidden tab.
 * SetValues wires the controls once and then refreshes: the tiles are dropped, the current tab's
 * keys are read into keyList, and a routine adds tiles page by page, started again by OnScroll
 * near the end. Tiles are made in the order of keyList, so the count of _cards is also the index
 * of the next key. The selection holds keys rather than tiles and can therefore cover cards that
 * have no tile yet.
 */
using System.Collections;
using System.Numerics;

namespace Velmora.Game.Engagement.Cards;

/// <summary>The player's cards, with a tab for those that are hidden. Several at once can be hidden or brought back.</summary>
public sealed class CollectionCardPage : BaseUnit
{
    /// <summary>Cards that are added at a time.</summary>
    private const int PageSize = 12;

    /// <summary>Position, counted from the end, at which the next ones are added.</summary>
    private const float NearTheEnd = 0.1f;

    private readonly HashSet<string> _selected = [];
    private readonly List<(CardUnit Tile, SelectionMark Mark)> _cards = [];
    private List<string> keyList = [];
    private Routine? _loadRoutine;
    private bool _isSetUp;
    private bool _hidden;
    private bool _selecting;

    public required CardGalleryControls _controls { get; init; }
    public required ScrollView _scroll { get; init; }

    /// <summary>Holds the cards.</summary>
    public required SceneObject _grid { get; init; }

    /// <summary>
    /// False before the first load as well as after a finished one.
    /// </summary>
    private bool _loading => _loadRoutine is { IsDone: false };

    public static CollectionCardPage? CreateCollectionCardPage(SceneObject parent) =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.CollectionCardPage, parent) as CollectionCardPage;

    /// <summary>Those that the player looks at, or those that were put away.</summary>
    public static List<string> Cards(bool hidden) => CardGalleryPreferences.Cards(Owned(), SLS.Data?.CardGalleryVisibility, hidden);

    public override Page SetValues(object? data)
    {
        // Wiring again on a later call would double the handlers, and two ToggleSelection calls
        // for one tap would cancel each other.
        if (!_isSetUp) Initialize();
        RefreshGallery();
        return this;
    }

    /// <summary>
    /// Entries whose value is false are left out, and without a save the result is empty.
    /// </summary>
    private static IEnumerable<string> Owned() => SLS.Data?.cardsCollection?.cardsState?.Where(card => card.Value).Select(card => card.Key) ?? [];

    private void Initialize()
    {
        _isSetUp = true;
        _controls._gallery.Button.Clicked.Add(() => ChangeTab(hidden: false));
        _controls._hidden.Button.Clicked.Add(() => ChangeTab(hidden: true));
        _controls._edit.Button.Clicked.Add(ToggleSelection);
        _controls._done.Button.Clicked.Add(ToggleSelection);
        _controls._all.Button.Clicked.Add(SelectAll);
        _controls._apply.Button.Clicked.Add(ApplySelection);
        _scroll.Moved.Add(OnScroll);
        Owner.Add(new Listener(SaveLoadSystem.OnLoadData, RefreshGallery));
    }

    private void RefreshGallery()
    {
        // Must come before the lists change. A routine still filling up to an end of 12 would read
        // past a new keyList of 3 keys.
        StopRoutine(_loadRoutine);
        _selected.Clear();
        foreach (var (tile, _) in _cards)
        {
            var box = tile.Owner.Parent!;
            box.Active = false;
            box.Destroy();
        }

        _cards.Clear();
        keyList = Cards(_hidden);
        // Y is 1 at the top and falls towards 0 at the end, so this also keeps the new list from
        // counting as near its end.
        _scroll.Position = Vector2.One;
        RefreshControls();
        _loadRoutine = StartRoutine(LoadNextPage());
    }

    private void RefreshControls()
    {
        // Both counts are read afresh from the save, because keyList knows only the open tab.
        _controls.Refresh(_hidden, _selecting, Cards(hidden: false).Count, Cards(hidden: true).Count, _selected.Count);
        foreach (var (tile, mark) in _cards) mark.SetMark(_selecting, _selected.Contains(tile.key));
    }

    /// <summary>Adds a card each frame, so that none of them takes long, and goes on while the player is near the end.</summary>
    private IEnumerator LoadNextPage()
    {
        do
        {
            yield return null;
            // With 30 keys the successive ends are 12, 24 and 30.
            var end = Math.Min(_cards.Count + PageSize, keyList.Count);
            while (_cards.Count < end)
            {
                AddCard(keyList[_cards.Count]);
                yield return null;
            }
        }
        while (_cards.Count < keyList.Count && _scroll.Position.Y < NearTheEnd);
    }

    private void AddCard(string key)
    {
        var tile = CardUnit.CreateCardUnit(_grid)!;
        tile.SetValues(key);
        tile.BindGalleryClick(() => ClickCard(tile));
        var mark = SelectionMark.AddTo(tile.Owner);
        mark.SetMark(_selecting, selected: false);
        _cards.Add((tile, mark));
        tile.Show();
    }

    /// <summary>
    /// The check on _loading keeps two routines from filling the same grid at once.
    /// </summary>
    private void OnScroll(Vector2 position)
    {
        if (!_loading && position.Y < NearTheEnd && _cards.Count < keyList.Count) _loadRoutine = StartRoutine(LoadNextPage());
    }

    private void ChangeTab(bool hidden)
    {
        // A tap on the tab that is open already leaves the selection and the scroll position as
        // they are.
        if (_hidden == hidden) return;
        _hidden = hidden;
        _selecting = false;
        RefreshGallery();
    }

    private void ToggleSelection()
    {
        _selecting = !_selecting;
        _selected.Clear();
        foreach (var (tile, _) in _cards) tile.CancelOpen();
        RefreshControls();
    }

    private void SelectAll()
    {
        // Comparing counts is enough, as the selection is drawn from keyList and a set holds no
        // duplicates. A second tap thus clears what the first one selected.
        if (_selected.Count == keyList.Count) _selected.Clear();
        else _selected.UnionWith(keyList);
        RefreshControls();
    }

    private void ClickCard(CardUnit tile)
    {
        if (!_selecting)
        {
            tile.ShowCard();
            return;
        }

        // Remove returns false for a key that wasn't selected, so one tap adds it and the next
        // takes it out.
        if (!_selected.Remove(tile.key)) _selected.Add(tile.key);
        RefreshControls();
    }

    /// <summary>Hides the selected cards, or brings them back.</summary>
    private void ApplySelection()
    {
        if (!_selecting || _selected.Count == 0) return;
        var now = new DateTimeOffset(Clock.UtcNow).ToUnixTimeMilliseconds();
        // The negated tab gives the new state: true hides cards from the visible tab, false brings
        // them back from the hidden one.
        var changed = CardGalleryPreferences.SetHidden(Owned(), SLS.Data.CardGalleryVisibility, _selected, !_hidden, now);
        // When saving fails, the selection and the mode stay, so that the player can apply them
        // again.
        if (!SLS.Instance!.TrySaveCardGallery(changed))
        {
            _controls.ShowSaveError();
            return;
        }

        TriggerMediator.RefreshBadges();
        _selecting = false;
        RefreshGallery();
    }
}
