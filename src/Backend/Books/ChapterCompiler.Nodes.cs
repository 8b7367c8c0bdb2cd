namespace Velmora.Backend.Books;

/// <summary>Lays the nodes of the graph, each behind those that were open.</summary>
internal sealed partial class ChapterCompiler
{
    /// <summary>Goes on from several branches; their scene is the new one only when all of them are there.</summary>
    /// <param name="inSight">Who was there before the branches, and is there again.</param>
    private void Join(List<OpenEnd> ends, StoryNode before, (Person, Mood)? inSight)
    {
        _open = ends;
        var scenes = ends.Select(end => end.Node.IsContainer ? end.Node : end.Node.Parent).Distinct().ToList();
        _container = scenes is [{ } common] ? common : before;
        _inSight = _container == before ? inSight : null;
    }

    /// <summary>Lays a line, and what hangs on it, once for each combination of answers to <paramref name="tests"/>.</summary>
    private void InEachCase(Spoken line, IReadOnlyList<string> tests, Action<Case> lay) =>
        InEachCase(new Case(NewId(VoiceOf(line) + line.Text.Texts[0]), new HashSet<string>()), tests, lay);

    private void InEachCase(Case known, IReadOnlyList<string> tests, Action<Case> lay)
    {
        if (tests.Count == 0)
        {
            lay(known);
            return;
        }

        var node = Append(new StoryNode(NodeKind.Condition, known.Id, _container) { Expression = tests[0] });
        IReadOnlyList<string> others = [.. tests.Skip(1)];
        _open = [new(node, 0)];
        InEachCase(new Case(known.Id + ".1", new HashSet<string>(known.Holds) { tests[0] }), others, lay);
        var joined = _open;
        _open = [new(node, 1)];
        InEachCase(known with { Id = known.Id + ".0" }, others, lay);
        _open = [.. joined, .. _open];
    }

    private StoryNode Say(Spoken spoken, Case known, string? technicalName = null)
    {
        var key = _strings.Add(spoken.Text.For(known.HeroIsWoman));
        var node = new StoryNode(NodeKind.DialogueFragment, known.Id, _container)
        {
            FormerId = FormerId(VoiceOf(spoken) + key),
            Text = key,
            Speaker = Meet(spoken.Speaker).NodeId,
            Mood = spoken.Mood,
        };
        node.TechnicalName = technicalName ?? node.Id;
        return Append(node);
    }

    private static string VoiceOf(Spoken line) => line.Speaker.IsSilent ? BookFacts.Narrator : line.Speaker.Key;

    private StoryNode Run(string statements) =>
        Append(new StoryNode(NodeKind.Instruction, NewId(statements), _container) { FormerId = FormerId(statements), Expression = statements + ";" });

    private void Jump(SourceLine line, StoryNode target)
    {
        _jumps.Add((line, target));
        Append(new StoryNode(NodeKind.Jump, NewId("jump " + target.Id), _container) { Target = target });
        _open = [];
    }

    /// <summary>A node that leads out of its container ends the chapter.</summary>
    private void EndChapter()
    {
        foreach (var end in _open) end.Node.Ways[end.Way].Add(end.Node.Parent ?? _chapter.Start);
        _open = [];
    }

    private StoryNode Append(NodeKind kind, string name) => Append(new StoryNode(kind, NewId(name), _container));

    private StoryNode Append(StoryNode node)
    {
        _chapter.Nodes.Add(node);
        Connect(_open, node);
        _open = [new(node)];
        return node;
    }

    private static void Connect(List<OpenEnd> ends, StoryNode node)
    {
        foreach (var end in ends) end.Node.Ways[end.Way].Add(node);
    }

    /// <summary>
    /// Made of what the node says in the book's first language, and not of where it stands, so that readers find their place again after
    /// corrections elsewhere.
    /// </summary>
    private string NewId(string content) => Unique($"{_chapter.Start.Id}.{StringTable.Fingerprint(content)}");

    private string FormerId(string content) => Unique($"{_container.Id}.{StringTable.Fingerprint(content)}");

    private string Unique(string id)
    {
        var count = _idCounts[id] = _idCounts.GetValueOrDefault(id) + 1;
        return count == 1 ? id : $"{id}.{count}";
    }

    private Person Meet(Person person)
    {
        if (person.HasPicture) _chapter.People.Add(person with { IsSilent = false });
        return person;
    }

    private Place Visit(Place place)
    {
        _chapter.Places.Add(place);
        return place;
    }

    /// <summary>One of the cases in which a line is laid.</summary>
    /// <param name="Id">
    /// Of the line, or of the next condition before it: a reader who stopped at a line that has got another case since then is led to
    /// the right one.
    /// </param>
    /// <param name="Holds">The conditions that are true.</param>
    private sealed record Case(string Id, IReadOnlySet<string> Holds)
    {
        public bool HeroIsWoman => Holds.Contains(Test.HeroIsWoman.Expression);
    }
}
