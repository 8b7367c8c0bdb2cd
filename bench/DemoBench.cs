using Velmora.Engine.Tests.Demo;

namespace Velmora.Bench;

/// <summary>Frames of the demo screen, update to picture, drawn by the processor at the size of an ordinary window.</summary>
internal static class DemoBench
{
    public static void Run()
    {
        using var stage = new TestStage(60);
        using var screen = new DrawnScreen();
        Figure.Print("demo: building 500 rows", 1, _ => World.Add(DemoScene.Build()));
        Figure.Print("demo: first frame", 1, _ => screen.Frame());
        Figure.Print("demo: still frame", 300, _ => screen.Frame());

        var demo = World.Find("Demo")!.Need<DemoScene>();
        Figure.Print("demo: frame with a changed text", 300, i => { demo.AnyText.Text = $"{i} seconds"; screen.Frame(); });
        Figure.Print("demo: scrolling frame", 600, i => { Input.Scrolled(Screen.Size / 2, new(0, -1)); screen.Frame(); });
    }
}
