using R3;

namespace Velmora.Game.Store.Wallet;

/// <summary>
/// The player's live balances. Watch a value to follow it, set it to change it: every change is in the save document at
/// once and on the disk soon. Whoever needs several of them together listens to <see cref="Changed"/>.
/// </summary>
public sealed class ResourcesR3
{
    /// <summary>Balances have changed, and all of them are right again.</summary>
    public static readonly Signal Changed = new();

    private bool _isShowing;

    public ResourcesR3(SaveLoadData data)
    {
        PuzzleCoinsR3 = new ReactiveProperty<int>(data.PuzzleSaveData.Coins);
        PromptR3 = new ReactiveProperty<int>(data.PuzzleSaveData.Prompt);
        LivesR3 = new ReactiveProperty<int>(data.PuzzleSaveData.Lives);
        TicketsR3 = new ReactiveProperty<int>(data.Currencies.Tickets);
        HeartsR3 = new ReactiveProperty<int>(data.Currencies.Hearts);

        // A new listener is told the present value first, which is no change.
        Observable.Merge(PuzzleCoinsR3.Skip(1), PromptR3.Skip(1), LivesR3.Skip(1), TicketsR3.Skip(1), HeartsR3.Skip(1))
            .Subscribe(_ => WriteBack());
    }

    public ReactiveProperty<int> PuzzleCoinsR3 { get; }
    public ReactiveProperty<int> PromptR3 { get; }
    public ReactiveProperty<int> LivesR3 { get; }
    public ReactiveProperty<int> TicketsR3 { get; }
    public ReactiveProperty<int> HeartsR3 { get; }

    /// <summary>All of them at once.</summary>
    public Reward Amounts => new(HeartsR3.Value, TicketsR3.Value, PuzzleCoinsR3.Value, PromptR3.Value, LivesR3.Value);

    /// <summary>The balance of a currency; 0 for sections of the store that are none.</summary>
    public int GetCurrencyAmount(EShopSection currencyType) => currencyType switch
    {
        EShopSection.Hearts => HeartsR3.Value,
        EShopSection.Tickets => TicketsR3.Value,
        EShopSection.PuzzleCoins => PuzzleCoinsR3.Value,
        EShopSection.PromptsCount => PromptR3.Value,
        EShopSection.LivesCount => LivesR3.Value,
        _ => 0,
    };

    /// <summary>Shows balances that the stored document already has.</summary>
    public void SetAdminBonusWallet(int hearts, int tickets, int coins) => SetNativePaymentWallet(hearts, tickets, coins, LivesR3.Value, PromptR3.Value);

    /// <inheritdoc cref="SetAdminBonusWallet"/>
    public void SetNativePaymentWallet(int hearts, int tickets, int coins, int lives, int prompts)
    {
        var before = _isShowing;
        _isShowing = true;
        try
        {
            HeartsR3.Value = hearts;
            TicketsR3.Value = tickets;
            PuzzleCoinsR3.Value = coins;
            LivesR3.Value = lives;
            PromptR3.Value = prompts;
        }
        finally
        {
            _isShowing = before;
        }

        Changed.Raise();
    }

    /// <summary>Shows the balances of a document.</summary>
    internal void Show(SaveLoadData data) =>
        SetNativePaymentWallet(
            data.Currencies.Hearts, data.Currencies.Tickets, data.PuzzleSaveData.Coins, data.PuzzleSaveData.Lives, data.PuzzleSaveData.Prompt);

    private void WriteBack()
    {
        if (_isShowing || SLS.Data is not { } data) return;
        SLS.Instance!.Note(Amounts - Balances.Of(data));
        Balances.Set(data, Amounts);
        SLS.Save();
        Changed.Raise();
    }
}
