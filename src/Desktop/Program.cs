using Velmora.Engine;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Velmora.Engine.Texts;
using Velmora.Engine.Windows;

return GameWindow.Run("Velmora", ShowCover) ? 0 : 1;

static void ShowCover()
{
    var title = new Label { Text = "Velmora", Size = 120, Color = Color.Hex("#ffe8b9") };
    var cover = new Button();
    cover.Clicked.Add(() => title.Text = title.Text == "Velmora" ? "Soon" : "Velmora");
    World.Add(new SceneObject("Cover", Place.Stretch())
    {
        new Canvas(),
        new Picture { Color = Color.Hex("#1c1430"), TakesInput = true },
        cover,
        new SceneObject("Title", Place.Center(1000, 300)) { title },
    });
}
