using System.Collections;
using System.Numerics;

namespace Velmora.Game.Catalog.Preview;

/// <summary>Lets new players pick their first story. A tap on a cover opens the book at once.</summary>
public sealed class FirstStoryHandler : BaseUnit, IBackTarget
{
    /// <summary>Longer than a cover needs to enter; one that can't must not keep the others back.</summary>
    private const float LongestEntrance = 1;

    public required OnClickButtonAnimation homeButton { get; init; }
    public required SceneObject parentCovers { get; init; }

    public static FirstStoryHandler? CreateFirstStoryUnit() =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.FirstStory, PrefabFactory.parentPopUp) as FirstStoryHandler;

    /// <summary>Lets the covers enter, one after the other. To be called once the picker has been shown.</summary>
    /// <param name="data">Not used.</param>
    public override Page SetValues(object? data)
    {
        homeButton.OnEndAnimation.Add(Hide);
        StartRoutine(ShowCovers());
        return this;
    }

    void IBackTarget.GoBack() => Hide();

    private IEnumerator ShowCovers()
    {
        var direction = DirectionEnum.RIGHT;
        foreach (var book in StartBooksData.ForPlayer())
        {
            var (box, unit) = CoverBookHandler.CreateCoverBookUnitInsideBox(parentCovers);
            if (unit is not CoverBookHandler cover) continue;
            cover.isStartBook = true;
            cover.SetValues(book);
            // A tap dips the cell, as the cover has a size of its own.
            cover.Owner.Need<OnClickButtonAnimation>().animatingTransform = box.Owner;
            cover.Rect.Scale = new Vector3(parentCovers.Need<Grid>().Cell.X / cover.Rect.Width);
            cover.EntryDirection = direction;
            direction = direction == DirectionEnum.RIGHT ? DirectionEnum.LEFT : DirectionEnum.RIGHT;

            var wasCoverShown = false;
            cover.PostShowAction.Add(_ => wasCoverShown = true);
            cover.Show();
            for (var waited = 0f; !wasCoverShown && waited < LongestEntrance; waited += Clock.Delta) yield return null;
        }

        OfferController.RefreshBanner(OfferJournalManager.GetActiveOffer());
    }
}
