using SkiaSharp;
using Velmora.Engine;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Scenes;
using Velmora.Engine.Testing;
using Velmora.Engine.Tests.Demo;

namespace Velmora.Bench;

/// <summary>Frames of the demo screen, update to picture, drawn by the processor at the size of an ordinary window.</summary>
internal static class DemoBench
{
    private const int Width = 540, Height = 960;

    public static void Run()
    {
        using var stage = new TestStage(60);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        Figure.Print("demo: building 500 rows", 1, _ => World.Add(DemoScene.Build()));
        Figure.Print("demo: first frame", 1, _ => Frame());
        Figure.Print("demo: still frame", 300, _ => Frame());

        var demo = World.Find("Demo")!.Need<DemoScene>();
        Figure.Print("demo: frame with a changed text", 300, i => { demo.AnyText.Text = $"{i} seconds"; Frame(); });
        Figure.Print("demo: scrolling frame", 600, i => { Input.Scrolled(Screen.Size / 2, new(0, -1)); Frame(); });

        void Frame()
        {
            World.Frame(1 / 60f);
            if (Screen.NeedsDraw) Renderer.Draw(surface.Canvas, Width, Height);
        }
    }
}
