/*
 * Follows letters from the server's LetterBox to the window in the menu and on to a book, the chat
 * or nowhere, and also covers the device's own reminders and the registration of push tokens.
 * Letters come only to players in Russia, so most tests enter the menu through EnterMenuIn, wait
 * until the registration has written the box, and then change the box in the file. The box's
 * Opened count shows that the player's answer has come back to the server.
 */
using Newtonsoft.Json.Linq;
using Velmora.Backend.Server;
using Velmora.Game.Identity.Push;
using Velmora.Game.Shell.Notifications;

namespace Velmora.Features.Tests.Identity;

/// <summary>The game's servers write to the player, who follows or doesn't.</summary>
public sealed class PushTests : IDisposable
{
    /// <summary>
    /// Not read-only, because one test replaces it with a game that has all books. Dispose then
    /// ends the one that is here last.
    /// </summary>
    private TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    /// <summary>
    /// Null until the game has registered, which is why tests wait for it before they call Write.
    /// </summary>
    private JToken? Box => File.Exists(_game.PlayerFile) ? JObject.Parse(File.ReadAllText(_game.PlayerFile))["LetterBox"] : null;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("en", "A new chapter", "Take a look")]
    [InlineData("ru", "Новая глава", "Посмотреть")]
    public void A_message_of_a_new_chapter_opens_its_book(string language, string title, string open)
    {
        Device.Language = language;
        EnterMenuIn("RU");
        Stage.Until(() => Box is not null, what: "The registration");
        // Raises the number of chapters the player was last told of, so the server finds news in
        // the book.
        Write(box => box["Chapters"]!["sampler"] = 1);
        Stage.UntilText(title, 90);
        Stage.Run(1);
        Screens.Check(Stage, $"letter_{language}");
        Stage.Tap(open);
        Stage.Until(() => World.FindComponent<PreviewBookHandler>() is not null);
        Stage.Until(() => (int)Box!["Opened"]! == 1);

        // It isn't told again.
        Stage.Run(65);
        Assert.DoesNotContain(title, Stage.Texts);
    }

    [Fact]
    public void Who_was_away_for_days_hears_once_of_all_books_that_have_gone_on()
    {
        // The game from the field has to end before another one is started.
        _game.Dispose();
        _game = TestGame.Start(withAllBooks: true);
        EnterMenuIn("RU");
        Stage.Until(() => Box is not null, what: "The registration");
        Write(box => (box["Chapters"]!["cake"], box["Chapters"]!["harbor"]) = (1, 1));
        // The game is closed before the days go by, so the news gathers while nobody is there to
        // hear it.
        _game.Restart();
        Stage.Pass(TimeSpan.FromDays(3));
        // The server has a clock of its own, which must move by the same three days as the
        // stage's.
        _game.Server.Now = TestGame.Day.AddDays(3);
        EnterMenuIn("RU");
        Stage.UntilText("New chapters", 90);
        // One letter names both books, each on its own line.
        Assert.Contains("Hold the Cake!\nThe Quiet Lights", Stage.Texts);
    }

    [Fact]
    public void A_device_that_can_remind_keeps_quiet_while_the_game_is_played()
    {
        var device = new Reminders();
        PushController.Notifications = device;
        _game.EnterMenu();
        var reminders = World.FindComponent<PushController>()!;
        reminders.NotificationFirst_3hours();
        reminders.NotificationFirst_24hours();
        reminders.Notification_24hours_repeat(TimeSpan.FromMinutes(90), "Notification_Messages_2");
        // Each id comes from the delay: 3 and 24 for the hours, and 5400 for the 90 minutes in
        // seconds. The first reminder comes once and the others repeat daily. The second has the
        // same message as the first.
        Assert.Equal(
            [(3, 3, null, "We stopped at the best part. What happens next is up to you."), (24, 24, 24, device.Waiting[0].Message), (5400, 1.5, 24, "Somebody is still waiting for your answer.")],
            device.Waiting.Select(reminder => (reminder.Id, reminder.Delay.TotalHours, reminder.Repeat?.TotalHours, reminder.Message)));

        // Coming back, the player needs none of them.
        World.TellPause(true);
        Assert.Empty(device.Waiting);
    }

    [Fact]
    public void A_letter_may_lead_to_the_chat_or_nowhere()
    {
        var browser = new StageBrowser();
        Stage.Browser = browser;
        EnterMenuIn("RU");
        Stage.Until(() => Box is not null, what: "The registration");
        // The empty link offers only OK, and the angle brackets have to appear as they are instead
        // of being read as markup.
        Write(box => box["Waiting"] = JArray.Parse("""[{ "Title": "Hello", "Text": "All is well. <b>", "Link": "" }]"""));
        Stage.UntilText("All is well. <b>", 90);
        Stage.Tap("OK");
        // Closing a letter that leads nowhere counts as opened too.
        Stage.Until(() => (int)Box!["Opened"]! == 1);

        Write(box => box["Waiting"] = JArray.Parse("""[{ "Title": "Hello", "Text": "Pip has a question.", "Link": "ask=1&x" }]"""));
        Stage.UntilText("Pip has a question.", 90);
        Stage.Tap("Take a look");
        // The chat asks for the age first; the link has to survive that window.
        Stage.UntilText("I’m 18 or older");
        Stage.Tap("I’m 18 or older");
        // The link travels as one parameter of the address, so its own = and & have to be escaped.
        Stage.Until(() => browser.Address.Contains("dl=ask%3D1%26x"));
    }

    [Fact]
    public void Letters_wait_for_whoever_reads_and_come_one_after_the_other_even_after_a_new_start()
    {
        EnterMenuIn("RU");
        Stage.Until(() => Box is not null, what: "The registration");
        _game.OpenBook("sampler", 1);
        Write(box => box["Waiting"] = JArray.Parse("""[{ "Title": "One", "Text": "The first.", "Link": "book/sampler" }, { "Title": "Two", "Text": "The second." }]"""));
        Stage.Run(70);
        // While a book is open the letters aren't even fetched: both still lie on the server.
        Assert.Equal(2, Box!["Waiting"]!.Count());

        _game.LeaveBook();
        Stage.UntilText("The first.", 90);
        // Both have been fetched together by now, but the second waits until the first is done
        // with, and also while the book's preview is open.
        Assert.DoesNotContain("The second.", Stage.Texts);
        Stage.Run(1);
        Stage.Tap("Take a look");
        Stage.Until(() => World.FindComponent<PreviewBookHandler>() is not null);
        Stage.Run(3);
        Assert.DoesNotContain("The second.", Stage.Texts);

        // The server has forgotten it by now.
        _game.Kill();
        EnterMenuIn("RU");
        // Only the game itself can still know this letter, so it must have been stored before the
        // kill.
        Stage.UntilText("The second.");
    }

    [Fact]
    public void Outside_Russia_nobody_is_written_to()
    {
        EnterMenuIn("PT");
        Stage.Run(40);
        // Not even a token is made, so the server has no box to write into.
        Assert.Equal("", VelmoraPushManager.Service.Token);
        Assert.Null(Box);
    }

    /// <summary>
    /// Only the first bar separates the number from the link, so a later one stays in it. An empty
    /// number is allowed. No bar, an empty link, a line break or the address of an unknown book
    /// leaves nothing for the chat.
    /// </summary>
    [Theory]
    [InlineData("123|story=5&x=|y", "story=5&x=|y")]
    [InlineData("|hello", "hello")]
    [InlineData("42", null)]
    [InlineData("-1|", null)]
    [InlineData("1|book/nobody knows it", null)]
    [InlineData("1|a\nb", null)]
    public void What_isnt_about_a_book_waits_for_the_chat(string payload, string? link)
    {
        EnterMenuIn("PT");
        VelmoraPushManager.Instance!.OnPushClickedFromAndroid(payload);
        Stage.Run(1);
        Assert.Equal(link, AIChatWebView.PendingDeepLink);
        Assert.Null(World.FindComponent<PreviewBookHandler>());
    }

    [Fact]
    public void A_token_counts_as_registered_only_when_it_was_sent()
    {
        var service = new Changing();
        VelmoraPushManager.Service = service;
        // The delay is longer than the 0.3 below, so the token changes while the first
        // registration is still on its way.
        _game.Server.Faults["register-unity"] = new Fault.Slow(TimeSpan.FromSeconds(0.5));
        EnterMenuIn("PT");
        service.Token = "first";
        Stage.Run(0.3f);
        service.Token = "second";
        // The answer belongs to the token that was sent, not to the one the service has by now.
        // Noting "second" here would keep it from being registered.
        Stage.Until(() => Preferences.GetText("vm_push_last_fcm_token") == "first");
        Stage.Until(() => Preferences.GetText("vm_push_last_fcm_token") == "second");
        // Each of the two tokens has reached the server and left a file there.
        Assert.Equal(2, Directory.GetFiles(_game.PlayersFolder).Count(file => File.ReadAllText(file).Contains("DeviceOwner")));
    }

    /// <summary>
    /// The country has to be set before the menu is entered, because it decides whether the game
    /// registers.
    /// </summary>
    private void EnterMenuIn(string country)
    {
        _game.Server.Faults["/json"] = new Fault.Instead($$"""{"country":"{{country}}","timezone":"UTC"}""");
        _game.EnterMenu();
    }

    /// <summary>
    /// Hands the box to the caller for changing in place and writes the whole file back. Throws
    /// when the player has no file yet.
    /// </summary>
    private void Write(Action<JToken> change)
    {
        var all = JObject.Parse(File.ReadAllText(_game.PlayerFile));
        change(all["LetterBox"]!);
        File.WriteAllText(_game.PlayerFile, all.ToString());
    }

    /// <summary>
    /// Keeps reminders in a list instead of handing them to a device, so a test can see what would
    /// be shown and when.
    /// </summary>
    private sealed class Reminders : ILocalNotifications
    {
        public List<LocalNotification> Waiting { get; } = [];

        public void Send(LocalNotification notification) => Waiting.Add(notification);

        public void CancelAll() => Waiting.Clear();
    }

    /// <summary>
    /// A push service whose token the test changes at will, as a platform may do while the game
    /// runs.
    /// </summary>
    private sealed class Changing : IPushService
    {
        public bool IsAllowed => true;

        public string Token { get; set; } = "";

        public void Connect()
        {
        }

        public string? TakeOpened() => null;
    }
}
