using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Identity.Social.Windows;

/// <summary>A card on the layer of pop-ups whose parts come and go with what the player does. What isn't there takes no room.</summary>
public abstract class SocialWindow : Component, IBackTarget
{
    /// <summary>Neither gone nor on its way out.</summary>
    public bool IsOpen => this.IsAlive() && Get<Page>() is { HasLeft: false };

    /// <summary>From top to bottom.</summary>
    protected abstract IEnumerable<SceneObject> Parts { get; }

    public static T Open<T>(T window) where T : SocialWindow
    {
        Overlays.Open(window.Build());
        return window;
    }

    /// <summary>The back key does what the quietest button does.</summary>
    public abstract void GoBack();

    protected void Leave() => Overlays.Close(Owner);

    private SceneObject Build()
    {
        var card = new SceneObject("Card", Place.Center(Spacing.Window, 400))
        {
            new Column { Padding = new Padding(64, 64, 72, Spacing.WindowEnd), Spacing = 28, Alignment = Alignment.Top },
            new SizeFitter { Height = true },
            Looks.Ground(),
        };
        foreach (var part in Parts) card.Add(part);
        return new SceneObject(GetType().Name, Place.Stretch()) { this, Looks.Shade(), card };
    }
}
