/*
 * Plays the demo screen from start to end as a user would: scroll, choose a shelf, search, open a
 * card and close it. The steps build on each other, so their order matters, and between them the
 * stage runs on to let layout and movement catch up.
 */
using Velmora.Engine.Scenes;
using Velmora.Engine.Testing;

namespace Velmora.Engine.Tests.Demo;

public sealed class DemoTests
{
    [Fact]
    public void A_player_scrolls_searches_opens_a_card_and_closes_it()
    {
        using var stage = new TestStage();
        World.Add(DemoScene.Build());
        stage.Frames(2);
        var demo = World.Find("Demo")!.Need<DemoScene>();
        Save("start");
        Assert.Contains("The quiet harbour 1", stage.Texts);

        // The drag goes upwards, so the first row leaves by the upper edge.
        stage.Drag(new(540, 500), new(540, 1300));
        Save("scrolling");
        stage.Run(3);
        Assert.DoesNotContain("The quiet harbour 1", stage.Texts);

        stage.Tap("New");
        stage.Tap("Search");
        stage.Type("winter");
        stage.Frames(2);
        Save("searching");
        // The list was scrolled before, so 1 shows that sorting took it back to the top.
        Assert.Equal(1, demo.List.Position.Y);
        // Titles begin with "The ", while the notes of the rows begin with "Chapter".
        Assert.All(stage.Texts.Where(text => text.StartsWith("The ")), text => Assert.Contains("winter garden", text));

        var title = stage.Texts.First(text => text.StartsWith("The "));
        stage.Tap(title);
        stage.Run(0.1f);
        Save("sliding");
        stage.Run(1);
        Save("card");
        // The tab is still there under the card, so the tap has to fail and name what covers it.
        var blocked = Assert.Throws<StageException>(() => stage.Tap("Started"));
        Assert.Contains("Demo/Card\" lies over it", blocked.Message);

        stage.Tap("Close");
        stage.Run(1);
        // The closed card switches its owner off, and its texts go with it.
        Assert.DoesNotContain("Close", stage.Texts);

        // Does nothing unless the environment variable names a folder.
        void Save(string name)
        {
            // Set it to look at the scene.
            if (Environment.GetEnvironmentVariable("VELMORA_PICTURES") is { Length: > 0 } folder) stage.SavePicture(Path.Combine(folder, $"demo-{name}.png"), 540);
        }
    }
}
