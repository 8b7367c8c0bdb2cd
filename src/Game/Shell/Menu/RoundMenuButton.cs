using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Menu;

/// <summary>A round button below the catalog.</summary>
public sealed class RoundMenuButton(string name) : HomeWidget(name)
{
    private const float Diameter = 112;
    private const int BreathsToNotice = 3;

    private static readonly Color BadgeColor = new(0.92f, 0.18f, 0.22f);

    private SceneObject? _badge;

    public required Color Color { get; init; }

    /// <summary>Of the pictures for the menu.</summary>
    public required string Icon { get; init; }

    /// <summary>Of the text that stands in for a missing icon.</summary>
    public required string CaptionKey { get; init; }

    /// <summary>What reports call the screen behind the button.</summary>
    public required string Screen { get; init; }

    public required Action Open { get; init; }

    /// <summary>How much waits behind the button; nothing shows no badge.</summary>
    public Func<int> Waiting { get; init; } = () => 0;

    /// <summary>The badge is a mere dot.</summary>
    public bool HidesNumber { get; init; }

    /// <summary>It breathes for a moment each time that it is seen while something waits.</summary>
    public bool Pulses { get; init; }

    /// <summary>Runs whenever the button is brought up to date, to ask a server what waits.</summary>
    public Action? Refreshing { get; init; }

    public override void RefreshBadge()
    {
        if (!_badge.IsAlive()) return;
        var count = Waiting();
        _badge.Active = count > 0;
        _badge.GetBelow<Label>()!.Text = HidesNumber ? "" : count < 100 ? count.ToString(CultureInfo.InvariantCulture) : "99+";
        if (Pulses) _badge.Parent!.Need<ButtonPulse>().Enabled = count > 0;
    }

    protected override void Refresh()
    {
        RefreshBadge();
        Refreshing?.Invoke();
    }

    protected override SceneObject Build()
    {
        var size = RoundMenuButtonSkin.SizeFor(Diameter);
        var button = new Button { ShowsPress = false };
        button.Clicked.Add(() =>
        {
            TriggerMediator.TrackScreenOpen(Screen, "widget");
            Guard.Run($"[{Name}] open failed", Open);
        });
        var built = new SceneObject(Name)
        {
            new LayoutElement { PreferredWidth = size.X, PreferredHeight = size.Y },
            new Picture { Sprite = RoundMenuButtonSkin.Get(), Color = Color, TakesInput = true },
            button,
        };
        if (Pulses) built.Add(new ButtonPulse { Breaths = BreathsToNotice, Enabled = false });
        if (RoundMenuButtonSkin.AddIcon(built, Icon, 0.81f * Diameter, 3) is null)
        {
            built.Add(new SceneObject("Label", Place.Stretch(10, 14, 10, 12))
            {
                new Label { Text = Localiz.G(CaptionKey), Style = Styles.Small with { Size = 21, Color = Color.White, Bold = true } },
            });
        }

        built.Add(_badge = BuildBadge());
        return built;
    }

    private SceneObject BuildBadge()
    {
        var size = HidesNumber ? 32 : 42;
        var badge = new SceneObject("Badge", Place.Center(size, size, 40, 42))
        {
            new Picture { Sprite = RoundMenuButtonSkin.GetPlainCircle(), Color = BadgeColor },
            new SceneObject("Count", Place.Stretch()) { new Label { Style = Styles.Small with { Size = 22, Color = Color.White, Bold = true } } },
        };
        badge.Active = false;
        return badge;
    }
}
