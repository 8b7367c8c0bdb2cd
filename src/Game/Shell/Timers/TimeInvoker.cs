namespace Velmora.Game.Shell.Timers;

/// <summary>Tells timers of every frame and of every whole second, in scaled and in real time.</summary>
public sealed class TimeInvoker : Component
{
    private static TimeInvoker? _instance;

    private float _oneSecTimer;
    private float _oneSecUnscaledTimer;

    public static TimeInvoker Instance
    {
        get
        {
            if (_instance.IsAlive()) return _instance;
            _instance = new TimeInvoker();
            var host = new SceneObject("TimeInvoker") { _instance };
            World.Add(host);
            SceneLoader.Keep(host);
            return _instance;
        }
    }

    public Signal<float> OnUpdateTickEvent { get; } = new();
    public Signal<float> OnUpdateUnscaledTickEvent { get; } = new();
    public Signal OnUpdateOneSecondEvent { get; } = new();
    public Signal OnUpdateUnscaledOneSecondEvent { get; } = new();

    protected override void OnUpdate()
    {
        OnUpdateTickEvent.Raise(Clock.Delta);
        Gather(ref _oneSecTimer, Clock.Delta, OnUpdateOneSecondEvent);
        OnUpdateUnscaledTickEvent.Raise(Clock.UnscaledDelta);
        Gather(ref _oneSecUnscaledTimer, Clock.UnscaledDelta, OnUpdateUnscaledOneSecondEvent);
    }

    /// <summary>One event a frame at most; what a long frame leaves over is caught up in the next ones.</summary>
    private static void Gather(ref float seconds, float delta, Signal second)
    {
        seconds += delta;
        if (seconds < 1) return;
        seconds -= 1;
        second.Raise();
    }
}
