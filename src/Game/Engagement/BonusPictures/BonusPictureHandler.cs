using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Velmora.Game.Engagement.BonusPictures;

/// <summary>The pictures that the reader has got for chapters. They are fetched one after the other, a page of them at a time.</summary>
public sealed class BonusPictureHandler : BaseUnit
{
    private const int _pageSize = 12;

    /// <summary>Position, counted from the end, at which the next page is loaded.</summary>
    private const float _loadThreshold = 0.2f;

    private int _currentPage;
    private bool _isLoading;
    private Routine? _loading;

    public required ScrollView _scroll { get; init; }

    /// <summary>Holds the pictures.</summary>
    public required SceneObject _grid { get; init; }

    /// <summary>Turns while a page loads.</summary>
    public required SceneObject _loadingIndicator { get; init; }

    /// <summary>Stands there instead of pictures.</summary>
    public required SceneObject _nothingYet { get; init; }

    private static List<int> Earned => SLS.Data.BonusPicturesList;

    public static void CreateAndShow(SceneObject parent) => PrefabFactory.CreateBaseUnit(UIUnitsNames.BonusPicturesPage, parent)?.SetValues(null).Show();

    public override Page SetValues(object? data)
    {
        _scroll.Moved.Add(OnScrollValueChanged);
        Owner.Add(new Listener(SaveLoadSystem.OnLoadData, ShowAll));
        ShowAll();
        return this;
    }

    protected override void OnDestroyed()
    {
        ServerFileDownloader.ClearMemoryCache();
        base.OnDestroyed();
    }

    private void ShowAll()
    {
        StopRoutine(_loading);
        _grid.DestroyChildren();
        _nothingYet.Active = Earned.Count == 0;
        _loading = StartRoutine(LoadPage(_currentPage = 0));
    }

    private void OnScrollValueChanged(Vector2 position)
    {
        if (!_isLoading && position.Y < _loadThreshold && (_currentPage + 1) * _pageSize < Earned.Count) _loading = StartRoutine(LoadPage(++_currentPage));
    }

    private IEnumerator LoadPage(int page)
    {
        _isLoading = _loadingIndicator.Active = true;
        foreach (var number in Earned.Skip(page * _pageSize).Take(_pageSize).ToArray())
        {
            var tile = PrefabFactory.CreatePrefab<BonusPicture>(_grid);
            yield return tile.Load(number.ToString(CultureInfo.InvariantCulture));
        }

        _isLoading = _loadingIndicator.Active = false;
        // The player may have gone on to the end meanwhile.
        OnScrollValueChanged(_scroll.Position);
    }
}
