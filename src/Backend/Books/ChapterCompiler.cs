/*
 * Compiles one chapter from its lines into a graph of nodes. Block walks the lines and Statement
 * sorts them into conditions, questions, speech and commands; nested blocks come back to Block
 * through If. They all share _open, the ends that the next node takes up, and _container, the
 * scene it belongs to, so the order in which nodes are laid is the order of the story. Gotos are
 * connected only after the last line, and then the graph is searched for silent circles and for an
 * end. Mistakes are collected, not thrown, by Compile's main walk.
 */
namespace Velmora.Backend.Books;

/// <summary>A way out of a node that leads nowhere yet.</summary>
internal readonly record struct OpenEnd(StoryNode Node, int Way = 0);

/// <summary>
/// Turns a chapter's lines into the graph that the game plays. The nodes are laid one after another:
/// each new one joins all ends that are open, and leaves its own.
/// </summary>
internal sealed partial class ChapterCompiler
{
    private readonly BookFacts _book;
    private readonly Vocabulary _words;
    private readonly OwnedAnswers _owned;
    private readonly StringTable _strings;
    /// <summary>
    /// The caller passes the same list for all chapters, so a mistake in chapter 1 also silences
    /// the checks in chapter 2 that need a list without mistakes.
    /// </summary>
    private readonly List<Mistake> _mistakes;
    private readonly Chapter _chapter;
    /// <summary>
    /// How often each id was asked for; Unique numbers the repeats from it, beginning with ".2".
    /// </summary>
    private readonly Dictionary<string, int> _idCounts = [];
    private readonly Dictionary<string, StoryNode> _labels = [];
    private readonly List<(SourceLine Line, List<OpenEnd> Ends)> _gotos = [];
    private readonly List<(SourceLine Line, StoryNode? Target)> _jumps = [];

    /// <summary>
    /// Replaced by a new list and not changed in place, because _gotos and If hold on to earlier
    /// ones.
    /// </summary>
    private List<OpenEnd> _open = [];
    private StoryNode _container;
    /// <summary>
    /// Who was last shown in this scene and in which mood; null after a new scene or place.
    /// </summary>
    private (Person Person, Mood Mood)? _inSight;
    private StoryNode? _checkpoint;

    private ChapterCompiler(BookFacts book, Vocabulary words, OwnedAnswers owned, int number, List<Mistake> mistakes)
    {
        _book = book;
        _words = words;
        _owned = owned;
        _mistakes = mistakes;
        _strings = new StringTable(book.Languages);
        // The chapter's start is the first container, so _container == _chapter.Start means that
        // no scene has begun yet.
        _container = new StoryNode(NodeKind.FlowFragment, $"chapter{number}");
        _chapter = new Chapter(number, _container, _strings);
    }

    public static Chapter Compile(BookFacts book, Vocabulary words, OwnedAnswers owned, int number, IReadOnlyList<SourceLine> lines, List<Mistake> mistakes)
    {
        var compiler = new ChapterCompiler(book, words, owned, number, mistakes);
        compiler.Compile(lines);
        return compiler._chapter;
    }

    private void Compile(IReadOnlyList<SourceLine> lines)
    {
        _chapter.Nodes.Add(_container);
        _open = [new(_container)];

        // Each call looks only at the first line that is left, so the title has to stand before
        // "next:".
        _chapter.Title = Heading("title:", ref lines);
        _chapter.Next = Heading("next:", ref lines);

        Block(lines);
        // Ends still open after the last line finish the chapter without a command. Those of a
        // goto are no longer in _open and are not touched.
        EndChapter();

        FollowGotos();
        // Asked only when there are no mistakes, since a line that failed to compile may have been
        // the one that led to the end.
        if (_mistakes.Count == 0 && lines.Count > 0 && !HasEnd())
            _mistakes.Add(new Mistake(lines[^1].File, lines[^1].Number, "No way leads to the end of this chapter: every \"goto\" leads back into it."));
    }

    /// <summary>
    /// Takes the heading off the front of the lines; without one it answers null and leaves them as
    /// they are.
    /// </summary>
    private Wording? Heading(string name, ref IReadOnlyList<SourceLine> lines)
    {
        if (lines.Count == 0 || !lines[0].Text.StartsWith(name, StringComparison.Ordinal)) return null;
        var text = Wording.Read(lines[0], lines[0].Text[name.Length..].Trim(), _book.Languages.Count);
        lines = [.. lines.Skip(1)];
        return text;
    }

    private void FollowGotos()
    {
        foreach (var (line, ends) in _gotos)
        {
            if (_labels.TryGetValue(line.AfterFirstWord, out var label)) Connect(ends, label);
            else _mistakes.Add(new Mistake(line.File, line.Number, $"There is no label \"{line.AfterFirstWord}\" in this chapter."));
        }

        // A second pass, because a circle may run through several gotos and shows only when all of
        // them are connected. A missing label gives a null target here and was reported above.
        foreach (var (line, target) in _gotos.Select(way => (way.Line, _labels.GetValueOrDefault(way.Line.AfterFirstWord))).Concat(_jumps))
        {
            if (target is not null && LoopsInSilence(target))
                _mistakes.Add(new Mistake(line.File, line.Number, "This turns in a circle in which nobody speaks: the game would hang."));
        }
    }

    /// <summary>
    /// Searches from the target until it comes back to it, and goes no further behind a spoken
    /// line. "label a", "set …", "goto a" is a circle; with a spoken line between them it is not.
    /// </summary>
    private static bool LoopsInSilence(StoryNode start)
    {
        var seen = new HashSet<StoryNode>();
        var ahead = new Stack<StoryNode>([start]);
        while (ahead.TryPop(out var node))
        {
            foreach (var next in Behind(node))
            {
                if (next == start) return true;
                if (next.Kind != NodeKind.DialogueFragment && seen.Add(next)) ahead.Push(next);
            }
        }

        return false;
    }

    /// <summary>The game doesn't begin a chapter that can't end. Whoever comes from inside to the scene itself has left the chapter.</summary>
    private bool HasEnd()
    {
        var seen = new HashSet<StoryNode> { _chapter.Start };
        var ahead = new Stack<StoryNode>(seen);
        while (ahead.TryPop(out var node))
        {
            if (node.Expression == "END;" || Behind(node).Contains(node.Parent)) return true;
            // Add is false for a node already seen, so each is pushed once and the search ends in
            // spite of circles.
            foreach (var next in Behind(node).Where(seen.Add)) ahead.Push(next);
        }

        return false;
    }

    /// <summary>
    /// A jump has its target and no ways, other nodes have their ways, all of them taken together.
    /// </summary>
    private static IEnumerable<StoryNode> Behind(StoryNode node) => node.Target is { } target ? [target] : node.Ways.SelectMany(way => way);

    private void Block(IReadOnlyList<SourceLine> lines)
    {
        for (var i = 0; i < lines.Count; i++)
        {
            try
            {
                // Adds the further lines that the statement used up, such as an "else" or the
                // question after a spoken line.
                i += Statement(lines, i);
            }
            catch (BookException exception)
            {
                _mistakes.AddRange(exception.Mistakes);
                // What belongs to the same statement has had its say, and so have all lines that wait for the first scene.
                while (i + 1 < lines.Count && (lines[i + 1].FirstWord == "else" || lines[i + 1].Number <= exception.Mistakes[0].Line
                    || (_container == _chapter.Start && lines[i + 1].FirstWord != "scene"))) i++;
            }
        }
    }

    /// <summary>Compiles the statement at <paramref name="at"/>; answers how many further lines belonged to it.</summary>
    private int Statement(IReadOnlyList<SourceLine> lines, int at)
    {
        var line = lines[at];

        // After a mistake the way here may only seem to be missing.
        if (_open.Count == 0 && _mistakes.Count == 0 && line.FirstWord != "label") throw line.Mistake("The story never gets here.");
        if (line.FirstWord is not ("scene" or "label")) CheckScene(line);

        if (line.FirstWord == "if") return If(lines, at);
        if (line.Text[0] == '?')
        {
            Choice(asked: InSight(Spoken.ReadQuestion(line, _book, _words)), line, before: null);
            return 0;
        }

        if (Spoken.TryRead(line, line.Text, _book, _words) is { } said)
        {
            // Must come before the question is read: InSight changes _inSight, and the question
            // builds on what this line showed.
            var spoken = InSight(said);
            if (line.Children.Count > 0) throw line.Children[0].Mistake("Nothing can be indented below a spoken line.");
            if (at + 1 < lines.Count && lines[at + 1].Text[0] == '?')
            {
                Choice(InSight(Spoken.ReadQuestion(lines[at + 1], _book, _words)), lines[at + 1], before: spoken);
                return 1;
            }

            // A text that differs for a heroine and a hero is laid twice behind a condition, any
            // other just once.
            var tests = spoken.Text.DependsOnHero ? [Test.HeroIsWoman.Expression] : Array.Empty<string>();
            InEachCase(spoken, tests, known => Say(spoken, known));
            return 0;
        }

        if (line.FirstWord != "wardrobe" && line.Children.Count > 0) throw line.Children[0].Mistake($"Nothing can be indented below \"{line.FirstWord}\".");
        Command(line);
        return 0;
    }

    /// <summary>While the narrator tells, whoever was last seen in this scene stays in sight.</summary>
    private Spoken InSight(Spoken spoken)
    {
        var isTold = !spoken.Speaker.HasPicture;
        // A person named in the line comes first, then, for the narrator, the last one seen, then
        // the speaker. After Anna has spoken, the narrator's line keeps her picture and mood, but
        // she is marked silent, so the voice stays the narrator's.
        var seen = spoken.Seen ?? (isTold && _inSight is { } last ? last.Person : spoken.Speaker);
        var mood = spoken.Mood ?? (isTold && _inSight is { } before && before.Person == seen ? before.Mood : Mood.Calm);
        _inSight = (seen, mood);
        return spoken with { Speaker = isTold && seen.HasPicture ? seen with { IsSilent = true } : spoken.Speaker, Mood = mood };
    }

    /// <summary>Readers who come from different scenes must not find themselves in one of them without a word.</summary>
    private void CheckScene(SourceLine line)
    {
        if (_container == _chapter.Start) throw line.Mistake("A chapter begins with a scene.");
        // The scene's own node counts as inside it, though its parent is the chapter: it is the
        // open end until the first line is laid.
        if (_open.Any(end => end.Node != _container && end.Node.Parent != _container))
            throw line.Mistake("The branches above end in different scenes. Begin a scene here, or end the branches with \"goto\".");
    }

    private int If(IReadOnlyList<SourceLine> lines, int at)
    {
        var joined = new List<OpenEnd>();
        var (count, text, hasElse) = (0, lines[at].AfterFirstWord, false);
        var (scene, inSight) = (_container, _inSight);

        while (true)
        {
            var line = lines[at + count];
            if (line.Children.Count == 0) throw line.Mistake("What happens then stands below, indented.");
            if (hasElse)
            {
                Block(line.Children);
            }
            else
            {
                var test = Test.Read(line, text, _words);
                var node = Append(new StoryNode(NodeKind.Condition, NewId(test.Expression), _container) { Expression = test.Expression });
                // Way 0 of a condition is taken when it holds, way 1 when not. A negated test
                // swaps them, so its block hangs on way 1 and the "else" on way 0.
                _open = [new(node, test.Negated ? 1 : 0)];
                Block(line.Children);
                joined.AddRange(_open);
                _open = [new(node, test.Negated ? 0 : 1)];
                (_container, _inSight) = (scene, inSight);
            }

            var next = at + count + 1 < lines.Count ? lines[at + count + 1] : null;
            if (hasElse || next?.FirstWord != "else") break;
            count++;
            hasElse = next.Text == "else";
            if (!hasElse && !next.Text.StartsWith("else if ", StringComparison.Ordinal)) throw next.Mistake("Write \"else\" or \"else if …\".");
            text = hasElse ? "" : next.Text["else if ".Length..];
        }

        // Without an "else", _open still holds the way on which no test held, so the story also
        // goes on past the blocks. For "if", "else if", "else" the count is 2.
        Join([.. joined, .. _open], scene, inSight);
        return count;
    }
}
