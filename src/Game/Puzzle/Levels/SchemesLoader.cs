using System.Globalization;
using Velmora.Game.Puzzle.Board;

namespace Velmora.Game.Puzzle.Levels;

/// <summary>Finds the levels that ship with the game.</summary>
public static class SchemesLoader
{
    private const string _path = "SchemeSOAssets/";
    private const string _prefix = "SchemeSO_Level_";

    /// <summary>The search for the last level gives up here.</summary>
    private const int Most = 100000;

    /// <summary>So many missing numbers, less one, are taken for a slip.</summary>
    private const int WidestHole = 5;

    private static List<SchemeSO>? _schemes;
    private static int _maxLevelId;

    /// <summary>All levels, the smallest first.</summary>
    public static List<SchemeSO> Schemes =>
        _schemes ??= [.. Resources.List(_path).Select(Load).OfType<SchemeSO>().OrderBy(scheme => scheme.countCellsAndLamps)];

    /// <summary>The highest number; 0 when there are no levels.</summary>
    public static int MaxLevelId => _maxLevelId > 0 ? _maxLevelId : _maxLevelId = FindMaxLevelId();

    public static SchemeSO? GetById(int id)
    {
        if (Exists(id)) return Load(PathOf(id));
        Log.Warning($"[SchemesLoader] схема {id} не найдена по имени {_prefix}{id} — ищу перебором. Если это повторяется, разъехались имя файла и UniqueID.");
        return Schemes.Find(scheme => scheme.UniqueID == id);
    }

    public static bool Exists(int id) => Resources.Exists(PathOf(id));

    private static string PathOf(int id) => _path + _prefix + id.ToString(CultureInfo.InvariantCulture);

    private static SchemeSO? Load(string path)
    {
        try
        {
            // A level has the number that ends its name.
            var number = path.AsSpan(path.LastIndexOf('_') + 1);
            return Resources.LoadText(path) is { } text ? SchemeReader.Read(text, int.Parse(number, CultureInfo.InvariantCulture)) : null;
        }
        catch (FormatException exception)
        {
            Log.Error($"[SchemesLoader] {path} is no level: {exception.Message}");
            return null;
        }
    }

    /// <summary>Takes the levels to be numbered without a gap, so that few of them have to be looked for.</summary>
    private static int FindMaxLevelId()
    {
        if (!Exists(1)) return Schemes.Select(scheme => scheme.UniqueID).DefaultIfEmpty().Max();

        var (last, missing) = (1, 2);
        while (Exists(missing) && missing < Most) (last, missing) = (missing, missing * 2);
        while (last + 1 < missing)
        {
            var middle = (last + missing) / 2;
            if (Exists(middle)) last = middle;
            else missing = middle;
        }

        var next = Enumerable.Range(last + 1, WidestHole).FirstOrDefault(Exists);
        if (next == 0) return last;
        Log.Warning($"[SchemesLoader] в нумерации схем дырка около {last}: файла нет, а {next} есть. Ищу дальше — но лучше нумерацию не разрывать, поиск на неё опирается.");
        while (Exists(next + 1)) next++;
        return next;
    }
}
