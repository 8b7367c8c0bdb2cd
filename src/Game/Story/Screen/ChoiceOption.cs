/*
 * Fills one copied option button from its look and makes it answer taps, unless it is locked.
 * ChoiceBlock makes a copy for each answer, calls Show on it once and destroys it when the choice
 * is cleared.
 */
namespace Velmora.Game.Story.Screen;

/// <summary>The button of one option.</summary>
internal sealed class ChoiceOption : Component
{
    /// <summary>Tints what the reader can't take.</summary>
    public static readonly Color Locked = new(0.5f, 0.5f, 0.5f);

    /// <summary>Nobody has read an answer and its price sooner.</summary>
    public const double SecondsToRead = 1.2;

    /// <summary>
    /// Left edge of a locked option's text, in place of the template's 24, so that it clears the
    /// lock.
    /// </summary>
    private const float RoomForLock = 62;

    public required Picture Background { get; init; }
    public required Label Text { get; init; }

    /// <summary>The price, or what is needed.</summary>
    public required Label Number { get; init; }

    public required SceneObject Lock { get; init; }

    public void Show(OptionLook look, BookSkin skin, float textSize, Action take)
    {
        // The patterns are switched off by ChoiceBlock.Clear, so a copy starts out hidden.
        Owner.Active = true;
        (Text.Text, Text.Size, Number.Text) = (look.Text, textSize, look.Number);
        Lock.Active = look.IsLocked;
        Background.Sprite = skin.ChoiceButton(look.Currency) ?? Getter.GetSpriteByPath("UI/button_side");
        Background.Color = look.IsLocked ? Locked : Color.White;
        // Leaving here means a locked option never gets a click handler.
        if (look.IsLocked)
        {
            Text.Rect.OffsetMin = Text.Rect.OffsetMin with { X = RoomForLock };
            return;
        }

        // Handlers are added and not replaced, so a second Show on the same button would run the
        // action twice per tap.
        Background.Owner.With(new PointerArea()).Clicked.Add(_ => take());
        Background.Owner.Add(new ButtonScaleStates());
        // ChoiceBlock skips its own check for hasty taps when there is a number, so this delay
        // takes its place.
        if (look.Number.Length > 0) Background.Owner.Add(new Deliberate { TimeToRead = SecondsToRead });
    }
}
