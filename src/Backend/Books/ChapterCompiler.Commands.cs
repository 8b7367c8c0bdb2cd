/*
 * Compiles the lines that are neither speech, question nor condition. Statement hands such a line
 * to Command, which chooses by the first word and, for most words, has Run lay an instruction node
 * that takes up the open ends and leaves its own. A scene also becomes the container of the nodes
 * after it, while "goto", "back to checkpoint", "restart" and "end" leave nothing open, so that
 * only a label can follow them. A line that can't be compiled throws, and Block collects the
 * mistake and goes on.
 */
using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>The lines that nobody speaks: scenes, effects, and ways through the chapter.</summary>
internal sealed partial class ChapterCompiler
{
    private void Command(SourceLine line)
    {
        var rest = line.AfterFirstWord;
        switch (line.FirstWord)
        {
            case "scene": Scene(line); break;
            case "place":
                Run($"Location.loc = {Visit(_words.Place(line, rest)).Number}");
                // The people seen at the last place stay behind: without this, the narrator's next
                // line would still show one of them.
                _inSight = null;
                break;
            case "music": Run(Music(line)); break;
            case "set": Run(Change.Read(line, rest, _words)); break;
            case "remember": Run($"{_words.Find(line, rest).FullName} = true; Remember.Notice = true"); break;
            case "note": Run($"{_words.Find(line, rest).FullName} = true"); break;
            case "forget": Run($"{_words.Find(line, rest).FullName} = false"); break;
            case "wear": Run(Wear(line)); break;
            case "card": Card(line); break;
            case "wardrobe": Wardrobe(line); break;
            // Only the latest checkpoint is kept, and it outlives its scene, so "back to
            // checkpoint" leads to the nearest one above in the order of the lines.
            case "checkpoint": _checkpoint = Run("Checkpoint"); break;
            case "back" when rest == "to checkpoint":
                Jump(line, _checkpoint ?? throw line.Mistake("There is no checkpoint above this line."));
                break;
            case "restart":
                Run("Restart");
                Jump(line, _chapter.Start);
                break;
            case "label":
                // The node is laid before TryAdd looks at the name. A second label of the same
                // name is therefore a mistake, but it still leaves an open end for the lines
                // below, and gotos keep leading to the first.
                if (!_labels.TryAdd(rest, Append(NodeKind.Other, "label " + rest))) throw line.Mistake($"There are two labels \"{rest}\".");
                break;
            case "goto":
                // The label may stand further down, so the open ends wait here until FollowGotos.
                // They are the same list as _open, which is why that gets a new list next:
                // clearing it would empty these too.
                _gotos.Add((line, _open));
                _open = [];
                break;
            case "end" when rest == "chapter": EndChapter(); break;
            case "end" when rest == "book":
                // Run adds the semicolon, and HasEnd looks for exactly "END;".
                Run("END");
                _open = [];
                break;
            default:
                throw line.Text[0] == '*' ? line.Mistake("An answer stands below its question, indented.")
                    : line.Text.Contains(':') ? Vocabulary.Nobody(line, line.Text)
                    : line.Mistake($"\"{line.Text}\" is not understood. A line that somebody speaks needs a colon.");
        }
    }

    private void Scene(SourceLine line)
    {
        var match = SceneLine().Match(line.AfterFirstWord);
        var (place, hero) = (match.Groups["place"].Value, match.Groups["hero"]);
        // The node holds this same list, so what is added below, after the checks, still reaches
        // it.
        var attachments = new List<string>();
        // The parent is the chapter and not _container, so scenes don't nest. A second scene at
        // "cafe" in chapter 1 gets the id "chapter1.cafe.2".
        var scene = new StoryNode(NodeKind.Dialogue, Unique($"{_chapter.Start.Id}.{place}"), _chapter.Start)
        {
            Attachments = attachments,
            Exit = _chapter.Start,
        };
        Append(scene);
        _container = scene;
        _inSight = null;

        // After a mistake the scene has begun all the same, or every line of it would be one more.
        if (!match.Success) throw line.Mistake("Write \"scene PLACE\" or \"scene PLACE as NAME\".");
        attachments.Add(Visit(_words.Place(line, place)).NodeId);
        if (hero.Success) attachments.Add(Meet(_words.Person(line, hero.Value)).NodeId);
    }

    private static string Music(SourceLine line) => line.AfterFirstWord switch
    {
        "off" => "Music.Silence = true",
        "romantic" => "Music.Romance = true",
        "adventure" => "Music.Adventure = true",
        "drama" => "Music.Drama = true",
        "battle" => "Music.Battle = true",
        "fear" => "Music.Fear = true",
        _ => throw line.Mistake("Music is adventure, romantic, drama, battle, fear or off."),
    };

    private string Wear(SourceLine line)
    {
        // The number is the last word and the name is all before it: "wear Anna Maria 3" gives
        // "Anna Maria" and "3".
        var match = WearLine().Match(line.AfterFirstWord);
        if (!match.Success) throw line.Mistake("Write \"wear NAME NUMBER\".");
        var person = Meet(_words.Person(line, match.Groups["name"].Value));
        if (!person.HasPicture || person.IsSinglePicture) throw line.Mistake($"\"{person.Name}\" has no clothes to change.");
        return $"Clothes.{person.Key} = {match.Groups["number"].Value}";
    }

    private void Card(SourceLine line)
    {
        if (!Vocabulary.IsName(line.AfterFirstWord)) throw line.Mistake("Write \"card NAME\", the name of its picture.");
        _chapter.Cards[line.AfterFirstWord] = line;
        Run($"{Vocabulary.Card(_book.Id, line.AfterFirstWord)} = true");
    }

    [GeneratedRegex(@"^(?<place>\w+)(?:\s+as\s+(?<hero>.+))?$")]
    private static partial Regex SceneLine();

    [GeneratedRegex(@"^(?<name>.+?)\s+(?<number>\d+)$")]
    private static partial Regex WearLine();
}
