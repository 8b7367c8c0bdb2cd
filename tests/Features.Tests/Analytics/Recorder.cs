/*
 * Stands in for any service interface by way of DispatchProxy, which sends each call on the
 * interface to Invoke, where it is written down as the method's name and its arguments.
 */
using System.Globalization;
using System.Reflection;

namespace Velmora.Features.Tests.Analytics;

/// <summary>An outside service that only notes what it is told, as in "LevelStart sampler:ch1".</summary>
public class Recorder : DispatchProxy
{
    private readonly List<string> _calls = [];

    public static (T Service, IReadOnlyList<string> Calls) Of<T>() where T : class
    {
        var service = Create<T, Recorder>();
        // The way through object is needed because the compiler knows no link between T and
        // Recorder. The list itself is returned, so later calls appear in it.
        return (service, ((Recorder)(object)service)._calls);
    }

    protected override object? Invoke(MethodInfo? method, object?[]? given)
    {
        // A null argument becomes an empty text but keeps its blank, so two of them at the end
        // leave two blanks. The invariant culture keeps numbers alike on every computer.
        _calls.Add(string.Create(CultureInfo.InvariantCulture, $"{method!.Name} {string.Join(' ', given!.Select(value => Convert.ToString(value, CultureInfo.InvariantCulture)))}"));
        // Suits methods that return nothing or a reference.
        return null;
    }
}
