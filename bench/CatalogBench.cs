using SkiaSharp;
using Velmora.Engine;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;
using Velmora.Engine.Testing;
using Velmora.Game;
using Velmora.Game.Catalog.Shelves;
using Velmora.Game.Content.Texts;
using Velmora.Game.Shell.Menu;
using Velmora.Game.Tests.Catalog;

namespace Velmora.Bench;

/// <summary>A catalog of 500 books: building it, scrolling through it and looking at it.</summary>
internal static class CatalogBench
{
    private const int Width = 540, Height = 960;
    private const int Shelves = 20, BooksOnAShelf = 25;

    public static void Run()
    {
        using var stage = new TestStage(60);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        GameStart.Prepare();
        var texts = new LocalizController();
        World.Add(new SceneObject("Texts") { texts });
        texts.Init();
        var home = Bookshop.BuildHome();
        Bookshop.Open([.. Enumerable.Range(0, Shelves).Select(i => Bookshop.Shelf($"Shelf{i}", BooksOnAShelf))]);
        Bookshop.Paint();

        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(home));
        Figure.Print("catalog: frame while 500 books come in", 90, _ => Frame());
        Figure.Print("catalog: scrolling frame", 900, i => { Input.Scrolled(Screen.Size / 2, new(0, i < 450 ? -1 : 1)); Frame(); });
        Figure.Print("catalog: scrolling frame along a shelf", 300, _ => { Input.Scrolled(Screen.Size / 2, new(1, 0)); Frame(); });
        stage.Run(3);
        Figure.Print("catalog: still frame", 300, _ => Frame());

        void Frame()
        {
            World.Frame(1 / 60f);
            if (Screen.NeedsDraw) Renderer.Draw(surface.Canvas, Width, Height);
        }
    }
}
