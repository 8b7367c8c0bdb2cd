using SkiaSharp;
using Velmora.Backend.Server;
using Velmora.Engine;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;
using Velmora.Engine.Storage;
using Velmora.Engine.Testing;
using Velmora.Game;
using Velmora.Game.Catalog.Books;
using Velmora.Game.Content.Texts;
using Velmora.Game.Services.Servers;
using Velmora.Game.Tests.Catalog;

namespace Velmora.Bench;

/// <summary>Scrolling through a thousand books of the library, whose covers come from a server meanwhile.</summary>
internal static class LibraryBench
{
    private const int Width = 540, Height = 960;
    private static readonly string[] Covers = ["notes", "echo", "dragon", "window_seat", "lost_property", "clock"];

    public static void Run()
    {
        using var stage = new TestStage(60);
        using var server = BackendServer.Start(Folders.Content, Path.Combine(Folders.Cache, "server"), Path.Combine(Folders.Cache, "players"));
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        GameStart.Prepare();
        BuiltInServers.AnswerAt(server.Address, server.Secret);
        var texts = new LocalizController();
        World.Add(new SceneObject("Texts") { texts });
        texts.Init();
        var catalog = Bookshop.BuildHome().Parent!.Parent!;
        catalog.Active = false;
        var screen = new BooksCatalogScreen();
        catalog.Parent!.Add(screen.Build());

        screen.Show(new BooksFeedResponse { success = true, available = true, favorites_supported = true, books = [.. Enumerable.Range(1, 1000).Select(Book)] });
        for (var i = 0; i < 300; i++) Frame();
        var frame = TimeSpan.FromSeconds(1 / 60.0);
        Figure.Print("library: scrolling frame, 1,000 books", 900, i => { Input.Scrolled(Screen.Size / 2, new(0, i < 450 ? -1 : 1)); Frame(); }, before: _ => Thread.Sleep(frame / 2));
        Figure.Print("library: frame that shows another list", 20, i => { screen.Show(new BooksFeedResponse { success = true, available = true, books = [.. Enumerable.Range(i, 1000).Select(Book)] }); Frame(); });

        void Frame()
        {
            World.Frame(1 / 60f);
            if (Screen.NeedsDraw) Renderer.Draw(surface.Canvas, Width, Height);
        }
    }

    private static BooksFeedItem Book(int id) => new()
    {
        id = id,
        title = $"The {id} Lamps of Ostrell",
        author = "A Reader",
        cover_url = $"https://{Settings.ContentHost}/site/books/{Covers[id % Covers.Length]}/cover.webp?v={id}",
        is_new = id % 5 == 0,
        progress = id % 3 / 3f,
    };
}
