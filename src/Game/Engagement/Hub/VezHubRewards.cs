/*
 * Stands between the hub's events and the player's save. EnsureWired subscribes once; after that,
 * each RewardsReady event runs ApplyRewards, which drops what already has a receipt, parses the
 * ids into amounts, credits each reward, reports the sum and opens the celebration.
 * DeliverPendingSafe wires first, because rewards raised with no listener would not be credited.
 * The hub's changes of its pending count refresh the badge on the home button.
 */
using System.Globalization;

namespace Velmora.Game.Engagement.Hub;

/// <summary>Connects the partner's hub with the game, and credits what it hands over.</summary>
public static class VezHubRewards
{
    private const string AccentColor = "#8F6BCF";

    private static bool _wired;

    /// <summary>Begins to listen for rewards; only the first call of a run does.</summary>
    public static void EnsureWired()
    {
        if (_wired) return;
        // Set before the work, so a failed attempt is not repeated in this run and the listeners
        // are not added twice.
        _wired = true;
        Guard.Run("[VezHub] wire failed", () =>
        {
            // The listeners go to the hub that is in Service at this moment, so a different one
            // has to be set before the first call.
            var hub = GoalsHub.Service;
            hub.AccentColor = AccentColor;
            hub.Language = LocalizController.CurrentLanguageTag;
            hub.RewardsReady.Add(ApplyRewards);
            hub.PendingCountChanged.Add(_ => VezHubButton.Widget.RefreshBadge());
        });
        // Has its own guard, so that the player is identified even if the wiring above failed.
        Guard.Run("[VezHub] IdentifyPlayer failed", IdentifyByGameId);
    }

    /// <summary>Hands over what waits. Never throws.</summary>
    public static void DeliverPendingSafe()
    {
        EnsureWired();
        Guard.Run("[VezHub] DeliverPending failed", () => GoalsHub.Service.DeliverPending());
    }

    /// <summary>The hub speaks the player's new language.</summary>
    public static void SetHubLanguage(Language language) => Guard.Run("[VezHub] language", () => GoalsHub.Service.Language = language.Tag());

    public static void ApplyRewards(HubReward[]? rewards)
    {
        if (rewards is not { Length: > 0 }) return;
        var save = SLS.Instance!;
        // The receipt decides whether a reward was credited before; those that have one are
        // neither credited nor shown again.
        rewards = [.. rewards.Where(reward => reward is { Id.Length: > 0 } && !save.HasReceipt(ReceiptOf(reward)))];
        var bundle = Sum(rewards);
        if (bundle.Count == 0) return;

        // Each with its own receipt, and all in one report.
        foreach (var reward in rewards) save.UseCurrencies(Amounts(Sum([reward])), isReported: true, receipt: ReceiptOf(reward));
        save.ProcessDataCurrencyFlow(Amounts(bundle).Hearts, Amounts(bundle).Tickets, null, "hub_reward");
        Log.Info($"[VezHub] Credited: {string.Join(", ", bundle.Select(part => $"{part.Currency}+{part.Amount}"))}");
        VezHubRewardCelebration.Show(bundle, rewards);
    }

    /// <summary>Null for a currency that the game doesn't have.</summary>
    internal static EShopSection? MapCurrency(string? word) => word?.ToLower(CultureInfo.InvariantCulture) switch
    {
        "heart" or "hearts" => EShopSection.Hearts,
        "ticket" or "tickets" => EShopSection.Tickets,
        "coin" or "coins" or "puzzle_coins" or "puzzlecoins" => EShopSection.PuzzleCoins,
        _ => null,
    };

    /// <summary>
    /// Holds the whole id, such as "hub_FirstChapter:hearts:5". The same goal with another amount
    /// therefore counts as a new reward.
    /// </summary>
    private static string ReceiptOf(HubReward reward) => $"hub_{reward.Id}";

    /// <summary>
    /// An empty list gives an empty Reward.
    /// </summary>
    private static Reward Amounts(List<(EShopSection Currency, int Amount)> bundle) =>
        bundle.Aggregate(new Reward(), (sum, part) => sum + Reward.Of(part.Currency, part.Amount));

    /// <summary>One amount for each currency, in the order in which they come.</summary>
    private static List<(EShopSection Currency, int Amount)> Sum(IEnumerable<HubReward> rewards)
    {
        var bundle = new List<(EShopSection Currency, int Amount)>();
        foreach (var reward in rewards)
        {
            var grants = GoalsHub.Service.ParseReward(reward.Id);
            if (grants.Count == 0) Log.Warning($"[VezHub] The reward has an unknown form and is left out: {reward.Id}");
            foreach (var (word, amount) in grants)
            {
                // An unknown currency is logged and skipped, and the rest still counts. Otherwise
                // the amount joins the entry of its currency, or starts one if FindIndex gives -1:
                // hearts 5, tickets 2 and hearts 10 become hearts 15 and tickets 2.
                if (MapCurrency(word) is not { } currency) Log.Error($"[VezHub] Unknown currency of a reward: {word} x{amount}");
                else if (bundle.FindIndex(part => part.Currency == currency) is var known and >= 0) bundle[known] = (currency, bundle[known].Amount + amount);
                else bundle.Add((currency, amount));
            }
        }

        return bundle;
    }

    private static void IdentifyByGameId()
    {
        if (PlayerIdentity.UserId is { Length: > 0 } id) GoalsHub.Service.IdentifyPlayer(id);
        else Log.Warning("[VezHub] The player has no id yet; the hub hears of it in the next run.");
    }
}
