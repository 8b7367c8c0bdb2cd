/*
 * Buys packs from the built-in pretend store and checks that a payment is delivered once, however
 * the purchase is disturbed. Begin enters the menu and returns the hearts to compare with; Buy
 * starts a purchase, taps Pay if it is asked, and lets the answer arrive. Trouble comes from the
 * store's Fault, from a disk that refuses files, or from changes to store.json, where the store
 * remembers who has paid. Many tests then kill the game and enter the menu again, since unfinished
 * deliveries are made up for at the start.
 */
using System.Numerics;

namespace Velmora.Features.Tests.Store;

/// <summary>A pack of 60 hearts is paid for, and the game, the disk or the store have other plans.</summary>
public sealed class PurchaseTests : IDisposable
{
    private const string Pack = "hearts_60";
    private readonly TestGame _game = TestGame.Start();

    /// <summary>
    /// Looked up at each use, not kept, so that a test reaches the store in service at that moment.
    /// </summary>
    private static PretendStore Shop => (PretendStore)StoreBilling.Service;

    [Theory]
    [InlineData(StoreFault.None, 60, "It’s all yours")]
    [InlineData(StoreFault.SaysTwice, 60, "It’s all yours")]
    [InlineData(StoreFault.Refuses, 0, "didn’t go through")]
    [InlineData(StoreFault.SaysLater, 0, "didn’t go through")]
    public void Each_payment_ends_in_a_sentence_and_counts_once(StoreFault fault, int gained, string sentence)
    {
        var before = Begin();
        Shop.Fault = fault;
        Buy();

        Assert.Contains(_game.Stage.Texts, text => text.Contains(sentence));
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        Assert.True(Overlays.IsMenuFree);
        Assert.Equal(before + gained, _game.Hearts);

        _game.Kill();
        _game.EnterMenu();
        _game.Stage.Run(4);
        // SaysLater gave nothing at first and must have given its 60 by now; SaysTwice must still
        // stand at 60 and not 120. A refusal was never paid and stays at 0.
        Assert.Equal(before + (fault == StoreFault.Refuses ? 0 : 60), _game.Hearts);
    }

    [Fact]
    public void A_payment_that_the_disk_refuses_to_keep_comes_back_with_the_next_start()
    {
        var before = Begin();
        // The store may still write its own memory, so it knows of the payment while the game
        // can't save the hearts.
        _game.Stage.DiskRefuses = file => !file.EndsWith("store.json");
        // Brings up the warning about the disk now, so that it is out of the way before the
        // purchase begins.
        SLS.Save();
        _game.Stage.UntilText("Your game isn’t being saved");
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        Buy();
        Assert.DoesNotContain(_game.Stage.Texts, text => text.Contains("It’s all yours"));

        _game.Kill();
        _game.EnterMenu();
        _game.Stage.Run(4);
        Assert.Equal(before + 60, _game.Hearts);
        Assert.Contains(_game.Stage.Texts, text => text.Contains("earlier purchase"));
    }

    [Fact]
    public void A_store_that_has_forgotten_the_delivery_is_told_again_and_gives_nothing_twice()
    {
        var before = Begin();
        Buy();
        var memory = Path.Combine(Folders.Data, "store.json");
        _game.Kill();
        // Edited while the game is dead, so that the next start reads it. The store then offers
        // the payment again, and the game has to recognise it from its own save.
        File.WriteAllText(memory, File.ReadAllText(memory).Replace("\"IsDelivered\":true", "\"IsDelivered\":false"));
        _game.EnterMenu();
        _game.Stage.Run(4);
        Assert.Equal(before + 60, _game.Hearts);
        Assert.Contains("\"IsDelivered\":true", File.ReadAllText(memory));
        Assert.True(Overlays.IsMenuFree);
    }

    /// <summary>
    /// One text is valid JSON with an empty entry, the other breaks off in the middle.
    /// </summary>
    [Theory]
    [InlineData("[null]")]
    [InlineData("[{")]
    public void A_store_that_has_lost_its_memory_still_sells(string memory)
    {
        SafeFile.Write(Path.Combine(Folders.Data, "store.json"), memory);
        var before = Begin();
        Buy();
        Assert.Equal(before + 60, _game.Hearts);
    }

    /// <summary>Another program holds the store's memory.</summary>
    [Fact]
    public void A_store_that_cannot_look_up_who_has_paid_sells_nothing_and_forgets_nobody()
    {
        var memory = Path.Combine(Folders.Data, "store.json");
        // A folder where the file should be makes reading and writing fail, yet can be told from a
        // file that is simply missing.
        Directory.CreateDirectory(memory);
        var before = Begin();
        Buy();
        Assert.Contains(_game.Stage.Texts, text => text.Contains("didn’t go through"));
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        // This call refuses a folder with anything in it, so it also shows that nothing was put
        // there. The next purchase must work without a restart.
        Directory.Delete(memory);
        Buy();
        Assert.Equal(before + 60, _game.Hearts);
    }

    [Fact]
    public void What_was_sold_is_delivered_although_an_update_has_made_it_smaller()
    {
        var before = Begin();
        Shop.Fault = StoreFault.SaysLater;
        Buy();
        _game.Kill();
        // The pack shrinks to 1 heart between payment and delivery; the 60 that were paid for must
        // still come.
        ServerManager.ServerStoriesJSONDataEvent.Add(index => index.storePackSet!.Single(pack => pack.marketID == Pack).heartsAmount = 1);
        _game.EnterMenu();
        _game.Stage.Run(4);
        Assert.Equal(before + 60, _game.Hearts);
    }

    [Fact]
    public void Payments_that_come_back_together_are_told_in_one_message()
    {
        var before = Begin();
        Shop.Fault = StoreFault.SaysLater;
        for (var i = 0; i < 3; i++)
        {
            Buy();
            _game.Stage.Tap("OK");
            _game.Stage.Run(0.5f);
        }

        _game.Kill();
        _game.EnterMenu();
        _game.Stage.Run(4);
        // Three payments of 60 hearts. They are told in one message, which gives their number.
        Assert.Equal(before + 180, _game.Hearts);
        Assert.Contains("Purchases restored: 3", _game.Stage.Texts);
    }

    [Fact]
    public void A_subscription_is_there_at_once_and_ends_when_its_time_is_up()
    {
        Begin();
        Buy(Purchaser.WeeklyVip);
        Assert.True(ShopInfo.GetVIPSubscriptionState());
        _game.Kill();
        _game.EnterMenu();
        Assert.True(ShopInfo.GetVIPSubscriptionState());
        // One day more than the week that was bought.
        _game.Stage.Pass(TimeSpan.FromDays(8));
        Assert.False(ShopInfo.GetVIPSubscriptionState());
    }

    [Fact]
    public void Two_packs_that_are_tapped_at_once_are_one_purchase()
    {
        var before = Begin();
        ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID(Pack)!, PurchaseSourceEnum.ShopOrVIP);
        // No time passes between the two requests, so the second finds the first under way and is
        // dropped. The Pay that this call taps belongs to the first pack.
        Buy("hearts_400");
        Assert.DoesNotContain("Pay", _game.Stage.Texts);
        Assert.Equal(before + 60, _game.Hearts);
    }

    [Fact]
    public void Nobody_pays_or_cancels_before_they_can_have_read_what_is_asked()
    {
        var before = Begin();
        ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID(Pack)!, PurchaseSourceEnum.ShopOrVIP);
        _game.Stage.Run(0.7f);
        var pay = World.FindComponents<Label>().Single(label => label.Text == "Pay").Owner.Rect.ScreenPosition;
        // The first tap lands in the corner, the second on Pay, both 0.7 seconds after the start.
        // Neither may cancel or pay, so the question must still be there 0.4 seconds later, when
        // the same tap counts.
        _game.Stage.Tap(Vector2.One);
        _game.Stage.Tap(pay);
        _game.Stage.Run(0.4f);
        Assert.Contains("Pay", _game.Stage.Texts);
        _game.Stage.Tap(pay);
        _game.Stage.Until(() => _game.Hearts == before + 60, what: "The purchase");
    }

    [Fact]
    public void A_product_that_nobody_sells_leaves_a_usable_screen()
    {
        Begin();
        // The id is in no catalogue, so the product is made by hand; looking it up would not yield
        // one.
        ShopInfo.ActivatePurchaseHandler(new InAppData(new SaleItemSet { marketID = "hearts_of_gold" }), PurchaseSourceEnum.ShopOrVIP);
        _game.Stage.Run(1);
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        Assert.True(Overlays.IsMenuFree && !ShopInfo.IsPurchaseInProgress);
    }

    /// <summary>
    /// The word for the goods goes before the word offer: offer_hearts belongs to Hearts,
    /// gold_offer to Offers. Capitals matter, so Hearts_10 isn't recognised and falls to VIP.
    /// </summary>
    [Theory]
    [InlineData("offer_hearts", EShopSection.Hearts, TypeCurrency.Hard, GameType.Stories)]
    [InlineData("mixed_tickets", EShopSection.Tickets, TypeCurrency.Hard, GameType.Stories)]
    [InlineData("gold_offer", EShopSection.Offers, TypeCurrency.Hard, GameType.Stories)]
    [InlineData("prompt_3", EShopSection.PromptsCount, TypeCurrency.Soft, GameType.Puzzle)]
    [InlineData("Hearts_10", EShopSection.VIP, TypeCurrency.Hard, GameType.Stories)]
    public void A_market_id_says_where_a_pack_belongs(string id, EShopSection section, TypeCurrency currency, GameType game)
    {
        var product = new InAppData(new SaleItemSet { marketID = id });
        Assert.Equal((section, currency, game, ConsumableType.Consumable), (product.eShopSection, product.typeCurrency, product.GameType, product.consumableType));
        // Two products are equal when their ids are, even where section and currency differ, as
        // they do for prompt_3.
        Assert.True(product == new InAppData(EShopSection.VIP, id, TypeCurrency.Hard) && product != null);
    }

    public void Dispose() => _game.Dispose();

    /// <returns>The hearts before the purchase.</returns>
    private int Begin()
    {
        _game.EnterMenu();
        _game.Stage.Run(1);
        return _game.Hearts;
    }

    private void Buy(string id = Pack)
    {
        ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID(id)!, PurchaseSourceEnum.ShopOrVIP);
        // The store's question ignores taps at first; after a whole second it takes them.
        _game.Stage.Run(1);
        // No question appears when the store can't sell, and the purchase then ends by itself.
        if (_game.Stage.Texts.Contains("Pay")) _game.Stage.Tap("Pay");
        _game.Stage.Run(1.5f);
    }
}
