namespace Velmora.Game.Shell.Menu;

/// <summary>The round button on the home screen that opens the calendar of presents.</summary>
public static class CalendarMenuButton
{
    private const string BTN_NAME = "CalendarMenuButton";

    private static readonly Color Violet = new(0.58f, 0.38f, 0.86f);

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
        Guard.Run("[CalendarMenuButton] open failed", VipCalendarHandler.ShowManually);
    }

    private static void Build()
    {
        if (World.FindPath(MainScene.WindowsPath) is not { } menu) return;
        _go = RoundMenuButton.Build(BTN_NAME, 98, Violet, "icon_daily", Localiz.GF("CalendarBtnLabel", "Бонус\nдня"), OnTap);
        _go.Add(new ButtonPulse());
        _badge = RoundMenuButton.AddBadge(_go, 38, 50, 52);
        menu.Add(_go);
    }
}
