using SkiaSharp;
using Velmora.Backend.Server;
using Velmora.Engine;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;
using Velmora.Engine.Storage;
using Velmora.Engine.Testing;
using Velmora.Game;
using Velmora.Game.Services.Servers;
using Velmora.Game.Shell;
using Velmora.Game.Shell.Boot;
using Velmora.Game.Shell.Menu;
using Velmora.Game.Story;
using Velmora.Game.Story.Documents;

namespace Velmora.Bench;

/// <summary>Frames of the reading screen, update to picture, drawn by the processor in the whole game.</summary>
internal static class ReadingBench
{
    private const string Book = "harbor";

    /// <param name="cache">Where the servers keep what they have built of the books.</param>
    public static void Run(string cache)
    {
        Log.Least = LogLevel.Error;
        using var stage = new TestStage(60);
        using var server = BackendServer.Start(Folders.Content, cache, Path.Combine(Folders.Data, "players"));
        GameStart.Prepare();
        BuiltInServers.AnswerAt(server.Address, server.Secret);
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        var isReady = false;
        GameController.OnInit.Add(() => isReady = true);
        GameStart.Run();
        stage.Until(() => isReady, 20, "The menu");
        stage.Run(3);
        stage.Tap("Later");
        stage.Run(1);
        isReady = false;
        UIManager.Instance!.StartBookLoad(Book, false, false, 0, _ => isReady = true);
        stage.Until(() => isReady, 40, "The book");
        stage.Run(2);

        var reader = GameController.instance!.BookC;
        while (!reader.isIntroModeFinished)
        {
            if ((World.Find("ChooseYourLook") ?? World.Find("TypeYourName")) is { } window) stage.Tap(window.Child("AcceptButton"));
            stage.Run(0.5f);
        }

        var people = reader.BundlesC.Meta!.Characters;
        foreach (var (width, height) in new[] { (540, 960), (1080, 1920) })
        {
            Screen.PixelScale = width / Screen.Width;
            using var surface = SKSurface.Create(new SKImageInfo(width, height));
            Show(people.Find(character => character.BaseNameInAtlas == AJMetaCharacterData.Hero)!, string.Join(' ', Enumerable.Repeat("Nobody has ever read as long a line as this one.", 100)));
            Settle();
            Print("text types", 200, _ => Frame());
            Print("next line", 60, i =>
            {
                Show(people[i % 2], $"Yes, {i}.");
                Frame();
            });
            reader.UIC.ShowSubchapterDivider(() => { });
            Print("a scene fades", 60, _ => Frame());
            Settle();

            void Print(string what, int times, Action<int> run) => Figure.Print($"reading at {width} × {height}: {what}", times, run);

            void Settle()
            {
                for (var i = 0; i < 40; i++)
                {
                    Frame();
                    Thread.Sleep(5);
                }
            }

            void Frame()
            {
                World.Frame(1 / 60f);
                if (Screen.NeedsDraw) Renderer.Draw(surface.Canvas, width, height);
            }
        }

        void Show(AJMetaCharacterData speaker, string line) => reader.UIC.ShowDialogueFragment("Wren", speaker, EChEmotion.Happy_green, line);
    }
}
