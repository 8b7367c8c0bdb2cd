/*
 * Checks that presents and payments are credited exactly once, even when the game is killed, the
 * disk is full or the delivery is repeated or senseless. The constructor stores a known player id,
 * lets the identity settle and saves a first document, which the tests need before anything can be
 * credited. Killing and loading again stands for a crash between crediting and confirming. What
 * counts afterwards is the wallet together with the list of confirmed ids, because the server
 * repeats what it doesn't see confirmed.
 */
using Velmora.Game.Store.Native;

namespace Velmora.Game.Tests.Save;

/// <summary>What servers hand out comes once, whatever happens on the way.</summary>
public sealed class DeliveriesTests : IDisposable
{
    private const string Player = "g_1", Account = "ru:7";

    private readonly TestGame _game = TestGame.Start();
    /// <summary>
    /// Diamonds arrive as hearts, energy as tickets and ruby as puzzle coins. Tests that need a
    /// single present take the first, worth five hearts.
    /// </summary>
    private readonly AdminBonusGrant[] _presents = [new() { id = 7, diamonds = 5 }, new() { id = 8, ruby = 100, energy = 2 }];

    public DeliveriesTests()
    {
        // The id must be stored before the identity is resolved, since that is where the start
        // finds it. The routine is driven by hand, with frames between its steps.
        Preferences.SetText(PlayerIdentity.PrefUserId, Player);
        foreach (var _ in Steps(PlayerIdentity.ResolveAtStartup(null, null, 0))) _game.Stage.Frames();
        _game.LoadSave().SaveNow();
    }

    private static (int Hearts, int Tickets, int Coins) Wallet =>
        (SLS.ResourcesR3.HeartsR3.Value, SLS.ResourcesR3.TicketsR3.Value, SLS.ResourcesR3.PuzzleCoinsR3.Value);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_present_that_comes_again_is_confirmed_again_and_adds_nothing()
    {
        var (hearts, tickets, coins) = Wallet;
        Assert.True(SLS.Instance!.TryApplyAdminBonuses(Player, _presents[..1], out var confirmed));
        Assert.Equal([7], confirmed);
        Assert.Equal((hearts + 5, tickets, coins), Wallet);

        // Killed before the server heard of it.
        _game.Kill();
        _game.LoadSave();
        // Present 7 was credited before the kill, so of the two only 8 adds anything: 2 tickets
        // and 100 coins. Both ids are confirmed all the same, or the server would go on sending 7.
        // The third call changes nothing.
        Assert.True(SLS.Instance!.TryApplyAdminBonuses(Player, _presents, out confirmed));
        Assert.True(SLS.Instance.TryApplyAdminBonuses(Player, _presents, out _));
        Assert.Equal([7, 8], confirmed);
        Assert.Equal((hearts + 5, tickets + 2, coins + 100), Wallet);
        // The live values and the document must agree, otherwise the next start would bring back
        // other amounts.
        Assert.Equal((hearts + 5, tickets + 2, coins + 100), (SLS.Data.Currencies.Hearts, SLS.Data.Currencies.Tickets, SLS.Data.PuzzleSaveData.Coins));
    }

    [Fact]
    public void On_a_full_disk_a_present_waits_and_is_credited_once_there_is_room()
    {
        var before = Wallet;
        // The disk refuses from the first write on, then from the second, so crediting is cut off
        // at different points. The counter is interlocked because writes may come from several
        // threads.
        for (var failing = 1; failing <= 2; failing++)
        {
            var writes = 0;
            _game.Stage.DiskRefuses = _ => Interlocked.Increment(ref writes) >= failing;
            // A refusal must leave the wallet as it was and confirm nothing. Success is allowed
            // too; the sum at the end shows that the five hearts came only once over all rounds.
            if (!SLS.Instance!.TryApplyAdminBonuses(Player, _presents[..1], out var confirmed)) Assert.Equal((before, 0), (Wallet, confirmed.Count));
            _game.Kill();
            _game.LoadSave();
        }

        Assert.True(SLS.Instance!.TryApplyAdminBonuses(Player, _presents[..1], out _));
        Assert.Equal(before.Hearts + 5, Wallet.Hearts);
    }

    /// <summary>
    /// In turn: nothing at all, a null, the same id twice, a negative amount beside a good one, the
    /// id zero, and an amount too large to add. A delivery counts as a whole, so the good present
    /// in the mixed rows isn't credited either.
    /// </summary>
    public static TheoryData<AdminBonusGrant?[]> Spoiled => new()
    {
        Array.Empty<AdminBonusGrant>(),
        new AdminBonusGrant?[] { null },
        new AdminBonusGrant[] { new() { id = 5, diamonds = 1 }, new() { id = 5, diamonds = 1 } },
        new AdminBonusGrant[] { new() { id = 5, diamonds = 1 }, new() { id = 6, energy = -1 } },
        new AdminBonusGrant[] { new() { id = 0, diamonds = 1 } },
        new AdminBonusGrant[] { new() { id = 5, diamonds = int.MaxValue } },
    };

    [Theory]
    [MemberData(nameof(Spoiled))]
    public void Of_a_delivery_that_makes_no_sense_nothing_is_credited(AdminBonusGrant?[] grants)
    {
        var before = Wallet;
        Assert.False(SLS.Instance!.TryApplyAdminBonuses(Player, grants, out var confirmed));
        Assert.Equal((before, 0, 0), (Wallet, confirmed.Count, SLS.Data.AppliedAdminBonuses.Count));
    }

    [Fact]
    public void A_payment_is_credited_once_to_the_player_who_paid()
    {
        var hearts = Wallet.Hearts;
        var grant = new NativePaymentGrant
        {
            account = Account,
            owner_user_id = Player,
            order_id = "gp1-1",
            invoice_id = "12",
            purchase_id = "p",
            sku = "s",
            environment = "production",
            hearts = 50,
        };
        Assert.True(SLS.Instance!.TryApplyNativePayment(Account, grant, out var isNew));
        Assert.True(isNew);
        _game.Kill();
        _game.LoadSave();
        // After the kill the save is loaded but the identity isn't resolved yet, so the owner of
        // the payment can't be compared with the player and the payment has to wait.
        Assert.False(SLS.Instance!.TryApplyNativePayment(Account, grant, out _), "Nobody knows yet who plays.");
        foreach (var _ in Steps(PlayerIdentity.ResolveAtStartup(null, null, 0))) _game.Stage.Frames();
        // Repeating a payment succeeds, so it can be confirmed again, but isNew is false and the
        // sum stays at 50 more than before.
        Assert.True(SLS.Instance.TryApplyNativePayment(Account, grant, out isNew));
        Assert.Equal((false, hearts + 50), (isNew, Wallet.Hearts));

        // With another player on the device the same payment is refused, because it names its
        // owner.
        Preferences.SetText(PlayerIdentity.PrefUserId, "g_2");
        Assert.False(SLS.Instance.TryApplyNativePayment(Account, grant, out _));
    }

    [Fact]
    public void A_document_left_for_the_next_start_is_not_written_over()
    {
        var other = SaveSystems.EmptyDocument();
        other.Currencies.Hearts = 99;
        // Three refusals come first: a document without content, one with a text in place of the
        // hearts, and a good one that the disk won't take. None of them may stop the good attempt
        // that follows.
        Assert.False(SLS.Instance!.LeaveForNextStart("{}"));
        Assert.False(SLS.Instance.LeaveForNextStart(SaveText.Write(other).Replace("99", "\"many\"")));
        _game.Stage.DiskRefuses = _ => true;
        Assert.False(SLS.Instance.LeaveForNextStart(SaveText.Write(other)));
        _game.Stage.DiskRefuses = _ => false;

        Assert.True(SLS.Instance.LeaveForNextStart(SaveText.Write(other)));
        // Once the document is accepted, the running game may no longer store its own state or
        // credit anything, as that would replace the document or be lost with it. Flushing other
        // preferences must not bring the old save back either.
        SLS.ResourcesR3.HeartsR3.Value = 1;
        Assert.False(SLS.Instance.SaveNow());
        Assert.False(SLS.Instance.TryApplyAdminBonuses(Player, _presents, out _));
        Preferences.SetInt("flag", 1);
        Preferences.Flush();

        // The start takes the 99 hearts from the document and gives it the present player as
        // owner. After that saving works again.
        Assert.Equal((99, Player), (_game.Reload().ResourcesR3.HeartsR3.Value, SLS.Data.OwnerUserId));
        Assert.True(SLS.Instance!.SaveNow());
    }

    /// <summary>
    /// Makes a plain enumerator usable in a foreach, so that the caller can run frames after each
    /// step. A routine that is yielded inside is only handed on, not run.
    /// </summary>
    private static IEnumerable<object?> Steps(System.Collections.IEnumerator routine)
    {
        while (routine.MoveNext()) yield return routine.Current;
    }
}
