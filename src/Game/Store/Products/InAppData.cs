namespace Velmora.Game.Store.Products;

/// <summary>A product of the store. Two are the same when their market ids are.</summary>
public sealed class InAppData
{
    public SaleItemSet? saleItemSet;
    public string? marketID;
    public ConsumableType consumableType;
    public TypeCurrency typeCurrency;
    public GameType GameType;
    public EShopSection eShopSection;

    /// <summary>Paid by watching films.</summary>
    public bool IsAvailableForAds;

    public bool toEnableForAdStore;

    public InAppData() { }

    /// <summary>What the pack's market id contains decides where it stands and how it is paid.</summary>
    public InAppData(SaleItemSet pack)
    {
        saleItemSet = pack;
        marketID = pack.marketID;
        (eShopSection, typeCurrency, GameType) = Classify(marketID ?? "");
        IsAvailableForAds = pack.isAdBonus;
        toEnableForAdStore = pack.toEnableForAdStore;
    }

    /// <summary>A product without a pack, as the subscriptions are.</summary>
    public InAppData(EShopSection section, string marketID, TypeCurrency currency)
    {
        saleItemSet = new SaleItemSet();
        this.marketID = marketID;
        (eShopSection, typeCurrency) = (section, currency);
        consumableType = section == EShopSection.VIP ? ConsumableType.Subscription : ConsumableType.Consumable;
    }

    /// <summary>Shares the pack.</summary>
    public InAppData(InAppData other)
    {
        (saleItemSet, marketID, consumableType, typeCurrency) = (other.saleItemSet, other.marketID, other.consumableType, other.typeCurrency);
        (GameType, eShopSection, IsAvailableForAds, toEnableForAdStore) = (other.GameType, other.eShopSection, other.IsAvailableForAds, other.toEnableForAdStore);
    }

    /// <summary>Reads what <see cref="Write"/> has written; null when there is nothing, as with payments of older versions.</summary>
    public static InAppData? Read(string text) => JsonMapper.ReadOrNull<InAppData>(text, "[Store] what was sold") is { marketID: not null } product ? product : null;

    /// <summary>To be written down with a payment: exactly what was sold is delivered, whatever has become of the product by then.</summary>
    public string Write() => JsonMapper.Write(this);

    /// <summary>How much it gives of the currency in whose section it stands.</summary>
    public int GetCurrencyAmount() => GetCurrencyAmount(eShopSection);

    public int GetCurrencyAmount(EShopSection currency) => currency switch
    {
        EShopSection.Hearts => saleItemSet?.heartsAmount ?? 0,
        EShopSection.Tickets => saleItemSet?.ticketsAmount ?? 0,
        EShopSection.PuzzleCoins => saleItemSet?.puzzleCoinsCount ?? 0,
        EShopSection.PromptsCount => saleItemSet?.promptsCount ?? 0,
        EShopSection.LivesCount => saleItemSet?.livesCount ?? 0,
        _ => 0,
    };

    /// <summary>All that it gives, with what the server adds to offers for this player.</summary>
    public Reward GetReward()
    {
        if (saleItemSet is not { } pack) return default;
        return new Reward(WithBonus(pack.heartsAmount), WithBonus(pack.ticketsAmount), WithBonus(pack.puzzleCoinsCount), pack.promptsCount, pack.livesCount);

        int WithBonus(int amount) => pack.OfferConfiguration is null ? amount : ServerManager.JsonData?.ApplyOfferBonus(amount) ?? amount;
    }

    /// <summary>Null for a pack that is no offer.</summary>
    public OfferMetaData? GetOfferMetaData() => saleItemSet?.OfferConfiguration?.BasicOfferInfo?.OfferMetaData;

    /// <inheritdoc cref="GetOfferMetaData"/>
    public OfferType? GetOfferType() => GetOfferMetaData()?.OfferType;

    public override bool Equals(object? other) => other is InAppData product && product.marketID == marketID;

    public override int GetHashCode() => marketID?.GetHashCode(StringComparison.Ordinal) ?? 0;

    public static bool operator ==(InAppData? one, InAppData? other) => one is null ? other is null : one.Equals(other);

    public static bool operator !=(InAppData? one, InAppData? other) => !(one == other);

    private static (EShopSection, TypeCurrency, GameType) Classify(string id)
    {
        if (Has("heart")) return (EShopSection.Hearts, TypeCurrency.Hard, GameType.Stories);
        if (Has("tickets")) return (EShopSection.Tickets, TypeCurrency.Hard, GameType.Stories);
        if (Has("mixed")) return (EShopSection.MixedPacks, TypeCurrency.Hard, GameType.Stories);
        if (Has("offer")) return (EShopSection.Offers, TypeCurrency.Hard, GameType.Stories);
        if (Has("gold")) return (EShopSection.PuzzleCoins, TypeCurrency.Hard, GameType.Puzzle);
        if (Has("lives")) return (EShopSection.LivesCount, TypeCurrency.Soft, GameType.Puzzle);
        if (Has("prompt")) return (EShopSection.PromptsCount, TypeCurrency.Soft, GameType.Puzzle);
        return (EShopSection.VIP, TypeCurrency.Hard, GameType.Stories);

        bool Has(string word) => id.Contains(word, StringComparison.Ordinal);
    }
}
