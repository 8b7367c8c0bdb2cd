/*
 * Renders the game's music, ambiences, clicks and film scores to OGG files. The tables map names
 * to functions that build a Piece or a Sound; they are joined into one list of Work items,
 * filtered by the first argument. Each Work is then made, measured, scaled to its target loudness,
 * written and reported, in that order. Nothing is composed before its turn in the loop, so a
 * narrow argument saves the time of the rest.
 */
using System.Globalization;
using Velmora.MakeSounds.Interface;
using Velmora.MakeSounds.Music;
using Velmora.MakeSounds.Music.Scores;
using Velmora.MakeSounds.Places;
using Velmora.MakeSounds.Signals;

// Makes all music and sounds of the game: dotnet run --project content/sounds/make [part of a name]
// Needs the program "oggenc", which Debian has in vorbis-tools.

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
// It is looked for in the whole path without extension, ignoring case, so "places" picks the
// ambiences and "snowbound" the theme of that book.
var wanted = args.FirstOrDefault() ?? "";
var content = FindContent();
var common = Path.Combine(content, "books", "_common", "sounds");

var music = new Dictionary<string, Func<Piece>>
{
    ["adventure"] = Adventure.Write,
    ["romantic"] = Romantic.Write,
    ["drama"] = Drama.Write,
    ["battle"] = Battle.Write,
    ["fear"] = Fear.Write,
};

// A book's own theme takes the place of one of these.
var themes = new Dictionary<string, Func<Piece>>
{
    ["harbor/sounds/music/adventure"] = Themes.Harbour,
    ["orbit/sounds/music/adventure"] = Themes.Station,
    ["snowbound/sounds/music/romantic"] = Themes.Hotel,
    ["teahouse/sounds/music/romantic"] = Themes.Teahouse,
    ["cake/sounds/music/adventure"] = Themes.Wedding,
};

// What is rarely heard in a place is measured by itself, so a still place needs a lower number.
var places = new Dictionary<string, (Func<Sound> Make, double Loudness)>
{
    ["wind"] = (Outdoors.Wind, -32),
    ["rain"] = (Outdoors.Rain, -33),
    ["storm"] = (Outdoors.Storm, -28),
    ["sea"] = (Outdoors.Sea, -31),
    ["harbour"] = (Outdoors.Harbour, -33),
    ["forest"] = (Outdoors.Forest, -35),
    ["night"] = (Outdoors.Night, -36),
    ["fire"] = (Indoors.Fire, -33),
    ["tavern"] = (Indoors.Tavern, -33),
    ["clock"] = (Indoors.Clock, -38),
    ["station"] = (Indoors.Station, -35),
    ["cave"] = (Indoors.Cave, -35),
    ["crowd"] = (Streets.Crowd, -32),
    ["morning"] = (Streets.Morning, -35),
    ["city"] = (Streets.City, -33),
};

var films = new Dictionary<string, Func<Piece>>
{
    ["Film_Trailer"] = Films.Trailer,
    ["Film_Cat"] = Films.Cat,
    ["Film_Night"] = Films.Night,
};

var works = music.Select(piece => new Work(Path.Combine(common, "music", piece.Key), () => piece.Value().Play(), Loudness.Of, -20, Quality: 3))
    .Concat(themes.Select(piece => new Work(Path.Combine(content, "books", piece.Key), () => piece.Value().Play(), Loudness.Of, -20, Quality: 3)))
    .Concat(places.Select(place => new Work(Path.Combine(common, "places", place.Key), place.Value.Make, Loudness.Of, place.Value.Loudness, Quality: 1)))
    .Concat(Clicks.All.Select(click => new Work(Path.Combine(content, "sounds", click.Key), click.Value.Make, Loudness.OfLoudestMoment, click.Value.Loudness, Quality: 4)))
    .Concat(films.Select(film => new Work(Path.Combine(content, "sounds", film.Key), () => film.Value().Play(), Loudness.Of, -20, Quality: 3)))
    .Where(work => work.Path.Contains(wanted, StringComparison.OrdinalIgnoreCase));

// Works run at the same time, so a Make function must keep its Random and other changing state to
// itself. The report lines come in the order of finishing.
Parallel.ForEach(works, work =>
{
    var sound = work.Make();
    // Twenty decibels are a factor of ten in amplitude: a sound measured at -26 with a target of
    // -20 is multiplied by 10^(6 / 20), about 2.
    sound.Scale(Math.Pow(10, (work.Loudness - work.Measure(sound)) / 20));
    SoundFile.Write(sound, work.Path + ".ogg", work.Quality);
    // The peak is taken after scaling: above 0 dB, SoundFile has clipped the samples. The file's
    // size is known here because Write waits for the encoder.
    Console.WriteLine($"{Path.GetFileName(work.Path),-34} {sound.Seconds,5:0.00} s   peak {20 * Math.Log10(Loudness.Peak(sound)),5:0.0} dB   {new FileInfo(work.Path + ".ogg").Length / 1024,4} KB");
});

static string FindContent()
{
    // Climbs from the program's own folder, not the working directory, to the nearest folder that
    // holds content/books.
    for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        if (Directory.Exists(Path.Combine(folder.FullName, "content", "books"))) return Path.Combine(folder.FullName, "content");
    throw new DirectoryNotFoundException("There is no folder \"content\" above the program.");
}

/// <param name="Path">Without extension.</param>
internal sealed record Work(string Path, Func<Sound> Make, Func<Sound, double> Measure, double Loudness, double Quality);
