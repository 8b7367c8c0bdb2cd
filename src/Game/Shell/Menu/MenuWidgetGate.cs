namespace Velmora.Game.Shell.Menu;

/// <summary>Keeps what stands below the catalog away from all other tabs, whoever wants to show them.</summary>
public static class MenuWidgetGate
{
    private static readonly HashSet<string> Reported = [];

    /// <summary>Whether a widget may now be seen as it wishes.</summary>
    public static bool Allow(string widget, bool visible)
    {
        if (!visible || TriggerMediator.HomeWidgetsAllowed) return visible;
        Report(widget, "показ");
        return false;
    }

    /// <summary>To be called whenever a widget has been built or refreshed.</summary>
    public static void AfterBuild(string widget, SceneObject? built)
    {
        if (!built.IsAlive() || TriggerMediator.HomeWidgetsAllowed) return;
        Report(widget, "постройка");
        built.Active = false;
    }

    /// <summary>Tells the developers once in a run that a widget came at a wrong time.</summary>
    public static void Report(string widget, string what)
    {
        if (!Reported.Add($"{widget}:{what}")) return;
        var tab = TriggerMediator.ActiveTabName;
        Log.Warning($"[MenuWidgets] {widget}: {what} поверх вкладки {tab} заблокирована");
        ZIRerarerir.TrackEvent("menu_widget_blocked", "diagnostic", ("widget", widget), ("action", what), ("tab", tab));
    }
}
