/*
 * Lays out choices and wardrobes as nodes. Both read their answers, hang each under a root line
 * with Offer, which notes the new node among the answer's ends, and then call FollowAnswers. That
 * lays what follows each answer and joins the branches again. The open ends, the container and who
 * is in sight are shared state of the compiler, so they are saved and restored around each branch.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>
/// A choice hangs on a line that readers have tapped past: the one before it, or else the question itself.
/// Answers that aren't always offered, and words that depend on the hero, make one such line for each case;
/// what follows an answer is laid only once.
/// </summary>
internal sealed partial class ChapterCompiler
{
    /// <summary>
    /// Limits the different conditions, not their combinations: four conditions can already combine
    /// in 16 ways.
    /// </summary>
    private const int MostCases = 4;

    private void Choice(Spoken asked, SourceLine line, Spoken? before)
    {
        var answers = line.Children.Select(child => Answer.Read(child, _words)).ToList();
        var texts = answers.ToDictionary(answer => answer, answer => Wording.Read(answer.Line, answer.Text, _book.Languages.Count));
        if (answers.Count < 2) throw line.Mistake("A choice needs at least two answers, indented below it.");
        // The script's place in the first answer is needed for "timer;" below, so an answer of a
        // timed choice can't have a script of its own.
        if (asked.IsTimed && answers.Find(answer => answer.Script.Length > 0) is { } paid)
            throw paid.Line.Mistake("Answers of a timed choice are free and open to everybody.");

        // A condition and its negation share one expression and count once. The hero's sex joins
        // them only if some wording depends on it and no answer has asked for it already.
        var tests = answers.Select(answer => answer.OnlyIf?.Expression).OfType<string>().Distinct().ToList();
        if (new[] { before?.Text, asked.Text }.Concat(texts.Values).Any(text => text?.DependsOnHero == true) && !tests.Contains(Test.HeroIsWoman.Expression))
            tests.Add(Test.HeroIsWoman.Expression);
        if (tests.Count > MostCases) throw line.Mistake("The answers of this choice depend on too many conditions.");

        // Names are given before the cases, so an answer keeps the same one in each case that
        // offers it.
        foreach (var answer in answers) Name(answer, $"{asked.Text.Texts[0]}|{texts[answer].Texts[0]}");

        // The name rests on the question in the first language; changes to the other translations
        // leave it alone.
        var name = Unique($"{_chapter.Start.Id}.choice.{StringTable.Fingerprint(asked.Text.Texts[0])}");
        InEachCase(before ?? asked, tests, known =>
        {
            var offered = answers.Where(answer => IsOffered(answer, known.Holds)).ToList();
            // Counted for each case: three answers of which two have conditions can leave a single
            // one.
            if (offered.Count is < 2 or > 4) throw line.Mistake($"There are cases in which this choice offers {offered.Count} answers; two to four are possible.");
            CheckOpen(offered, line);

            // Statistics count answers by the choice's name and their position, so a choice with other answers needs another name.
            var isWhole = offered.Count == answers.Count;
            // If only the first and third of three answers are offered, the name ends in ".02".
            var root = Say(before ?? asked, known, isWhole ? name : $"{name}.{string.Concat(offered.Select(answer => answers.IndexOf(answer)))}");

            var question = _strings.Add(asked.Text.For(known.HeroIsWoman));
            foreach (var answer in offered)
            {
                var text = texts[answer].For(known.HeroIsWoman);
                var isFirst = answer == offered[0];
                // The question is shown with the first answer offered, and so is the timer; the
                // others carry only their own text.
                Offer(root, answer, asked.Speaker, text, isFirst ? question : null, isFirst && asked.IsTimed ? "timer;" : answer.Script);
            }

            // The only ways on from here lead through the answers, whose ends are kept with them.
            // Without this, the root would also stay open for what comes next.
            _open = [];
        });

        FollowAnswers(answers);
    }

    /// <summary>
    /// There are no cases here, so conditions on answers are refused and one root node is enough.
    /// </summary>
    private void Wardrobe(SourceLine line)
    {
        var answers = line.Children.Select(child => Answer.Read(child, _words)).ToList();
        if (answers.Count is < 2 or > 3) throw line.Mistake("A wardrobe shows two or three outfits, indented below it.");

        if (answers.DistinctBy(answer => answer.Text).Count() < answers.Count || answers.Exists(answer => answer.OnlyIf is not null))
            throw line.Mistake("A wardrobe offers each outfit once, and to everybody. Two wardrobes below an \"if\" can offer different ones.");
        CheckOpen(answers, line);

        var hero = Meet(_words.Person(line, "Hero"));
        var wardrobe = Run("Actions.OpenWardrobe = true");
        foreach (var answer in answers)
        {
            var outfit = OutfitLine().Match(answer.Text);
            if (!outfit.Success) throw answer.Line.Mistake("Write \"* current\" or \"* outfit 2\".");
            var number = outfit.Groups["number"];
            // Picking "outfit 2" sets the hero's clothes to 2 through an effect that runs before
            // the lines below the answer. "current" adds none and leaves the clothes as they are.
            if (number.Success) answer.Effects.Add(string.Create(CultureInfo.InvariantCulture, $"Clothes.{hero.Key} = {number.Value}"));

            Name(answer, answer.Text);
            var menu = _strings.Add(number.Success ? $"Outfit/{number.Value}" : "Current");
            // The text is an instruction and not a wording to translate, so each language gets the
            // same.
            var text = new Wording([.. Enumerable.Repeat(answer.Text, _book.Languages.Count)]);
            Offer(wardrobe, answer, hero, text, menu, answer.Script);
        }

        FollowAnswers(answers);
    }

    /// <summary>Readers can come here with nothing in their pockets, and there is no way back.</summary>
    private static void CheckOpen(List<Answer> offered, SourceLine line)
    {
        if (!offered.Exists(answer => answer.IsOpen)) throw line.Mistake("Somebody who has nothing gets stuck here: let one answer cost nothing and need nothing.");
    }

    /// <summary>
    /// Adds the answer to the root's first way, so the order of calls is the order of the answers.
    /// An answer offered in three cases gets three nodes, all of them among its ends.
    /// </summary>
    private void Offer(StoryNode root, Answer answer, Person asker, Wording text, string? menu, string script)
    {
        var node = new StoryNode(NodeKind.DialogueFragment, NewId("answer" + text.Texts[0]), _container)
        {
            Text = _strings.Add(text),
            Speaker = Meet(asker).NodeId,
            Mood = Mood.Calm,
            MenuText = menu,
            StageDirections = script.Length > 0 ? _strings.Add(script) : null,
            BoughtAs = answer.BoughtAs,
        };
        _chapter.Nodes.Add(node);
        root.Ways[0].Add(node);
        answer.Ends.Add(new(node));
    }

    /// <param name="words">Tell an answer that has no name yet from others in the chapter.</param>
    private void Name(Answer answer, string words)
    {
        // The words hold question and answer together, so a "Yes" to two questions gets two names.
        if (answer.IsOwned) answer.BoughtAs = _owned.Add(answer, Unique($"{_chapter.Start.Id}.answer.{StringTable.Fingerprint(words)}"));
    }

    private void FollowAnswers(List<Answer> answers)
    {
        var joined = new List<OpenEnd>();
        var (scene, inSight) = (_container, _inSight);
        // An answer that no case offered has no ends, and nothing is laid for it.
        foreach (var answer in answers.Where(answer => answer.Ends.Count > 0))
        {
            // All nodes of the answer lead into the same continuation, which starts with the scene
            // and the people from before the choice, whatever the previous branch did to them.
            _open = answer.Ends;
            (_container, _inSight) = (scene, inSight);
            if (answer.Effects.Count > 0) Run(string.Join("; ", answer.Effects));
            // This is only noted, so the chapter still compiles; the check of a book lists it
            // among the mistakes.
            if (answer.Effects.Exists(effect => effect.StartsWith("Currency.Keys ", StringComparison.Ordinal)))
                _chapter.Slips.Add(new Mistake(answer.Line.File, answer.Line.Number, "Tickets only open chapters: an answer neither takes nor brings any."));
            Block(answer.Line.Children);
            joined.AddRange(_open);
        }

        Join(joined, scene, inSight);
    }

    /// <summary>
    /// An answer without a condition is offered in every case. With a negated one, a condition that
    /// holds compares true with true, and the answer is left out.
    /// </summary>
    private static bool IsOffered(Answer answer, IReadOnlySet<string> holds) =>
        answer.OnlyIf is not { } test || holds.Contains(test.Expression) != test.Negated;

    [GeneratedRegex(@"^(?:current|outfit\s+(?<number>\d+))$")]
    private static partial Regex OutfitLine();
}
