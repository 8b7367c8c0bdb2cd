using Velmora.Backend.Server;
using Velmora.Engine.Testing;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>The whole game without a window, its servers included.</summary>
internal sealed class PlayedGame : IDisposable
{
    private readonly TestStage _stage;

    /// <param name="content">What the servers hand out; by default what the game ships with.</param>
    /// <param name="cache">Where they keep what they have built of the books.</param>
    public PlayedGame(TestStage stage, string? content = null, string? cache = null)
    {
        _stage = stage;
        GameStart.Prepare();
        Server = BackendServer.Start(content ?? Folders.Content, cache ?? Path.Combine(Folders.Cache, "server"), Path.Combine(Folders.Data, "players"));
        BuiltInServers.AnswerAt(Server.Address, Server.Secret);
    }

    public BackendServer Server { get; }

    /// <summary>Lets a part of the game speak that is shown without its start.</summary>
    public static void ReadTexts()
    {
        var texts = new LocalizController();
        World.Add(new SceneObject("Texts") { texts });
        texts.Init();
    }

    /// <summary>Goes through the start of the game, as somebody who has played before.</summary>
    /// <param name="keepWindows">What opens by itself is left open.</param>
    public void EnterMenu(bool keepWindows = false)
    {
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        if (!keepWindows) Preferences.SetText(OnboardingTasteQuestion.PrefAnswer, "choice");
        var isInMenu = false;
        GameController.OnInit.Add(() => isInMenu = true);
        GameStart.Run();
        _stage.Until(() => isInMenu, 600, "The menu");
        if (keepWindows) return;
        _stage.Run(3);
        World.FindComponent<CalendarHandler>()?.OnCloseButtonClick();
    }

    /// <summary>Opens a book as somebody who has chosen looks and name before.</summary>
    public void OpenBook(string id)
    {
        if (SLS.Data.Books.Find(id) is null)
        {
            var record = new BookLoadData(id) { PlayerName = "Wren" };
            record.SetSnapshot(ESnapshotType.LastDialogPhrase, new StorySnapshot());
            BookInfo.SetBookData(id, record);
        }

        var isOpen = false;
        UIManager.Instance!.LoadBook(id, opened => isOpen = opened);
        _stage.Until(() => isOpen, 60, "The book");
    }

    public void Dispose() => Server.Dispose();
}
