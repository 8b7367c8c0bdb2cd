/*
 * Runs the page of the slot machine from the press of a button to the win. Spin draws the symbols
 * and settles payment and win before a reel moves; Run only plays that result, and ShowWin and
 * Claim present it. SetValues has to come first, because prices and draws are read from the table
 * it stores. From the start of Run, _isPlaying bars another game until one without a win is over
 * or a win is claimed.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Velmora.Game.Engagement.Slots;

/// <summary>The slot machine: pay, watch three reels stop one after the other, take what they bring.</summary>
public sealed class SlotsManager : BaseUnit
{
    /// <summary>
    /// Both ends count, so there are six numbers of turns for three reels. By SlotController's
    /// formula, 3 turns last about 1.06 seconds and 8 about 2.16.
    /// </summary>
    private const int FewestTurns = 3;
    private const int MostTurns = 8;

    private SlotTable _table = null!;
    private bool _isPlaying;
    /// <summary>
    /// The reel with the most turns in the latest game, the only one whose ticks are heard; null
    /// before the first game.
    /// </summary>
    private SlotController? _longest;

    public required SlotController[] slotControllers { get; init; }
    public required ButtonTemplateHandler speenX1Button { get; init; }
    public required ButtonTemplateHandler speenX5Button { get; init; }
    public required ButtonTemplateHandler claimButton { get; init; }
    public required SceneObject rewardPanelPopUp { get; init; }
    public required Label rewardTitle { get; init; }
    public required Label ticketsRewardValue { get; init; }
    public required Label heartsRewardValue { get; init; }

    /// <summary>Shows which symbol has come three times.</summary>
    public required SceneObject jackPot { get; init; }

    public required SoundSource audioSource { get; init; }
    public required SoundClip? runClip { get; init; }
    public required SoundClip? stoppedClip { get; init; }
    public required SoundClip? jackPotClip { get; init; }
    public required SoundClip? mainClip { get; init; }

    /// <summary>Opens the machine. The rules must have come before.</summary>
    public static void Open() => PrefabFactory.CreateBaseUnit(UIUnitsNames.Slots, UIManager.Instance!.createdPageParent)?.SetValues(CSVLoader.Table).Show();

    public override Page SetValues(object? data)
    {
        // Open hands over CSVLoader.Table as it is, and null fails this cast too.
        _table = data as SlotTable ?? throw new ArgumentException("A slot machine needs its rules.");
        SetSpin(speenX1Button, SpeenButton.SpeenX1, "SlotsSpin");
        SetSpin(speenX5Button, SpeenButton.SpeenX5, "SlotsSpinFive");
        speenX5Button.StepBack();
        foreach (var reel in slotControllers) reel.Ticked.Add(() => Tick(reel));
        return this;
    }

    /// <summary>
    /// Leaving in the middle of a game still pays its win. After Run has paid, no win is open and
    /// this does nothing.
    /// </summary>
    protected override void OnDisabled() => SlotPurse.PayOut();

    private void SetSpin(ButtonTemplateHandler button, SpeenButton kind, string caption)
    {
        var price = _table.Range.PriceOf(kind);
        button.SetValues(new ButtonTemplateConfig(() => Spin(kind), Localiz.G(caption), price.value, price.shopSection));
    }

    private void Spin(SpeenButton button)
    {
        if (_isPlaying) return;
        var price = _table.Range.PriceOf(button);
        if (!SlotPurse.CanPay(price))
        {
            StoreHandler.CreateStorePopUp(price.shopSection, PurchaseSourceEnum.Slots, price.value);
            return;
        }

        // The result is fixed here, because SlotPurse.Pay has to store the win together with the
        // payment.
        var symbols = _table.Draw();
        var win = _table.Pay(symbols, button);
        SlotPurse.Pay(price, win);
        StartRoutine(Run(symbols, win, new SlotMachineSpeenData(button, price.shopSection, -price.value)));
    }

    private IEnumerator Run(SlotSymbol[] symbols, SlotWin win, SlotMachineSpeenData spin)
    {
        SetReelButtonsInteractable(false);
        // Shuffles 3 to 8 and takes one number for each reel, for example 5, 8, 3. No number comes
        // twice, so the reels stop at different times and the maximum belongs to one reel, here
        // the second.
        int[] turns = [.. Enumerable.Range(FewestTurns, MostTurns - FewestTurns + 1).OrderBy(_ => Chance.Range(0f, 1)).Take(slotControllers.Length)];
        _longest = slotControllers[Array.IndexOf(turns, turns.Max())];
        Routine[] reels = [.. slotControllers.Select((reel, i) => StartRoutine(Reel(reel, symbols[i], turns[i])))];
        // All reels are turning already; waiting for each in turn ends when the slowest has
        // stopped.
        foreach (var reel in reels) yield return reel;

        // Paid before the panel appears, so a player who leaves without claiming loses nothing.
        SlotPurse.PayOut();
        AnalyticsC.SlotMachine(spin, win.Hearts, win.Tickets);
        yield return Wait.Seconds(0.3f);
        Play(SlotTable.IsJackPot(symbols) ? jackPotClip : mainClip);
        // After a win the buttons stay locked until Claim frees them.
        if (win is { Hearts: 0, Tickets: 0 }) SetReelButtonsInteractable(true);
        else ShowWin(win, symbols);
    }

    private IEnumerator Reel(SlotController reel, SlotSymbol symbol, int turns)
    {
        yield return reel.ToReel(symbol, turns);
        Play(stoppedClip);
    }

    private void ShowWin(SlotWin win, SlotSymbol[] symbols)
    {
        jackPot.Active = SlotTable.IsJackPot(symbols);
        // The strip has the order of SlotSymbol, so the symbol's number is its index. The first
        // symbol will do: either all three are equal or this picture is hidden.
        jackPot.Need<Picture>().Sprite = slotControllers[0].Strip[(int)symbols[0]].Need<Picture>().Sprite;
        rewardTitle.Text = Localiz.G(jackPot.Active ? "SlotsJackpot" : "SlotsWin");
        Show(heartsRewardValue, win.Hearts);
        Show(ticketsRewardValue, win.Tickets);
        claimButton.SetValues(new ButtonTemplateConfig(() => Claim(win), Localiz.G("SlotsClaim")));
        rewardPanelPopUp.Active = true;
        StartRoutine(Grow());

        static void Show(Label label, int amount)
        {
            label.Text = amount.ToString(CultureInfo.InvariantCulture);
            // The parent holds icon and number together, so an amount of zero hides both.
            label.Owner.Parent!.Active = amount > 0;
        }
    }

    private IEnumerator Grow()
    {
        for (var t = 0f; t < 1; t += Clock.Delta * 6)
        {
            rewardPanelPopUp.Rect.Scale = new Vector3(t);
            yield return null;
        }

        // The loop ends at whatever scale the last frame had, perhaps 0.9; this sets the full
        // size.
        rewardPanelPopUp.Rect.Scale = Vector3.One;
    }

    /// <summary>The win is in the wallet already; now it is seen to go there.</summary>
    private void Claim(SlotWin win)
    {
        var menu = UIManager.Instance!;
        // The flights start from the labels on the panel, so their positions are read before it is
        // hidden.
        DiamondsLauncher.Play(win.Hearts, Getter.GetSprite("heart_icon"), heartsRewardValue.Rect.ScreenPosition, menu.HeartAmount.Rect.ScreenPosition);
        DiamondsLauncher.Play(win.Tickets, Getter.GetSprite("ticket_icon"), ticketsRewardValue.Rect.ScreenPosition, menu.TicketsAmount.Rect.ScreenPosition);
        rewardPanelPopUp.Active = false;
        SetReelButtonsInteractable(true);
    }

    private void SetReelButtonsInteractable(bool canPlay)
    {
        _isPlaying = !canPlay;
        speenX1Button.onClickButtonAnimation.btn.SetUsable(canPlay);
        speenX5Button.onClickButtonAnimation.btn.SetUsable(canPlay);
    }

    /// <summary>Three reels at once would be louder than what they bring.</summary>
    private void Tick(SlotController reel)
    {
        if (reel == _longest) Play(runClip);
    }

    private void Play(SoundClip? clip)
    {
        if (clip is not null && SLS.Data.Settings.SoundIsEnable) audioSource.PlayOnce(clip);
    }
}
