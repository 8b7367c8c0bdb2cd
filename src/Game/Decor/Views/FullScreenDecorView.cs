using System.Numerics;
using R3;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Decor.Views;

/// <summary>Shows the room alone, over everything else. A tap ends it.</summary>
public sealed class FullScreenDecorView : Component, IBackTarget
{
    private IDisposable? _subscription;

    /// <summary>Takes the picture of the room.</summary>
    public required ScrollView _root { get; init; }

    public required Button _button { get; init; }

    /// <param name="baseParent">Where the picture is at home.</param>
    public void Initialize(ReactiveProperty<bool> isFullScreen, SceneObject baseParent)
    {
        _button.Clicked.Add(() => isFullScreen.Value = false);
        _subscription = isFullScreen.Subscribe(state => SwitchFullScreen(state, baseParent));
    }

    public void SwitchFullScreen(bool state, SceneObject content)
    {
        var (from, to) = state ? (content, _root.Content) : (_root.Content, content);
        Owner.Active = state;
        if (from.Children.FirstOrDefault() is not { } room) return;
        var place = room.Rect.Given;
        room.MoveTo(to);
        room.Rect.Take(place);
        room.Rect.Scale = Vector3.One;
        if (state) _root.Position = new(0.5f, 0);
    }

    /// <summary>The room itself stays open.</summary>
    void IBackTarget.GoBack() => _button.Click();

    protected override void OnDestroyed() => _subscription?.Dispose();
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
            new Canvas { Order = Overlays.Window },
            new Picture { Color = Palette.Night, TakesInput = true },
            button,
            scroll,
            world,
            new FullScreenDecorView { _root = scroll, _button = button },
        };
    }
}
