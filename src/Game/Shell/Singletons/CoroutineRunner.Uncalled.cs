using System.Collections;

namespace Velmora.Game.Shell.Singletons;

public sealed partial class CoroutineRunner
{
    public static void StopAllManaged()
    {
        foreach (var handle in Instance._activeCoroutines.Values.ToArray()) handle.Stop();
    }

    /// <summary>Stops a routine that was started here; any other, and null, is ignored.</summary>
    public static void StopRoutine(IEnumerator? routine)
    {
        if (routine is not null && Instance._activeCoroutines.Remove(routine, out var handle)) handle.Stop();
    }
}
