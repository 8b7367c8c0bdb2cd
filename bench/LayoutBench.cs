/*
 * Builds 2,500 rows of four objects each and times the layout pass, first over the whole list and
 * then after a change to a single label. The cold pass must come first, since the later figures
 * show what a change costs once everything is laid out.
 */
namespace Velmora.Bench;

/// <summary>10,000 objects: a list of rows, each with two boxes and a text.</summary>
internal static class LayoutBench
{
    public static void Run()
    {
        using var stage = new TestStage();
        var labels = new List<Label>();
        var list = new SceneObject("List", Place.Stretch()) { new Column { ExpandWidth = true } };
        for (var i = 0; i < 2500; i++)
        {
            labels.Add(new Label { Text = $"{i % 10}" });
            list.Add(new SceneObject("Row") { new Row(), Box(), Box(), new SceneObject("Text") { labels[^1] } });
        }

        World.Add(list);
        // Measuring a text here keeps the loading of the font out of the cold layout's figure.
        Figure.Print("first text, with its font", 1, _ => GC.KeepAlive(new Label { Text = "First" }.PreferredSize));
        Figure.Print("layout of 10,000 objects from cold", 1, _ => LayoutPass.Run());
        // The text stays one digit long here, while the next figure goes from one digit to ten.
        Figure.Print("after one changed label, same size", 300, i => Change(labels[1200], $"{i % 10}"));
        Figure.Print("after one changed label, other size", 300, i => Change(labels[1200], new string('8', i % 10 + 1)));
    }

    private static void Change(Label label, string text)
    {
        label.Text = text;
        LayoutPass.Run();
    }

    private static SceneObject Box() => new("Box") { new LayoutElement { PreferredWidth = 40, PreferredHeight = 40 } };
}
