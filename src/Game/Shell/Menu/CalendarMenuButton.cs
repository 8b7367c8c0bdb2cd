using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Menu;

/// <summary>The round button on the home screen that opens the calendar of presents.</summary>
public static class CalendarMenuButton
{
    private const string BTN_NAME = "CalendarMenuButton";

    private static readonly Color Violet = new(0.58f, 0.38f, 0.86f);
    private static readonly Color Red = new(0.92f, 0.18f, 0.22f);

    private static SceneObject? _go;
    private static SceneObject? _badge;

    public static bool IsVisible => _go.IsAlive() && _go.Active;

    /// <summary>Builds the button, brings it up to date, or takes it away when there are no presents.</summary>
    public static void ShowOrUpdate()
    {
        try
        {
            if (!VipCalendarHandler.IsFeatureEnabled())
            {
                Remove();
                return;
            }

            if (!_go.IsAlive()) Build();
            MenuWidgetGate.AfterBuild(BTN_NAME, _go);
            RefreshBadge();
        }
        catch (Exception exception)
        {
            Log.Warning($"[CalendarMenuButton] build failed: {exception.Message}");
            Remove();
        }
    }

    public static void Remove()
    {
        if (_go.IsAlive()) _go.Destroy();
        _go = _badge = null;
    }

    /// <summary>Shows whether a present waits.</summary>
    public static void RefreshBadge()
    {
        if (_badge.IsAlive()) _badge.Active = VipCalendarHandler.HasUnclaimedToday();
    }

    public static void SetVisible(bool visible)
    {
        var isVisible = MenuWidgetGate.Allow(BTN_NAME, visible);
        if (_go.IsAlive()) _go.Active = isVisible;
    }

    public static void OnTap()
    {
        TriggerMediator.TrackScreenOpen("calendar", "widget");
        try
        {
            VipCalendarHandler.ShowManually();
        }
        catch (Exception exception)
        {
            Log.Warning($"[CalendarMenuButton] open failed: {exception.Message}");
        }
    }

    private static void Build()
    {
        if (World.FindPath(MainScene.WindowsPath) is not { } menu) return;
        var size = RoundMenuButtonSkin.SizeFor(140);
        var button = new Button { ShowsPress = false };
        button.Clicked.Add(OnTap);
        _go = new SceneObject(BTN_NAME, Place.At(1, 0, size.X, size.Y, -13, 98))
        {
            new Picture { Sprite = RoundMenuButtonSkin.Get(), Color = Violet, TakesInput = true },
            button,
            new ButtonPulse(),
        };
        if (RoundMenuButtonSkin.AddIcon(_go, "icon_daily", 114, 3) is null) _go.Add(Caption());
        _badge = new SceneObject("Badge", Place.Center(38, 38, 50, 52))
        {
            new Picture { Sprite = RoundMenuButtonSkin.GetPlainCircle(), Color = Red },
        };
        _badge.Active = false;
        _go.Add(_badge);
        menu.Add(_go);
    }

    /// <summary>Stands in for a missing icon.</summary>
    private static SceneObject Caption() => new("Label", Place.Stretch(10, 14, 10, 12))
    {
        new Label
        {
            Text = Localiz.GF("CalendarBtnLabel", "Бонус\nдня"),
            Style = Styles.Small with { Size = 25, Color = Color.White, Bold = true },
        },
    };
}
