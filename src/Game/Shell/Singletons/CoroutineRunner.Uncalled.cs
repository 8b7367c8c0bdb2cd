namespace Velmora.Game.Shell.Singletons;

public sealed partial class CoroutineRunner
{
    public static void StopAllManaged()
    {
        foreach (var handle in Instance._activeCoroutines.Values.ToArray()) handle.Stop();
    }
}
