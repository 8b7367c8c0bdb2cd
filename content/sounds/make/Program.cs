using System.Globalization;
using Velmora.MakeSounds.Music;
using Velmora.MakeSounds.Music.Scores;
using Velmora.MakeSounds.Signals;

// Makes all music and sounds of the game: dotnet run --project content/sounds/make [part of a name]
// Needs the program "oggenc", which Debian has in vorbis-tools.

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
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

Parallel.ForEach(music, piece => Make(Path.Combine(common, "music", piece.Key), () => piece.Value().Play(), loudness: -20, quality: 1.5));

void Make(string path, Func<Sound> create, double loudness, double quality)
{
    if (!path.Contains(wanted)) return;
    var sound = create();
    Loudness.Set(sound, loudness);
    SoundFile.Write(sound, path + ".ogg", quality);
    Console.WriteLine($"{Path.GetFileName(path),-34} {sound.Seconds,5:0.0} s   peak {20 * Math.Log10(Loudness.Peak(sound)),5:0.0} dB   {new FileInfo(path + ".ogg").Length / 1024,4} KB");
}

static string FindContent()
{
    for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        if (Directory.Exists(Path.Combine(folder.FullName, "content", "books"))) return Path.Combine(folder.FullName, "content");
    throw new DirectoryNotFoundException("There is no folder \"content\" above the program.");
}
