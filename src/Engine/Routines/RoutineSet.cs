/*
 * Tracks a host's started routines so that they can be stopped together.
 */
namespace Velmora.Engine.Routines;

/// <summary>The running routines of one host.</summary>
internal sealed class RoutineSet
{
    private List<Routine>? _running;

    public void Add(Routine routine) => (_running ??= []).Add(routine);

    public void Remove(Routine routine) => _running?.Remove(routine);

    public void StopAll()
    {
        if (_running is not { Count: > 0 }) return;
        // Works on a copy, because a stopped routine removes itself from the list.
        foreach (var routine in _running.ToArray()) routine.Stop();
    }
}
