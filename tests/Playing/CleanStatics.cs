using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velmora.Playing;

/// <summary>
/// Puts the static state of an assembly back to how it was when the program started: every test begins a new run of the
/// game in the same process. Meant for debug builds: an optimising compiler may have taken read-only fields for constants.
/// </summary>
internal static class CleanStatics
{
    private const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static unsafe void Of(Assembly assembly)
    {
        foreach (var type in Types(assembly))
        {
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in type.GetFields(Statics))
                if (field is { IsLiteral: false, IsInitOnly: false }) field.SetValue(null, null);
            // The runtime runs an initialiser once; called by its address it also sets read-only fields again.
            if (type.TypeInitializer is { } initializer) ((delegate* managed<void>)initializer.MethodHandle.GetFunctionPointer())();
        }
    }

    /// <summary>All types with state of their own, among them the generic bases of singletons, one for each singleton.</summary>
    private static IEnumerable<Type> Types(Assembly assembly)
    {
        var seen = new HashSet<Type>();
        foreach (var type in assembly.GetTypes().Where(type => !type.ContainsGenericParameters && !type.IsDefined(typeof(CompilerGeneratedAttribute))))
        {
            for (var part = type; part?.Namespace?.StartsWith("Velmora.Game") == true; part = part.BaseType)
                if (seen.Add(part)) yield return part;
        }
    }
}
