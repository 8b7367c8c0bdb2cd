using System.Reflection;

namespace Velmora.Engine.Data;

/// <summary>Which members of an object are data.</summary>
internal static class JsonMembers
{
    /// <summary>False for properties that are worked out from others: they would only repeat what is written anyway.</summary>
    public static bool IsStored(MemberInfo member) =>
        member is not PropertyInfo property || property.SetMethod is not null || HasOwnField(property);

    // The compiler names the field behind "Name { get; }", and behind the members of anonymous types, "<Name>…".
    private static bool HasOwnField(PropertyInfo property) =>
        property.DeclaringType!
            .GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
            .Any(field => field.Name.StartsWith($"<{property.Name}>", StringComparison.Ordinal));
}
