using System.Globalization;
using System.Reflection;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Velmora.Engine.Data;

/// <summary>
/// Reads and writes objects by the names of their public fields and properties: enums as integers, missing members
/// keep their defaults, unknown ones are ignored, type names in the data mean nothing. Fields are written in the order of
/// their declaration, then properties. An exact name is preferred over one in other letter case.
/// </summary>
public static class JsonMapper
{
    internal const int MaxDepth = 100;

    private static readonly MemberResolver Members = new();

    /// <summary>Without commas between thousands, or "0,5" would be read as 5. Json.NET ignores a second culture without a name.</summary>
    private static readonly CultureInfo Numbers = new("en") { NumberFormat = new NumberFormatInfo { NumberGroupSeparator = "" } };

    private static readonly JsonSerializer Plain = JsonSerializer.Create(Settings());

    /// <summary>Throws a <see cref="FormatException"/> for a broken text; null for "null" and for an empty text.</summary>
    public static T? Read<T>(string text)
    {
        try
        {
            using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None, MaxDepth = MaxDepth };
            return Plain.Deserialize<T>(reader);
        }
        catch (JsonException exception)
        {
            throw new FormatException($"This text can't be read as {typeof(T).Name}: {exception.Message}", exception);
        }
    }

    /// <summary>
    /// As <see cref="Read"/>, for what somebody else has written: null counts as absent, so that a member keeps its default and a list
    /// has one entry less.
    /// </summary>
    public static T? ReadWithoutNulls<T>(string text)
    {
        if (JsonTree.Parse(text) is not { Type: not JTokenType.Null } tree) return Read<T>(text);
        DropNulls(tree);
        try
        {
            return tree.ToObject<T>(Plain);
        }
        catch (JsonException exception)
        {
            throw new FormatException($"This text can't be read as {typeof(T).Name}: {exception.Message}", exception);
        }
    }

    /// <summary>As <see cref="ReadWithoutNulls"/>, for what the game can do without: a broken text counts as none, and the log tells of it.</summary>
    /// <param name="what">Begins that line, as in "[Catalog] titles".</param>
    public static T? ReadOrNull<T>(string text, string what) where T : class
    {
        try
        {
            return ReadWithoutNulls<T>(text);
        }
        catch (FormatException exception)
        {
            Log.Error($"{what}: {exception.Message}");
            return null;
        }
    }

    /// <summary>
    /// Skips each value that can't be read, tells its path ("Books[3].Rank") and reads on. Null counts as absent: a member keeps
    /// its default, a list has one entry less. Throws a <see cref="FormatException"/> only when the text is no JSON at all.
    /// </summary>
    public static T? ReadTolerantly<T>(string text, Action<string>? skipped = null)
    {
        // A broken text has to fail as a whole; in a tree that was read to its end, only single values can be wrong.
        var tree = JsonTree.Parse(text) ?? throw new FormatException($"This text is no JSON: it can't be read as {typeof(T).Name}.");
        DropNulls(tree);
        var settings = Settings();
        settings.Error = (_, problem) =>
        {
            problem.ErrorContext.Handled = true;
            skipped?.Invoke(problem.ErrorContext.Path);
        };
        return tree.ToObject<T>(JsonSerializer.Create(settings));
    }

    /// <summary>Writes every member, nulls included.</summary>
    public static string Write(object value, bool indented = false) => Write(value, Plain, indented);

    /// <summary>Leaves out nulls, references back to an outer object and, with a log line, members whose value can't be written.</summary>
    public static string WriteTolerantly(object value)
    {
        var settings = Settings();
        settings.NullValueHandling = NullValueHandling.Ignore;
        settings.ReferenceLoopHandling = ReferenceLoopHandling.Ignore;
        settings.Error = (_, problem) =>
        {
            problem.ErrorContext.Handled = true;
            Log.Error($"[Json] \"{problem.ErrorContext.Path}\" of {value.GetType().Name} is left out: {problem.ErrorContext.Error.Message}");
        };
        return Write(value, JsonSerializer.Create(settings), indented: false);
    }

    private static void DropNulls(JToken tree)
    {
        for (var child = (tree as JContainer)?.First; child is not null;)
        {
            var next = child.Next;
            if ((child is JProperty member ? member.Value : child).Type == JTokenType.Null) child.Remove();
            else DropNulls(child);
            child = next;
        }
    }

    private static string Write(object value, JsonSerializer serializer, bool indented)
    {
        var text = new StringWriter(CultureInfo.InvariantCulture);
        using (var writer = new JsonTextWriter(text) { Formatting = indented ? Formatting.Indented : Formatting.None })
            serializer.Serialize(writer, value);
        return text.ToString();
    }

    private static JsonSerializerSettings Settings() => new()
    {
        ContractResolver = Members,
        Culture = Numbers,
        TypeNameHandling = TypeNameHandling.None,
        MetadataPropertyHandling = MetadataPropertyHandling.Ignore,
        DateParseHandling = DateParseHandling.None,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        CheckAdditionalContent = true,
        MaxDepth = MaxDepth,
    };

    private sealed class MemberResolver : DefaultContractResolver
    {
        protected override JsonProperty CreateProperty(MemberInfo member, MemberSerialization memberSerialization)
        {
            var property = base.CreateProperty(member, memberSerialization);
            if (!JsonMembers.IsStored(member)) property.Ignored = true;
            // A list without a setter can't be replaced, only filled.
            if (!property.Writable) property.ObjectCreationHandling = ObjectCreationHandling.Reuse;
            return property;
        }
    }
}
