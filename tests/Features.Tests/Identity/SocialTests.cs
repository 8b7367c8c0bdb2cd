/*
 * Takes a player through the social windows: joining the circle, rewards, invitation codes, the
 * profile and the policy. The tests enter the menu, which creates the static Social_Module, then
 * open windows through its UIController or by passing chapters, and look at texts, hearts and
 * tickets. Joining uses the real test server, through GoToCircle and Post. For codes there is none
 * that answers, so tests listen through ServerApi.Requested and call its callbacks themselves.
 */
using Newtonsoft.Json.Linq;
using Velmora.Backend.Server;
using Velmora.Game.Identity.Social.Uncalled;
using Velmora.Game.Identity.Social.Windows;

namespace Velmora.Features.Tests.Identity;

/// <summary>The player among other readers: a name, the readers' circle, and invitations.</summary>
public sealed class SocialTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    private readonly StageBrowser _browser = new();

    private TestStage Stage => _game.Stage;

    /// <summary>
    /// Exists only once the menu has been entered or a test has made a module itself.
    /// </summary>
    private static Social_Module Module => Social_Module.Instance!;

    private static Social_UserData User => Module.Data!.userData;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Who_joins_the_circle_is_rewarded_once_though_two_answers_say_so()
    {
        Stage.Browser = _browser;
        _game.EnterMenu();
        var (hearts, tickets) = (_game.Hearts, SLS.ResourcesR3.TicketsR3.Value);
        GoToCircle();
        Stage.Until(() => _browser.Address.Contains("/circle"));
        // The name has a bar in it on purpose, because bars also separate the parts of the
        // messages that carry it.
        Post(_browser.Address, "me", ("name", "Ada | Lovelace"), ("face", ""));
        Post(_browser.Address, "join");
        // Delays the answer about the membership, so that the requests caused by closing the page
        // and by the returning focus are on their way together.
        _game.Server.Faults["inGroup"] = new Fault.Slow(TimeSpan.FromSeconds(0.3));
        _browser.Say("close_chat");
        Stage.Until(() => User.authorized);
        World.TellFocus(false);
        World.TellFocus(true);
        World.TellFocus(true);
        Stage.UntilText("Continue");
        Stage.Run(2);
        Screens.Check(Stage, "social_group_joined");
        Assert.Equal((hearts + 10, tickets + 1), (_game.Hearts, SLS.ResourcesR3.TicketsR3.Value));
        // The name is divided at its first blank, and the bar survives in the second part.
        Assert.Equal(("Ada", "| Lovelace"), (User.firstName, User.lastName));
        Assert.Equal("Ada | Lovelace", AIChatWebView.GetPlayerName());
        Stage.Tap("Continue");
        Stage.Until(() => Overlays.IsMenuFree);

        _game.Restart();
        _game.EnterMenu();
        Module.UIController.ShowProfileUI();
        Stage.Run(1);
        Screens.Check(Stage, "social_profile_member");
        // The reward was stored as given, so neither the restart nor an explicit try brings it
        // again.
        Assert.False(Social_API.TryGiveGroupBonus());
        Assert.Equal(hearts + 10, _game.Hearts);
    }

    [Fact]
    public void Where_no_page_can_be_shown_the_way_leads_through_the_players_own_browser()
    {
        _game.EnterMenu();
        var hearts = _game.Hearts;
        GoToCircle();
        // No browser is set on the stage here, so the page's address goes to the device.
        Stage.Until(() => Device.LastAddress.Contains("/circle"));
        // The player is away in the browser while joining. Only the focus coming back makes the
        // game ask whether it has happened.
        World.TellFocus(false);
        Post(Device.LastAddress, "me", ("name", "Ada"));
        Post(Device.LastAddress, "join");
        World.TellFocus(true);
        Stage.Until(() => _game.Hearts == hearts + 10);
        Stage.Until(() => User.firstName == "Ada");
    }

    [Fact]
    public void Who_comes_back_without_having_joined_may_try_again()
    {
        Stage.Browser = _browser;
        _game.EnterMenu();
        var hearts = _game.Hearts;
        GoToCircle();
        Stage.Until(() => _browser.Address.Contains("/circle"));
        _browser.Say("close_chat");
        // Closing the page proves nothing; the server has been asked and knows of no membership.
        Stage.UntilText("We can’t see you in the circle yet");
        Stage.Press(Key.Escape);
        Stage.Until(() => Overlays.IsMenuFree);
        Assert.Equal(hearts, _game.Hearts);
    }

    [Fact]
    public void Rewards_come_one_after_the_other_and_are_given_when_they_are_taken()
    {
        _game.EnterMenu();
        var hearts = _game.Hearts;
        // An empty list mustn't open a window or hold up the next call.
        Module.UIController.ShowRewards([]);
        Module.UIController.ShowRewards(
        [
            new ReciveRewardData { rewardType = "referral_registration", data = new() { diamonds = 3 }, referralData = new() { id = 7, gender = "female" } },
            new ReciveRewardData { rewardType = "compensation", data = new() { tickets = 1 } },
        ]);
        Stage.UntilText("Reader 7 has joined with your code.");
        // Showing a reward doesn't credit it yet.
        Assert.Equal(hearts, _game.Hearts);
        Stage.Tap("Continue");
        // A tap right after the button mustn't credit the first reward again, which the 3 hearts
        // below confirm.
        Stage.Tap(TestGame.Anywhere);
        Stage.UntilText("We’re sorry");
        Assert.Equal(hearts + 3, _game.Hearts);
        Stage.Press(Key.Escape);
        Stage.Until(() => Overlays.IsMenuFree);
        // The second reward is a ticket, so the hearts stay at 3 more than before.
        Assert.Equal(hearts + 3, _game.Hearts);
    }

    [Fact]
    public void The_server_hears_of_a_taken_reward_when_it_is_on_the_disk_and_its_second_offer_brings_nothing()
    {
        _game.EnterMenu();
        Stage.Run(2);
        var hearts = _game.Hearts;
        var told = new List<string>();
        Module.ServerApi.Requested = (name, _) => told.Add(name);
        // The same reward, with id 5, is offered three times: with a full disk, then with a
        // working one, then once more. The hearts rise only in the first round. The server is told
        // in the second and third, so it can stop offering a reward whose first report was lost.
        foreach (var isFull in (bool[])[true, false, false])
        {
            Stage.DiskRefuses = _ => isFull;
            Module.UIController.ShowRewards([new ReciveRewardData { id = 5, rewardType = "compensation", data = new() { diamonds = 3 } }]);
            Stage.Press(Key.Escape);
            Stage.Run(3);
            // Remove both tells whether the report was made and takes it out, so that the next
            // round counts only its own.
            Assert.Equal((hearts + 3, !isFull), (_game.Hearts, told.Remove("SendRewardReceive")));
        }
    }

    [Fact]
    public void A_code_that_nobody_can_check_is_said_to_wait()
    {
        // Switched on before the menu is entered, because the question about a code comes with the
        // entry.
        Settings.ReferralSystem = true;
        _game.EnterMenu();
        Stage.UntilText("Has somebody invited you?");
        Stage.Tap(World.FindComponent<Social_WelcomeUI_Code>()!.Owner.FindBelow("Code")!);
        Stage.Type("abc");
        Assert.Contains("ABC", Stage.Texts);
        Stage.Tap("Continue");
        Stage.UntilText("Nobody can check codes at the moment");
        Stage.Run(0.5f);
        Stage.Tap("Continue");
        Stage.Until(() => Overlays.IsMenuFree);
        // An unchecked code still ends the first entry, so the player isn't held at this question.
        Assert.True(Module.Data!.firstEntryMade);
    }

    [Fact]
    public void A_server_that_knows_the_code_rewards_it_and_tells_who_has_come()
    {
        Settings.ReferralSystem = true;
        _game.EnterMenu();
        // Marks the question as answered; the loop after it closes whatever the start has opened.
        Module.Data!.firstEntryMade = true;
        while (!Overlays.IsMenuFree) Stage.Press(Key.Escape);
        var requests = new List<(string Name, JObject Parameters)>();
        Module.ServerApi.Requested = (name, parameters) => requests.Add((name, parameters));
        (User.id, User.token) = (1234, "secret");
        Module.UIController.ShowProfileUI();
        // Opening the profile makes these two requests, in this order.
        Assert.Equal(["SendReferralCheck", "SendRewardCheck"], requests.Select(request => request.Name));
        User.referralsData = [new() { id = 77 }];
        // Plays the server's answer. The window has to redraw itself from referralsData, and a
        // reader without a name is shown by number.
        Module.ServerApi.ReferralCallback!();
        Stage.UntilText("Reader 77");

        Stage.Run(0.5f);
        Stage.Tap(World.FindComponent<Social_ProfileUI>()!.Owner.FindBelow("Code")!);
        Stage.Type("lamp42");
        Stage.Tap("Send the code");
        // Nothing answers yet, so the window stays in this state until the callback below.
        Stage.UntilText("Checking the code…");
        Screens.Check(Stage, "social_profile_checking");
        var sent = requests[^1].Parameters;
        Assert.Equal(("LAMP42", 1234, "secret"), ((string?)sent["referral_code"], (int)sent["auth_data"]!["id"]!, (string?)sent["auth_data"]!["secret_token"]));
        // The open token has nine characters: a digit first, then eight digits or letters.
        Assert.Matches("^[0-9][0-9A-Za-z]{8}$", (string)sent["auth_data"]!["open_token"]!);

        var hearts = _game.Hearts;
        Module.ServerApi.RefCodeSuccessCallback!("Ada", "", 1);
        Stage.UntilText("The code is good.");
        Stage.Run(0.5f);
        Stage.Tap("Continue");
        // The amount is read from the module's data, so the test holds when the bonus changes.
        Stage.Until(() => _game.Hearts == hearts + Module.Data.rewardData.registrationBonus.diamonds);
    }

    [Fact]
    public void A_profile_from_which_the_subscription_was_bought_offers_it_no_more()
    {
        _game.EnterMenu();
        while (!Overlays.IsMenuFree) Stage.Press(Key.Escape);
        Module.UIController.ShowProfileUI();
        Stage.Run(1);
        var button = Localiz.G("profile_activate_text");
        Stage.Tap(button);
        Stage.Run(1);
        // The three steps of buying, each with time for the next window to come up.
        foreach (var answer in (string[])["Month", "Pay", "OK"])
        {
            Stage.Tap(answer);
            Stage.Run(2);
        }

        // The profile has stayed open throughout, so it must have redrawn itself to lose the
        // button.
        Assert.NotNull(World.FindComponent<Social_ProfileUI>());
        Assert.DoesNotContain(button, Stage.Texts);
    }

    [Fact]
    public void A_profile_that_is_asked_for_while_it_still_fades_comes_back()
    {
        _game.EnterMenu();
        while (!Overlays.IsMenuFree) Stage.Press(Key.Escape);
        Module.UIController.ShowProfileUI();
        Stage.UntilText("Profile");
        Stage.Press(Key.Escape);
        // No time passes between the key and this call, so the window is still fading out. It has
        // to come back instead of being taken for an open one and then vanishing.
        Module.UIController.ShowProfileUI();
        Stage.Run(1);
        Assert.Contains("Profile", Stage.Texts);
    }

    [Fact]
    public void After_some_chapters_readers_are_asked_to_the_circle_and_to_invite_others_once()
    {
        _game.EnterMenu();
        // Switched on only after the entry, so the question about a code doesn't come up here.
        Settings.ReferralSystem = true;
        Module.OnPassChapter(3);
        Stage.UntilText("Join the readers’ circle");
        Stage.Tap("Later");
        Stage.Until(() => Overlays.IsMenuFree);

        // Without a code there is nothing to invite with.
        Module.OnPassChapter(4);
        Stage.Run(1);
        Assert.True(Overlays.IsMenuFree);
        User.referralCode = "LAMP42";
        // Moves on to another day and another visit, so that the earlier request can't hold this
        // one back.
        Stage.Pass(TimeSpan.FromDays(1));
        Greetings.BeginVisit();
        Module.OnPassChapter(5);
        Stage.UntilText("LAMP42");
        Stage.Tap("Share");
        Stage.UntilText("Write an e-mail");
        Stage.Tap("Write an e-mail");
        Stage.UntilText("The reward comes as soon as somebody enters the code.");
        // The address has no recipient; the player chooses one in the mail program.
        Assert.StartsWith("mailto:?body=", Device.LastAddress);
        Stage.Tap("Continue");
        // Both requests have been shown by now, and neither returns, though the circle was only
        // put off with "Later".
        Module.OnPassChapter(6);
        Stage.Run(1);
        Assert.True(Overlays.IsMenuFree);
    }

    [Fact]
    public void With_the_module_switched_off_the_start_waits_for_nothing()
    {
        // No menu is entered here: the module is put together by hand, with fresh data and nothing
        // to sign in with.
        var isDone = false;
        var module = new Social_Module();
        World.Add(new SceneObject("Social") { module });
        module.Init(new Social_Data(), null, () => isDone = true);
        // The stage hasn't run since Init, so the callback must have come during the call.
        Assert.True(isDone);
        Social_Module.OnPassStory();
        Social_Module.OnPurchase();
        // The static calls find the module through its instance. A finished story is still
        // counted, while a purchase leaves its mark unset.
        Assert.Equal((1, false), (module.Data!.userData.storiesPass, module.Data.firstPurchaseMade));
    }

    [Fact]
    public void A_message_of_the_platform_is_cut_at_its_first_line_only()
    {
        _game.EnterMenu();
        // The message's name ends at the first bar; the one inside "A|B" belongs to the JSON.
        Module.Receiver.ReciveData("""authInfo|{"response":[{"first_name":"A|B","last_name":"C","id":5,"photo_100":""}]}""");
        Assert.Equal("A|B", User.firstName);
        // No bar, broken JSON, a null answer, a list instead of an object and an unknown name:
        // each is passed over without an exception and without touching the player's data.
        foreach (var nonsense in new[] { "", "authInfo", "authInfo|{", "authInfo|{\"response\":null}", "groupInfo|[]", "what|{}" }) Module.Receiver.ReciveData(nonsense);
        Assert.Equal("A|B", User.firstName);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Every_window_fits(string language)
    {
        Device.Language = language;
        Settings.ReferralSystem = true;
        _game.EnterMenu();
        Stage.Until(() => World.FindComponent<Social_WelcomeUI_Code>() is not null);
        Check("welcome");
        User.referralCode = "LAMP42";
        // The six mix the states of a row: 1 and 3 have done nothing, 2 has finished a story, 5
        // has bought, 4 and 6 both. Only 5 and 6 have a name, and a long one, to try the width.
        User.referralsData = [.. Enumerable.Range(1, 6).Select(number => new Social_ReferralsData { id = number, storyPassed = number % 2 == 0, firstPurchaseMade = number > 3, first_name = number > 4 ? "Wilhelmina" : "", last_name = "Featherstonehaugh" })];
        Module.UIController.ShowGroupUI(null);
        Check("group");
        Module.UIController.ShowInviteUI();
        Check("invite");
        Module.API.SendReferralCode("LAMP42");
        Check("share");
        Module.UIController.ShowProfileUI();
        Check("profile");
        Module.UIController.ShowWelcomUI(null);
        Check("welcome_policy");
        // Opened directly, because this window belongs to iOS and wouldn't come up by itself here.
        SocialWindow.Open(new Social_WelcomeUI_ATT_iOS(null));
        Check("tracking");
        SocialWindow.Open(new Social_ProfileReward("7", "", genre: 1));
        Check("profile_reward");
        foreach (var type in new[] { "compensation", "competition_reward", "referral_first_buy", "referral_registration_self" })
        {
            Module.UIController.ShowRewards([new ReciveRewardData { rewardType = type, data = new() { diamonds = 10, tickets = 2 } }]);
            Check(type);
        }

        // Takes the picture once the window has settled and then closes everything, so each window
        // starts from a free menu.
        void Check(string window)
        {
            Stage.Run(1);
            Screens.Check(Stage, $"social_{window}_{language}");
            while (!Overlays.IsMenuFree)
            {
                Stage.Press(Key.Escape);
                Stage.Run(0.5f);
            }
        }
    }

    [Fact]
    public void Nobody_goes_on_without_having_agreed()
    {
        _game.EnterMenu();
        var hasAgreed = false;
        Module.ShowPolicy(firstEntryMade: false, () => hasAgreed = true);
        Stage.Run(1);
        Screens.Check(Stage, "social_policy");
        // Escape closes the other windows of these tests, but this one has to stay until the
        // player agrees.
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.False(Overlays.IsMenuFree);
        Stage.Tap("Continue");
        Stage.Until(() => hasAgreed);
        Stage.Until(() => Overlays.IsMenuFree);
    }

    private void GoToCircle()
    {
        Module.UIController.ShowGroupUI(null);
        Stage.UntilText("Join");
        Stage.Tap("Join");
    }

    /// <summary>What the page's script does.</summary>
    private void Post(string page, string what, params (string, object?)[] form)
    {
        // Takes everything after the name, so the token has to be the last parameter of the
        // address. It is unescaped because a header carries it as it is.
        var token = Uri.UnescapeDataString(page.Split("game_token=")[1]);
        using var call = new ServerRequest("[Test] page", $"{Settings.GameApiHost}/circle/{what}", 5) { Form = form, Headers = [("Authorization", $"Bearer {token}")] }.Send();
        // The request makes progress only while the stage runs. Waiting here also keeps posts in
        // order, so a name is stored before the player joins.
        Stage.Until(() => call.IsDone);
        Assert.True(call.Succeeded);
    }
}
