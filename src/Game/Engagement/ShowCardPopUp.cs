namespace Velmora.Game.Engagement;

/// <summary>One card, as large as the screen allows. A tap puts it away.</summary>
public sealed class ShowCardPopUp : BaseUnit
{
    public required AspectFitter aspectRatioFitter { get; init; }
    public required Picture cardImage { get; init; }

    public static ShowCardPopUp? CreateShowCardPopUp() => PrefabFactory.CreateBaseUnit(UIUnitsNames.ShowCardPopUp, PrefabFactory.parentPopUp) as ShowCardPopUp;

    public override Page SetValues(object? data)
    {
        if (data is not ShowCardConfig { sprite: { } card } config)
        {
            // Cards of the collection have their pictures from the content host.
            Log.Error($"[ShowCardPopUp] There is no picture of the card \"{(data as ShowCardConfig)?.key}\".");
            Hide();
            return this;
        }

        cardImage.Sprite = config.sprite;
        aspectRatioFitter.Ratio = card.Size.X / card.Size.Y;
        Owner.Need<Button>().Clicked.Add(Hide);
        return this;
    }
}
