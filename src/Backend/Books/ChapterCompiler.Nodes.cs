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

    /// <summary>Lays a part of the story once for each combination of answers to <paramref name="tests"/>.</summary>
    private void InEachCase(IReadOnlyList<string> tests, Action<IReadOnlySet<string>> part) => InEachCase(tests, part, new HashSet<string>());

    private void InEachCase(IReadOnlyList<string> tests, Action<IReadOnlySet<string>> part, HashSet<string> holds)
    {
        if (tests.Count == 0)
        {
            part(holds);
            return;
        }

        var node = Append(new StoryNode(NodeKind.Condition, NewId(tests[0]), _container) { Expression = tests[0] });
        IReadOnlyList<string> others = [.. tests.Skip(1)];
        _open = [new(node, 0)];
        InEachCase(others, part, [.. holds, tests[0]]);
        var joined = _open;
        _open = [new(node, 1)];
        InEachCase(others, part, holds);
        _open = [.. joined, .. _open];
    }

    private StoryNode Say(Spoken spoken, IReadOnlySet<string> holds, string? technicalName = null)
    {
        var text = spoken.Text.For(woman: holds.Contains(Test.HeroIsWoman.Expression));
        var key = _strings.Add(text);
        var voice = spoken.Speaker.IsSilent ? BookFacts.Narrator : spoken.Speaker.Key;
        var node = new StoryNode(NodeKind.DialogueFragment, NewId(voice + key), _container)
        {
            Text = key,
            Speaker = Meet(spoken.Speaker).NodeId,
            Mood = spoken.Mood,
        };
        node.TechnicalName = technicalName ?? node.Id;
        return Append(node);
    }

    private StoryNode Run(string statements) =>
        Append(new StoryNode(NodeKind.Instruction, NewId(statements), _container) { Expression = statements + ";" });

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

    /// <summary>Made of what the node says and not of where it stands, so that saved games survive corrections elsewhere.</summary>
    private string NewId(string content) => Unique($"{_container.Id}.{StringTable.Fingerprint(content)}");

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
}
