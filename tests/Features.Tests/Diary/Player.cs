using Velmora.Backend.Server;
using Velmora.Game.Story.Ending;

namespace Velmora.Features.Tests.Diary;

/// <summary>
/// Somebody who has been given this game, and what they do with it. What comes by itself meanwhile is dealt with and written down; each
/// day ends with a look at it, see <see cref="GoesToBed"/>.
/// </summary>
internal sealed partial class Player : IDisposable
{
    private const int Month = 3;

    private readonly TestGame _game = TestGame.Start(withAllBooks: true);
    private readonly StageBrowser _browser = new();
    private readonly string _home = Folders.Data;
    private readonly bool _onlyReads;
    private bool _isPlaying;
    private int _today;

    /// <param name="onlyReads">Takes presents, and closes whatever else comes by itself without a look at it.</param>
    public Player(bool onlyReads = false)
    {
        _onlyReads = onlyReads;
        Stage.Browser = _browser;
        Log.Written += NoteFault;
    }

    public int Hearts => _game.Hearts;

    public DateTime Now => Stage.UtcNow;

    /// <summary>The ids of all players of whom the servers of this computer know something.</summary>
    public IEnumerable<string> KnownToServers => Directory.GetFiles(_game.PlayersFolder).Select(file => Path.GetFileNameWithoutExtension(file));

    public bool IsSubscriber => UIManager.Instance!.ActiveVipInHud;

    private TestStage Stage => _game.Stage;

    public void Dispose()
    {
        Log.Written -= NoteFault;
        _hasLeft.Set();
        Device.MachineId = _testMachine;
        _game.Dispose();
    }

    /// <summary>Ends the day before, and starts the game on another one after work.</summary>
    public void StartsOn(int day)
    {
        if (_isPlaying) GoesToBed();
        _today = day;
        Starts(hour: 18);
    }

    /// <summary>Starts the game once more on the same day.</summary>
    public void StartsAgainLater() => Starts(hour: 22);

    /// <summary>Begins a book or goes on with it, and reads a chapter to its end.</summary>
    public void Reads(string book)
    {
        OpensPreview(book);
        Stage.Tap(new[] { "Start reading", "Next chapter", "Continue" }.First(Stage.Texts.Contains));
        ReadsToTheEnd();
    }

    /// <summary>Begins a book once more, and keeps the playthrough that there is.</summary>
    public void BeginsBeside(string book)
    {
        OpensPreview(book);
        Stage.Tap("+");
        Stage.Run(1);
        Stage.Tap("Start reading");
        ReadsToTheEnd();
    }

    /// <summary>Begins a book anew, with another hero, and reads its first chapter.</summary>
    public void BeginsAnew(string book)
    {
        UIManager.Instance!.LoadBook(book, toRestart: true, toRestartCurrentChapter: false, rereadChapter: 0);
        ReadsToTheEnd();
    }

    public void BuysTheOffer()
    {
        Stage.Tap(UIManager.Instance!.offerBannersParent.Owner);
        Stage.Run(1);
        Stage.Tap(World.FindComponent<OfferPopUpHandler>()!.priceText.Owner);
        // In Russia, offers are sold on the payment page.
        if (GlobalTime.CountryCod == "RU") PaysOnThePage(Purchaser.GetOfferInAppData(OfferJournalManager.GetActiveOffer()!)!.marketID!);
        else Pays();
    }

    public void Buys(string pack)
    {
        Orders(pack);
        Pays();
    }

    /// <summary>Solves a level of the lamps, and leaves.</summary>
    public void PlaysWithTheLamps()
    {
        Stage.Tap(World.Find("Puzzle")!);
        Stage.Run(1);
        Stage.Until(() => !CogmereRunner.Installed!._curtain.Active, what: "The player's turn");
        GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
        var next = CogmereRunner.Installed!._nextButton.Owner;
        Stage.Until(() => next.IsActiveInTree, what: "The end of the level");
        Stage.Tap(next);
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        GoesHome();
    }

    public void BuysARug()
    {
        Stage.Tap("Room");
        Stage.Run(1);
        foreach (var button in new[] { "Rug", "360", "Buy", "Keep here" })
        {
            Stage.Tap(button);
            Stage.Run(0.6f);
        }

        GoesHome();
    }

    public void LooksAtTheCards()
    {
        Stage.Tap(World.Find("Collections")!);
        Stage.Until(() => !CardsController.IsLoadingCard, what: "The cards' pictures");
        Stage.Run(1);
    }

    public void LooksIntoTheChat()
    {
        EntersTheChat();
        GoesHome();
    }

    private void EntersTheChat()
    {
        Stage.Tap("Chat");
        Stage.Run(0.5f);
        if (!ChatAgeGate.IsConfirmed) Stage.Tap("I’m 18 or older");
        Stage.Until(() => _browser.Address.Contains("/tvlane/mobile.php") && World.Find("WebPageCover") is null, what: "The chat's page");
        Stage.Run(0.5f);
    }

    public void StartsOver()
    {
        Stage.Tap(World.Find("Settings")!);
        Stage.Run(1);
        World.FindComponent<SettingsPopUp>()!.OnClickResetProgress();
        Confirms("AskWindowYesButton", "SettingsClearProgressResult");
    }

    public void DeletesTheAccount()
    {
        AccountDeletion.AskAndDelete();
        Confirms("account_delete_confirm", "account_delete_done");
    }

    /// <summary>The game ends in the middle of everything.</summary>
    public void LosesPower()
    {
        NoteReports();
        var faults = _faults.Count;
        _game.Kill();
        // What can't be written any more is no fault of the game.
        _faults.RemoveRange(faults, _faults.Count - faults);
        _isPlaying = false;
    }

    /// <param name="zone">As in "Europe/Paris". From now on all hours are those of the clocks there.</param>
    public void TravelsTo(string zone) => Stage.Zone = TimeZoneInfo.FindSystemTimeZoneById(zone);

    private void Starts(int hour)
    {
        Leaves();
        Wait(TimeSpan.FromMinutes(Math.Max(10, (Moment(_today, hour) - Stage.UtcNow).TotalMinutes)));

        SitsDown();
        _game.Server.Faults["/free_story/"] = null;
        _game.Server.Faults["/json"] = new Fault.Instead($$"""{ "country": "{{Country}}", "timezone": "{{Stage.Zone.Id}}" }""");
        _game.Server.Faults["/store-billing/"] = HasSecondStore ? null : new Fault.Status(500);
        _game.Server.Faults["/vip_status.php"] = ToldVipUntil is { } until
            ? new Fault.Instead($$"""{ "success": true, "active": true, "vip_until": {{new DateTimeOffset(until).ToUnixTimeSeconds()}} }""") : null;
        var isInMenu = false;
        GameController.OnInit.Add(() => isInMenu = true);
        GameStart.Run();
        if (!Preferences.Has(InitStart.ShowPolicyNewKey))
        {
            Stage.UntilText("Accept and come in");
            Stage.Tap("Accept and come in");
        }

        Stage.Until(() => isInMenu, 60, "The menu");
        _isPlaying = true;
        LooksAround();
    }

    private DateTime Moment(int day, double hour) => TimeZoneInfo.ConvertTimeToUtc(new DateTime(2027, Month, 1).AddDays(day - 1).AddHours(hour), Stage.Zone);

    private void SetServersClock() => _game.Server.Now = TimeZoneInfo.ConvertTime(new DateTimeOffset(Stage.UtcNow), Stage.Zone);

    private void Leaves()
    {
        if (!_isPlaying) return;
        NoteReports();
        Assert.True(Stage.Close());
        _hasLeft.Set();
        _isPlaying = false;
    }

    private void OpensPreview(string book)
    {
        PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)!.SetValues(book).Show();
        Stage.Run(1);
    }

    /// <summary>Begins with the open chapter, and skips most of it: there are other tests for that.</summary>
    private void ReadsToTheEnd()
    {
        BeginsToRead();
        Ends();
    }

    private void BeginsToRead()
    {
        Stage.Until(() => UIManager.Instance!.currentMenuState == MenuStates.OnReadingStories && (_game.Reader.isIntroModeFinished || World.Find("ChooseYourLook") is not null), 60, "The story");
        Stage.Run(1);
        if (World.Find("ChooseYourLook") is not null) _game.BeginAs("Wren");
        for (var taps = 0; taps < 4; taps++) _game.Tap();
    }

    private void Ends()
    {
        Wait(TimeSpan.FromMinutes(12));
        var (book, chapter) = (_game.Reader.BookID, _game.Reader.GetCurrentChapterN());
        _game.Reader.EndCurrentChapter(isEndBook: chapter == BookInfo.GetAvailableChapters(book));
        LooksAround();
        Stage.Tap("To the menu");
        LooksAround();
        GoesHome();
    }

    private void Wait(TimeSpan time)
    {
        Stage.Pass(time);
        SetServersClock();
    }

    private void Pays()
    {
        Stage.Run(1);
        Stage.Tap("Pay");
        Stage.Run(2);
        Stage.Tap("OK");
        Stage.Run(1);
    }

    private void Confirms(string answer, string outcome)
    {
        Stage.UntilText(Localiz.G(answer));
        Stage.Tap(Localiz.G(answer));
        Stage.UntilText(Localiz.G(outcome));
        Stage.Run(1);
        Stage.Tap("OK");
        Stage.Run(1);
        // The settings are open behind it, and perhaps a reward that the old progress had earned.
        for (; Overlays.Top is not null; Stage.Run(1)) Answers();
    }

    private void GoesHome()
    {
        TriggerMediator.Instance!.OnHomeButtonClicked();
        LooksAround();
    }
}
