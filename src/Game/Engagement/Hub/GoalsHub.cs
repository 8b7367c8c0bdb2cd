using System.Globalization;

namespace Velmora.Game.Engagement.Hub;

/// <summary>
/// The hub of the desktop: a list of goals, reached by playing. What was handed over stands in the player's document, so it is
/// written in the same save as the reward itself.
/// </summary>
public sealed class GoalsHub : IPartnerHub
{
    public static IPartnerHub Service { get; set; } = new GoalsHub();

    // The game's own window has the game's colours and words, and the document says who plays.
    public string AccentColor { set { } }

    public string Language { set { } }

    public int PendingCount => SLS.Instance is { Initialized: true } ? Goal.All.Count(IsWaiting) : 0;

    public Signal<int> PendingCountChanged { get; } = new();

    public Signal<HubReward[]> RewardsReady { get; } = new();

    public static bool IsTaken(Goal goal) => SLS.Data.ReachedGoals?.Contains(goal.Name) == true;

    /// <summary>What the player may call themselves by now.</summary>
    public static IEnumerable<string> Titles => Goal.All.Where(goal => goal.HasTitle && IsTaken(goal)).Select(TitleOf);

    public static bool IsWaiting(Goal goal) => !IsTaken(goal) && goal.Progress(SLS.Data) >= goal.Target;

    public void IdentifyPlayer(string playerId) { }

    public void DeliverPending()
    {
        if (PendingCount > 0) Deliver([.. Goal.All.Where(IsWaiting)]);
    }

    public void Deliver(params IReadOnlyList<Goal> goals)
    {
        (SLS.Data.ReachedGoals ??= []).AddRange(goals.Select(goal => goal.Name));
        RewardsReady.Raise([.. goals.Select(goal => new HubReward(goal.RewardId, Localiz.G($"Goal_{goal.Name}"), goal.HasTitle ? TitleOf(goal) : ""))]);
        PendingCountChanged.Raise(PendingCount);
    }

    public void Open() => GoalsWindow.Show(this);

    public IReadOnlyList<(string Currency, int Amount)> ParseReward(string rewardId) =>
        rewardId.Split(':') is [_, var currency, var amount] && int.TryParse(amount, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? [(currency, number)] : [];

    private static string TitleOf(Goal goal) => Localiz.G($"GoalTitle_{goal.Name}");
}
