using System.Collections;

namespace Velmora.Game.Shell.Singletons;

/// <summary>Runs routines that belong to no scene, for code that is no component or must outlive its own.</summary>
public sealed partial class CoroutineRunner : Component
{
    private static CoroutineRunner? _instance;

    private readonly Dictionary<IEnumerator, Routine> _activeCoroutines = new(ReferenceEqualityComparer.Instance);

    public static CoroutineRunner Instance
    {
        get
        {
            if (_instance.IsAlive()) return _instance;
            _instance = new CoroutineRunner();
            var host = new SceneObject("CoroutineRunner") { _instance };
            World.Add(host);
            SceneLoader.Keep(host);
            return _instance;
        }
    }

    public static new Routine? StartRoutine(IEnumerator? routine)
    {
        if (routine is null) return null;
        var host = Instance;
        var handle = host.Owner.StartRoutine(host.Forgotten(routine));
        if (!handle.IsDone) host._activeCoroutines[routine] = handle;
        return handle;
    }

    /// <summary>Does something after some seconds of real time.</summary>
    public static void Later(float seconds, Action work)
    {
        StartRoutine(WaitAndWork());

        IEnumerator WaitAndWork()
        {
            yield return Wait.RealSeconds(seconds);
            work();
        }
    }

    /// <summary>The routine, taken off the list when it ends, however it ends.</summary>
    private IEnumerator Forgotten(IEnumerator routine)
    {
        try
        {
            yield return routine;
        }
        finally
        {
            _activeCoroutines.Remove(routine);
        }
    }
}
