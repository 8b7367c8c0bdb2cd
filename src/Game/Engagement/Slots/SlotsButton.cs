namespace Velmora.Game.Engagement.Slots;

/// <summary>The round button on the home screen that leads to the slot machine, once its rules have come.</summary>
public static class SlotsButton
{
    public static RoundMenuButton Widget { get; } = new(nameof(SlotsButton))
    {
        Color = new(0.76f, 0.3f, 0.46f),
        Icon = "icon_slots",
        CaptionKey = "SlotsButton",
        Screen = "slots",
        Open = SlotsManager.Open,
        IsOffered = () => CSVLoader.Table is not null,
    };
}
