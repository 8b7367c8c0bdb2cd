/*
 * Shows one card of the collection and opens it large on request. SetValues takes the key, enables
 * the button for owned cards alone and shows the stored preview, or a placeholder while the
 * preview is missing. If pictures are still loading then, TurnOver waits and runs SetValues again.
 * ShowCard starts Open, which fetches the large picture if need be and then shows the card's
 * pop-up or a connection notice.
 */
using System.Collections;

namespace Velmora.Game.Engagement.Cards;

/// <summary>A card in the collection, in its small picture.</summary>
public sealed class CardUnit : BaseUnit
{
    /// <summary>
    /// Owned by this unit, which disposes its texture in OnDestroyed; the placeholder is never
    /// stored here, so it isn't disposed with the card.
    /// </summary>
    private Sprite? _ownedPreview;
    private Routine? _openRoutine;

    public string key { get; private set; } = "";

    public required Picture image { get; init; }

    /// <summary>Turns while the large picture is on its way.</summary>
    public required SceneObject waiting { get; init; }

    public static CardUnit? CreateCardUnit(SceneObject parent) => PrefabFactory.CreateUnitInsideBox(UIUnitsNames.CardUnit, parent).unit as CardUnit;

    /// <param name="data">The card's key.</param>
    public override Page SetValues(object? data)
    {
        key = data as string ?? "";
        var isOwned = CardsController.GetStateCard(key);
        Owner.Need<Button>().Interactable = isOwned;
        if (!isOwned) return this;

        _ownedPreview = GetSprite();
        if (_ownedPreview is null)
        {
            Log.Warning($"[CardUnit] Card preview not cached: {key}");
            if (CardsController.IsLoadingCard) StartRoutine(TurnOver());
        }

        image.Sprite = _ownedPreview ?? Getter.GetSpriteByPath("UI/placeholder_card");
        if (image.Sprite is { } picture) image.Owner.Need<AspectFitter>().Ratio = picture.Size.X / picture.Size.Y;
        return this;
    }

    public Sprite? GetSprite() => CardsController.LoadTexture(CardsController.GetLocalPreviewPath(key));

    public void BindGalleryClick(Action click) => Owner.Need<Button>().Clicked.Add(click);

    /// <summary>Shows the card large, as soon as its picture is there.</summary>
    public void ShowCard()
    {
        // A tap while an earlier opening is still running is ignored, so one card doesn't open two
        // pop-ups at once.
        if (key.Length > 0 && CardsController.GetStateCard(key) && _openRoutine is not { IsDone: false }) _openRoutine = StartRoutine(Open());
    }

    public void CancelOpen() => StopRoutine(_openRoutine);

    protected override void OnDestroyed()
    {
        _ownedPreview?.Texture.Dispose();
        base.OnDestroyed();
    }

    /// <summary>The picture may be on its way.</summary>
    private IEnumerator TurnOver()
    {
        while (CardsController.IsLoadingCard) yield return null;
        // Loading is over here, so a preview that is still missing leaves the placeholder and
        // starts no second wait.
        SetValues(key);
    }

    private IEnumerator Open()
    {
        string? error = null;
        waiting.Active = !CardsController.HasPicture(key);
        try
        {
            // The ready callback can stay empty: an error that is still null afterwards means the
            // picture is there.
            yield return CardsController.EnsureCardDownloaded(key, () => { }, failure => error = failure);
        }
        finally
        {
            waiting.Active = false;
        }

        if (error is null)
        {
            ShowCardPopUp.CreateShowCardPopUp()?.SetValues(new ShowCardConfig(key)).Show();
            yield break;
        }

        Log.Error($"[CardUnit] Can't open card '{key}': {error}");
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle")));
    }
}
