using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Velmora.Engine.Data;

/// <summary>
/// Plain records as servers expect them: every member is written in the order of declaration, a missing text as "", a
/// missing record as one of defaults, a missing list as an empty one. Names count letter by letter.
/// </summary>
public static class WireJson
{
    private static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        // The texts go into requests, never into a web page, so letters of all languages may stay as they are.
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { ArrangeMembers } },
    };

    /// <summary>Throws a <see cref="FormatException"/> when the text is no such record. Members that are null keep their defaults, and lists hold no nulls.</summary>
    public static T Read<T>(string text) where T : new()
    {
        try
        {
            var tree = JsonNode.Parse(text);
            DropNulls(tree);
            return tree is null ? new T() : tree.Deserialize<T>(Options) ?? new T();
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or ArgumentException)
        {
            throw new FormatException($"This text can't be read as {typeof(T).Name}: {exception.Message}", exception);
        }
    }

    public static string Write(object record) => JsonSerializer.Serialize(record, record.GetType(), Options);

    private static void ArrangeMembers(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        foreach (var member in type.Properties.ToArray())
        {
            if (member.AttributeProvider is MemberInfo info && !JsonMembers.IsStored(info)) type.Properties.Remove(member);
            member.Order = member.AttributeProvider is FieldInfo ? 0 : 1;
            if (member.Get is { } get && Filler(member.PropertyType) is { } filler) member.Get = owner => get(owner) ?? filler();
        }
    }

    /// <summary>What stands in for a null of a type, or null when nothing can.</summary>
    private static Func<object>? Filler(Type type)
    {
        if (type == typeof(string)) return () => "";
        if (type.IsArray) return () => Array.CreateInstance(type.GetElementType()!, 0);
        return type.IsClass && type.GetConstructor([]) is not null ? () => Activator.CreateInstance(type)! : null;
    }

    private static void DropNulls(JsonNode? node)
    {
        if (node is JsonObject members)
        {
            foreach (var (name, value) in members.ToArray())
            {
                if (value is null) members.Remove(name);
                else DropNulls(value);
            }
        }
        else if (node is JsonArray items)
        {
            items.RemoveAll(item => item is null);
            foreach (var item in items) DropNulls(item);
        }
    }
}
