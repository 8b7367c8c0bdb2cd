using System.Numerics;
using R3;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Decor.Views;

/// <summary>Shows the room alone, over everything else. A tap ends it.</summary>
public sealed class FullScreenDecorView : Component, IBackTarget
{
    /// <summary>Takes the picture of the room.</summary>
    public required ScrollView _root { get; init; }

    public required Button _button { get; init; }

    /// <param name="baseParent">Where the picture is at home.</param>
    /// <param name="position">0 = the left end of the room is seen, 1 = its right end.</param>
    public void Initialize(ReactiveProperty<bool> isFullScreen, SceneObject baseParent, float position)
    {
        Move(baseParent, _root.Content);
        _root.Position = new(position, 0);
        _button.Clicked.Add(() => isFullScreen.Value = false);
        Owner.Add(new Listener(isFullScreen.Where(isOn => !isOn).Subscribe(_ =>
        {
            Move(_root.Content, baseParent);
            Owner.Destroy();
        })));
    }

    /// <summary>The room itself stays open.</summary>
    void IBackTarget.GoBack() => _button.Click();

    private static void Move(SceneObject from, SceneObject to)
    {
        if (from.Children.FirstOrDefault() is not { } room) return;
        var place = room.Rect.Given;
        room.MoveTo(to);
        room.Rect.Take(place);
        room.Rect.Scale = Vector3.One;
    }
}

internal static class FullScreenDecorTemplate
{
    public static SceneObject Build()
    {
        // As high as the screen.
        const float Scale = Screen.Height / RoomDecorationTemplate.RoomHeight;
        var world = new SceneObject("RoomParent", Place.At(0, 0.5f, RoomDecorationTemplate.RoomWidth, RoomDecorationTemplate.RoomHeight));
        world.Rect.Scale = new Vector3(Scale, Scale, 1);
        var (scroll, button) = (new ScrollView { Content = world, Horizontal = true, Vertical = false, Elastic = false }, new Button { ShowsPress = false });
        return new SceneObject("FullScreen", Place.Stretch())
        {
            new Picture { Color = Palette.Night, TakesInput = true },
            button,
            scroll,
            world,
            new FullScreenDecorView { _root = scroll, _button = button },
        };
    }
}
