/*
 * Fills one pop-up button from a ButtonTemplateConfig and hooks its action to the end of the press
 * animation. CreateButton makes the unit, and SetValues must follow to give it caption, price,
 * icon and action. StepBack then only recolours it, so it can be called after SetValues without
 * touching what the button does.
 */
using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Messages;

/// <summary>An action button with an optional price or ad mark. The action runs when the press animation has ended.</summary>
public sealed class ButtonTemplateHandler : BaseUnit
{
    public required Picture substrateImage { get; init; }
    public required Label actionNameText { get; init; }
    public required Picture currencyeImage { get; init; }
    public required Label currencyValueText { get; init; }
    public Picture? adVideoImage { get; init; }

    public OnClickButtonAnimation onClickButtonAnimation => Owner.Need<OnClickButtonAnimation>();

    public static ButtonTemplateHandler? CreateButton(SceneObject parent) =>
        PrefabFactory.CreateBaseUnit(UIUnitsNames.ButtonTemplate, parent) as ButtonTemplateHandler;

    /// <summary>
    /// Throws on null or on data of another type. Filling the button again replaces the old action,
    /// as the list of end handlers is cleared before the new one is added.
    /// </summary>
    public override Page SetValues(object? data)
    {
        if (data is not ButtonTemplateConfig config) throw new ArgumentException("A button needs a ButtonTemplateConfig.");
        SetCaptionAndPrice(config.actionName, config.currencyValue, config.isAdVideo);
        if (adVideoImage is not null) adVideoImage.Owner.Active = config.isAdVideo;
        onClickButtonAnimation.OnEndAnimation.Clear();
        // The lambda reads uAction when the animation ends, so an action set on the config in the
        // meantime is the one that runs.
        onClickButtonAnimation.OnEndAnimation.Add(() => config.uAction());
        currencyeImage.Sprite = Getter.GetSprite(config.currencyType switch
        {
            EShopSection.Hearts => "heart_icon",
            EShopSection.PuzzleCoins => "puzzleCoin",
            _ => "ticket_icon",
        });
        return this;
    }

    /// <summary>Looks like the less likely choice.</summary>
    public void StepBack()
    {
        substrateImage.Sprite = Looks.SideButton().Sprite;
        actionNameText.Color = currencyValueText.Color = Palette.Cream;
    }

    /// <summary>
    /// With a price of 50 the icon, the number and Deliberate are all on; with 0 or less the number
    /// and Deliberate go off, and its old text stays behind unseen.
    /// </summary>
    public void SetCaptionAndPrice(string caption, int price, bool isAdVideo)
    {
        actionNameText.Text = caption;
        currencyeImage.Owner.Active = price > 0 || isAdVideo;
        currencyValueText.Owner.Active = Owner.Need<Deliberate>().Enabled = price > 0;
        if (price <= 0) return;
        // Must be set before the width is measured below, or the minimum width would fit the
        // previous price.
        currencyValueText.Text = price.ToString(CultureInfo.InvariantCulture);
        // A long caption may wrap, a price may not.
        currencyValueText.Owner.Need<LayoutElement>().MinWidth = currencyValueText.PreferredSize.X;
    }
}
