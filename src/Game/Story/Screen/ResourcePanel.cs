/*
 * Fills a row of counters for one book and keeps their numbers up to date. Build keeps the row
 * that fits the skin, destroys the other and copies the template plate for each currency;
 * SetValues then writes by position alone. Build has to run first and only once, as it uses up the
 * template.
 */
using System.Globalization;

namespace Velmora.Game.Story.Screen;

/// <summary>Counters of the book's own currencies.</summary>
internal sealed class ResourcePanel : Component
{
    private readonly List<Label> _values = [];
    private Picture? _karma;
    private IReadOnlyList<Sprite?> _faces = [];
    private AJLinkerMeta? _meta;

    public required SceneObject Plain { get; init; }

    /// <summary>With a counter that also shows a face.</summary>
    public required SceneObject WithKarma { get; init; }

    /// <summary>The karma's picture: bad, normal or good.</summary>
    public static int Face(int value, int badBelow, int goodAbove) => value < badBelow ? 0 : value > goodAbove ? 2 : 1;

    public void Build(BookSkin skin, AJLinkerMeta meta)
    {
        _meta = meta;
        var row = skin.Karma is null ? Plain : WithKarma;
        (skin.Karma is null ? WithKarma : Plain).Destroy();
        var pattern = row.Child("res_template");
        foreach (var currency in skin.Currencies.Where(currency => currency != skin.Karma))
        {
            var plate = pattern.Copy();
            plate.Name = currency;
            plate.Need<Picture>().Sprite = skin.ResourcePlate(currency);
            _values.Add(plate.Child("value").Need<Label>());
        }

        pattern.Destroy();
        if (skin.Karma is null) return;
        var face = row.Child("dynamic");
        // Keeps the karma at the row's end, matching its last place in _values.
        face.MoveLast();
        _karma = face.Need<Picture>();
        _faces = skin.KarmaFaces();
        _values.Add(face.Child("value").Need<Label>());
    }

    /// <param name="values">In the order of the plates; the karma comes last.</param>
    public void SetValues(IReadOnlyList<int> values)
    {
        for (var i = 0; i < Math.Min(values.Count, _values.Count); i++) _values[i].Text = values[i].ToString(CultureInfo.InvariantCulture);
        // With borders of 40 and 60, a value of 39 gives face 0, both 40 and 60 give 1, and 61
        // gives 2. Build sets _meta before _karma, so it is not null here.
        if (_karma is not null && values.Count > 0) _karma.Sprite = _faces.ElementAtOrDefault(Face(values[^1], _meta!.KarmaBadBorder, _meta.KarmaGoodBorder));
    }
}
