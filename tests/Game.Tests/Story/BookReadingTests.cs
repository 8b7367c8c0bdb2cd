using Velmora.Backend.Books;
using Velmora.Game.Tests.Backend;

namespace Velmora.Game.Tests.Story;

/// <summary>Whole books, read to their end along many ways.</summary>
public sealed class BookReadingTests
{
    [Fact]
    public void Every_line_of_the_sampler_is_reached_and_every_way_ends()
    {
        using var reader = new Reader(Sampler.Compiled, hearts: 100_000);
        var (lines, read) = (new HashSet<string>(), new HashSet<string>());
        reader.Screen.Spoken += () => read.Add(reader.Controller.FlowPlayer.GetCurrentObjectId()!);
        for (var way = 0; way < 150; way++)
        {
            ReadAnyWay(reader, way, () =>
            {
                lines.UnionWith(reader.Controller.FlowPlayer.ObjectsList.Values.Where(node => node.EType == AJType.DialogueFragment).Select(node => node.Properties!.Id!));
                // The hero is trusted more or less, which the book itself can't bring about so soon.
                reader["Currency.Trust"] = way % 11;
            });
        }

        Assert.Empty(lines.Except(read));
        Assert.Empty(reader.Errors);
    }

    [Theory]
    [MemberData(nameof(ContentTests.Books), MemberType = typeof(ContentTests))]
    public void A_book_can_be_read_to_its_end_along_any_way(string id)
    {
        using var reader = new Reader(CompiledBook.FromFolder(Path.Combine(TestContent.Repository, "content", "books", id)), hearts: 100_000);
        for (var way = 0; way < 25; way++) ReadAnyWay(reader, way, () => { });
        Assert.Empty(reader.Errors);
    }

    private static void ReadAnyWay(Reader reader, int way, Action opened)
    {
        var chance = new Random(way);
        SLS.Data.Books.Clear();
        reader.Screen.Shown.Clear();
        reader.Gender = way % 2;
        for (var chapter = 1; chapter <= reader.Book.Chapters.Count && reader.Screen.Shown.LastOrDefault() != "end of the book"; chapter++)
        {
            reader.Open();
            Assert.Equal(chapter, reader.Controller.GetCurrentChapterN());
            opened();
            for (var taps = 0; !reader.IsAtEnd; taps++)
            {
                Assert.True(taps < 5000, $"Chapter {chapter} doesn't end; last was \"{reader.Screen.Line}\".");
                if (reader.Screen.Choice is { } choice) reader.Controller.ChooseChoiceEntryHandler(chance.Next(choice.Entries.Length));
                else if (reader.Screen.Wardrobe is { } wardrobe) reader.Controller.WardrobeAcceptHandler(chance.Next(wardrobe.Count));
                else reader.Tap();
            }

            reader.Controller.FinishCurrentChapter();
        }
    }
}
