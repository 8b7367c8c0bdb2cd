using System.Collections;

namespace Velmora.Game.Shell.Boot;

/// <summary>Wakes the objects of outside services one after the other, so that no frame has to carry them all.</summary>
public sealed class PluginsStarter : Component
{
    private const float Pause = 0.33f;

    /// <summary>Stays true for the rest of the run.</summary>
    public static bool isDone { get; private set; }

    public SceneObject?[] plugins { get; init; } = [];

    protected override void OnFirstUpdate() => CoroutineRunner.StartRoutine(StartAll());

    private IEnumerator StartAll()
    {
        foreach (var plugin in plugins)
        {
            if (plugin is null)
            {
                Log.Warning("PluginsStarter: Encountered empty plugin reference. Please assign all entries in the inspector.");
                continue;
            }

            plugin.Active = true;
            SceneLoader.Keep(plugin);
            yield return Wait.Seconds(Pause);
        }

        isDone = true;
    }
}
