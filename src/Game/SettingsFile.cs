using System.Globalization;
using System.Reflection;

namespace Velmora.Game;

/// <summary>
/// Reads <see cref="Settings"/> from lines like <c>Name = value</c>. A second file beside it, which is never part of
/// the repository, may replace single lines: the place for secrets.
/// </summary>
public static class SettingsFile
{
    private const string Name = "settings.txt";
    private const string OwnName = "settings.own.txt";

    private static readonly Dictionary<string, PropertyInfo> Properties =
        typeof(Settings).GetProperties().Where(property => property.CanWrite).ToDictionary(property => property.Name);

    /// <summary>Throws a <see cref="FormatException"/> that names file, line and setting when something is wrong.</summary>
    public static void Load(string folder)
    {
        Read(Path.Combine(folder, Name));
        var own = Path.Combine(folder, OwnName);
        if (File.Exists(own)) Read(own);
    }

    internal static IEnumerable<string> ValuesEndingWith(params string[] endings) =>
        Properties.Values.Where(property => endings.Any(property.Name.EndsWith))
            .SelectMany(property => property.GetValue(null) is string[] several ? several : [(string)property.GetValue(null)!]);

    /// <summary>Gives a value to all settings of a kind that have none.</summary>
    internal static void FillEmpty(string value, params string[] endings)
    {
        foreach (var property in Properties.Values.Where(property => endings.Any(property.Name.EndsWith)))
            if (property.GetValue(null) is "") property.SetValue(null, value);
    }

    private static void Read(string file)
    {
        var seen = new HashSet<string>();
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            if (line.AsSpan().Trim() is [] or ['#', ..]) continue;
            var cut = line.IndexOf('=');
            var name = (cut < 0 ? line : line[..cut]).Trim();
            if (cut < 0) throw Mistake($"\"{name}\" has no value; write {name} = …");
            if (!Properties.TryGetValue(name, out var property)) throw Mistake($"there is no setting \"{name}\"");
            if (!seen.Add(name)) throw Mistake($"\"{name}\" stands here twice");
            try
            {
                property.SetValue(null, Convert(line[(cut + 1)..].Trim(), property.PropertyType));
            }
            catch (FormatException)
            {
                throw Mistake($"\"{name}\" can't be \"{line[(cut + 1)..].Trim()}\"");
            }
        }

        FormatException Mistake(string what) => new($"{Path.GetFileName(file)}, line {number}: {what}.");
    }

    private static object Convert(string value, Type type) =>
        type == typeof(string[])
            ? value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
            : System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
}
