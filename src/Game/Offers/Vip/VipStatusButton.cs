/*
 * Turns the tickets counter into a badge for subscribers and explains the subscription in a
 * dialog. Create attaches the badge to the counter, and Display switches between the ticket parts
 * and the caption. Display remembers what it showed last, does nothing while that is unchanged,
 * and otherwise also rewrites an open dialog. A regained focus or a passed end makes the badge ask
 * UIManager for a refresh; a tap runs ShowHelp, which brings the badge up to date before it opens
 * the dialog.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Vip;

/// <summary>
/// Makes the tickets' counter the subscriber's badge: whoever needs no tickets sees "VIP" there. A tap tells what a subscription is
/// and until when it runs.
/// </summary>
public sealed class VipStatusButton : Component
{
    /// <summary>
    /// The last second of the year 9999 in UTC. DateTime can't hold a later date, so a later end is
    /// shown without one.
    /// </summary>
    private const long EndOfYear9999 = 253402300799;

    private static readonly Color ActiveBackground = new(1, 0.85f, 0.69f);

    private readonly Label _caption = new() { Style = Styles.Number with { Size = 30, Color = Palette.Amber }, MinSize = 18, MaxLines = 1 };
    private readonly Label _question = new() { Text = "?", Style = Styles.Small with { Size = 24, Bold = true, Color = Palette.Cream } };
    private SceneObject[] _tickets = [];
    /// <summary>
    /// Null until the first Display, which therefore always goes through. Language and Check belong
    /// to it because the texts depend on them, even when the subscription stays the same.
    /// </summary>
    private (bool Active, long Until, Language Language, StoreCheck Check)? _shown;
    private InfoPopUpHandler? _help;

    private static long Now => GlobalTime.IntUnixEpochCurrentTime;

    /// <summary>While a payment is awaited, and when nobody could say how it ended.</summary>
    private static StoreCheck Check => VipServerSync.ConfirmingPayment || VipServerSync.StoreStatus == StoreCheck.Unavailable ? VipServerSync.StoreStatus : StoreCheck.Ready;

    /// <summary>Makes the badge out of the counter.</summary>
    public static VipStatusButton Create(Label ticketsAmount)
    {
        var counter = ticketsAmount.Owner.Parent!;
        // Taken before the button, caption and question mark are added: Display hides these parts
        // for a subscriber, and the badge's own must not be among them.
        var badge = new VipStatusButton { _tickets = [.. counter.Children] };
        var button = new Button();
        button.Clicked.Add(badge.ShowHelp);
        counter.Need<Picture>().TakesInput = true;
        counter.Add(button);
        counter.Add(badge);
        counter.Add(new SceneObject("VipCaption", Place.Stretch(14, 4, 40, 4)) { badge._caption });
        // On the corner's edge, so that the countdown keeps its room.
        counter.Add(new SceneObject("VipQuestion", Place.At(1, 1, 36, 36, 12, 12))
        {
            new Picture { Color = Palette.Plum, Corner = 18, TakesInput = true, HitMargin = new Padding(12) },
            new SceneObject("Mark", Place.Stretch()) { badge._question },
        });
        return badge;
    }

    public void Display(bool active)
    {
        var until = active ? CurrentExpiry() : 0;
        var now = (active, until, LocalizController.CurrentLanguage, Check);
        if (_shown == now) return;
        _shown = now;
        foreach (var part in _tickets) part.Active = !active;
        Owner.Need<Picture>().Color = active ? ActiveBackground : Color.White;
        _caption.Text = active ? $"VIP · {Localiz.G("VipBadgeActive")}" : "";
        // A dialog that is open follows along, for instance from "checking" to the result.
        if (_help.IsAlive()) _help.SetText(StatusTitle(active, until), Details());
    }

    protected override void OnAppFocus(bool focused)
    {
        if (focused) RefreshFromGame();
    }

    /// <summary>The end comes while the game is open.</summary>
    protected override void OnUpdate()
    {
        // An end of 0 or beyond the year 9999 is not waited for. Once Display has been told that
        // the subscription is inactive, the condition no longer holds.
        if (_shown is { Active: true, Until: > 0 and < EndOfYear9999 } shown && Now > shown.Until) RefreshFromGame();
    }

    private static void RefreshFromGame()
    {
        if (UIManager.IsExist) UIManager.Instance!.RefreshVipStatus();
    }

    private static long CurrentExpiry()
    {
        var known = ShopInfo.GetVipUntilUnix();
        // The store is asked only when the known end has passed. At 1000, a known end of 1200 is
        // returned as it is; with 900 known and 1500 from the store, it is 1500. If the store has
        // nothing, 900 stays, and StatusTitle leaves out the date.
        return known <= Now && ShopInfo.TryGetStoreSubscription(out _, out var expires, out _) ? expires : known;
    }

    /// <summary>
    /// An active subscription comes before any check that is running. Its date is named only if it
    /// lies ahead and no later than the year 9999; the state of the check matters only to somebody
    /// without a subscription.
    /// </summary>
    private static string StatusTitle(bool active, long until) => (active, Check) switch
    {
        (true, _) when until > EndOfYear9999 || until <= Now => $"VIP · {Localiz.G("VipBadgeActive")}",
        (true, _) => Localiz.G("VipHelpUntil").Replace("{0}", Localiz.Date(until)),
        (_, StoreCheck.Checking) => Localiz.G("VipCheckingStatus"),
        (_, StoreCheck.Unavailable) => Localiz.G("VipHelpUnknown"),
        _ => Localiz.G("VipHelpInactive"),
    };

    private static string Details()
    {
        var choices = Localiz.G("VipHelpChoicesA") + (VipPerks.WeeklyChoices() is { } weekly ? $"\n• {weekly}" : "");
        var more = string.Concat(VipPerks.Others(forHelp: true).Select(perk => $"\n• {perk}"));
        return $"<b>{Localiz.G("VipHelpReadQ")}</b>\n{Localiz.G("VipHelpReadA")}\n\n<b>{Localiz.G("VipHelpChoicesQ")}</b>\n{choices}\n\n<b>{Localiz.G("VipHelpMore")}</b>{more}";
    }

    private void ShowHelp()
    {
        if (_help.IsAlive()) return;
        var active = ShopInfo.GetVIPSubscriptionState();
        // Fills _shown, which the title below reads, so it has to come before the dialog is made.
        Display(active);
        _help = InfoPopUpHandler.CreateInfoPopUp(null);
        _help?.SetValues(new InfoConfig(Details(), StatusTitle(active, _shown!.Value.Until)) { textAlignmentOptions = Alignment.Left }).Show();
    }
}
