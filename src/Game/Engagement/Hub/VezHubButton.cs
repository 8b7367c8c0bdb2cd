namespace Velmora.Game.Engagement.Hub;

/// <summary>The round button on the home screen that leads to the hub.</summary>
public static class VezHubButton
{
    public static RoundMenuButton Widget { get; } = new("VezHubMenuButton")
    {
        Color = new(0.93f, 0.62f, 0.17f),
        Icon = "icon_achievements",
        CaptionKey = "VezHubBtnLabel",
        Screen = "cabinet",
        Open = () => GoalsHub.Service.Open(),
        Waiting = () => GoalsHub.Service.PendingCount,
    };
}
