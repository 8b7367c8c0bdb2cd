using System.Diagnostics.CodeAnalysis;
using Velmora.Backend.Server;

namespace Velmora.Playing;

/// <summary>The whole game without a window, its servers behind real HTTP included.</summary>
internal class PlayedGame : IDisposable
{
    /// <summary>When the servers begin, whatever day it is: an ordinary one, on which no feast or weekend brings an offer of its own.</summary>
    public static readonly DateTimeOffset Day = new(2026, 12, 22, 12, 0, 0, TimeSpan.Zero);

    private readonly string _content;
    private readonly string _cache;

    /// <param name="content">What the servers hand out; by default what the game ships with.</param>
    /// <param name="cache">Where they keep what they have built of the books.</param>
    public PlayedGame(TestStage stage, string? content = null, string? cache = null)
    {
        (Stage, _content, _cache) = (stage, content ?? Folders.Content, cache ?? Path.Combine(Folders.Cache, "server"));
        StartServers();
        Prepare();
    }

    /// <summary>Frames, taps and what is to be seen.</summary>
    public TestStage Stage { get; }

    /// <summary>What the game speaks to; can be told to fail.</summary>
    public BackendServer Server { get; private set; }

    /// <summary>Where the servers keep what they know of each player: beside the computer's own folders. Each computer has its own.</summary>
    public string PlayersFolder => Path.Combine(Path.GetDirectoryName(Folders.Data)!, $"players-{Path.GetFileName(Folders.Data)}");

    /// <summary>Where they write down what the game reports, for all computers of this player.</summary>
    public string ReportsFolder => Path.Combine(Path.GetDirectoryName(Folders.Data)!, "reports");

    /// <summary>Lets a part of the game speak that is shown without its start.</summary>
    public static void ReadTexts()
    {
        var texts = new LocalizController();
        World.Add(new SceneObject("Texts") { texts });
        texts.Init();
    }

    /// <summary>Goes through the start of the game, as somebody who has played before.</summary>
    /// <param name="keepCalendar">The day's present waits in the menu.</param>
    /// <param name="keepFreeStory">There is a free story today.</param>
    /// <param name="keepOffers">Offers may come.</param>
    /// <param name="keepGoals">Goals are still to be reached.</param>
    public void EnterMenu(bool keepCalendar = false, bool keepFreeStory = false, bool keepOffers = false, bool keepGoals = false)
    {
        if (!keepOffers) ServerManager.ServerStoriesJSONDataEvent.Add(index => index.Offers = null);
        if (!keepCalendar) ServerManager.ServerStoriesJSONDataEvent.Add(index => index.CalendarJsonData!.ToEnableCalendar = index.CalendarJsonData.VipCalendarEnabled = false);
        // One chapter of the only book would cost nothing.
        if (!keepFreeStory) Server.Faults["/api/free_story/"] = new Fault.Status(503);
        Preferences.SetInt("VM_SessionNumber", 9);
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        Preferences.SetText(OnboardingTasteQuestion.PrefAnswer, "choice");
        var isInMenu = false;
        GameController.OnInit.Add(() => isInMenu = true);
        GameStart.Run();
        Stage.Until(() => isInMenu, 60, "The menu");
        if (!keepGoals) SLS.Data.ReachedGoals = [.. Goal.All.Select(goal => goal.Name)];
        SLS.Save();
        Stage.Run(3);
    }

    /// <summary>Opens a book as somebody who has chosen looks and name before.</summary>
    public void ReadOn(string book)
    {
        if (SLS.Data.Books.Find(book) is null)
        {
            var record = new BookLoadData(book) { PlayerName = "Wren" };
            record.SetSnapshot(ESnapshotType.LastDialogPhrase, new StorySnapshot());
            BookInfo.SetBookData(book, record);
        }

        var isOpen = false;
        UIManager.Instance!.LoadBook(book, opened => isOpen = opened);
        Stage.Until(() => isOpen, 60, "The book");
    }

    public virtual void Dispose() => Server.Dispose();

    [MemberNotNull(nameof(Server))]
    protected void StartServers()
    {
        Server = BackendServer.Start(_content, _cache, PlayersFolder, reportsFolder: ReportsFolder);
        Server.Now = Day;
    }

    /// <summary>What a program does before the game.</summary>
    protected void Prepare()
    {
        GameStart.Prepare();
        BuiltInServers.AnswerAt(Server.Address, Server.Secret);
    }
}
