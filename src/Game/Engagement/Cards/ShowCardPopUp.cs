using System.Collections;
using System.Numerics;

namespace Velmora.Game.Engagement.Cards;

/// <summary>One card, as large as the screen allows. A tap puts it away.</summary>
public sealed class ShowCardPopUp : BaseUnit
{
    /// <summary>A found card turns over so many times a second.</summary>
    private const float TurnSpeed = 1.6f;

    private static readonly Vector3 Edgewise = new(0, 1, 1);

    private Routine? _turning;

    public required AspectFitter aspectRatioFitter { get; init; }
    public required Picture cardImage { get; init; }

    /// <summary>Everything around the card.</summary>
    public required Button close { get; init; }

    /// <summary>Covers a found card until it turns over.</summary>
    public required SceneObject back { get; init; }

    /// <summary>What is said and lit only for a found card.</summary>
    public required FadeGroup celebration { get; init; }

    public string key { get; private set; } = "";

    public static ShowCardPopUp? CreateShowCardPopUp() => PrefabFactory.CreateBaseUnit(UIUnitsNames.ShowCardPopUp, PrefabFactory.parentPopUp) as ShowCardPopUp;

    /// <summary>Keeps the pictures of a <see cref="ShowCardConfig"/> for the collection and shows the card.</summary>
    public override Page SetValues(object? data)
    {
        var card = data as ShowCardConfig ?? new ShowCardConfig("");
        key = card.key;
        close.Clicked.Add(Leave);
        cardImage.Owner.Parent!.Need<OnClickButtonAnimation>().OnEndAnimation.Add(Leave);
        if (key.Length > 0)
        {
            CardsController.SaveCardImage(key, card.sprite);
            CardsController.SaveCardPreviewImage(key, card.spritePreview);
        }

        if (CardsController.GetStateCard(key)) Repaint(card);
        TriggerMediator.RefreshBadges();
        return this;
    }

    /// <summary>Whoever taps quickly through a story must not miss the card.</summary>
    private void Leave()
    {
        if (_turning is not { IsDone: false }) Hide();
    }

    private void Repaint(ShowCardConfig card)
    {
        var path = CardsController.GetLocalCardPath(key);
        if ((card.sprite ?? CardsController.LoadTexture(path)) is not { } picture)
        {
            Log.Error($" Card file not find {path}");
            Hide();
            return;
        }

        cardImage.Sprite = picture;
        aspectRatioFitter.Ratio = picture.Size.X / picture.Size.Y;
        if (key == Settings.MovingCard && Getter.GetSpriteByPath($"Cards/{key}") is { } film) cardImage.Owner.Add(new MovingPicture { Film = film.Texture });
        if (card.IsNew) _turning = StartRoutine(TurnOver());
    }

    private IEnumerator TurnOver()
    {
        SoundC.Play(GameSoundE.M_CalendarGetReward);
        var card = aspectRatioFitter.Rect;
        back.Active = true;
        for (var t = 0f; t < 1; t += Clock.Delta * TurnSpeed)
        {
            back.Active = t < 0.5f;
            card.Scale = Vector3.Lerp(Edgewise, Vector3.One, MathF.Abs(MathF.Cos(t * MathF.PI)));
            celebration.Opacity = 2 * t - 1;
            yield return null;
        }

        card.Scale = Vector3.One;
        celebration.Opacity = 1;
    }
}
