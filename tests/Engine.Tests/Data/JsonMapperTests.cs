/*
 * Checks how JsonMapper turns text into objects and back, on small classes made for it. Page
 * gathers the kinds of members that need care, and Broken holds what cannot be written. The strict
 * Read is set against ReadTolerantly, which skips bad values and reports their paths, and
 * ReadWithoutNulls, which drops nulls but still fails on a wrong type.
 */
using System.Globalization;
using Velmora.Engine.Data;

namespace Velmora.Engine.Tests.Data;

public class JsonMapperTests
{
    public enum Mood { Calm, Angry }

    /// <summary>
    /// The expected texts list fields first and properties after them, so Rank comes last though it
    /// is declared first. Doubled has no setter and is not written.
    /// </summary>
    public sealed class Page
    {
        public int Rank { get; set; } = 5;
        public string? Title;
        public Mood Mood;
        public List<int> Numbers = [1, 2];
        public Dictionary<int, string>? Names;
        public List<(string Book, int Chapter)>? Read;
        public TimeSpan? Length;
        public object? Loose;
        public Page? Next;
        public int Doubled => Rank * 2;
    }

    /// <summary>
    /// Fails has a setter, so it counts as a member to write and its getter gets called. After is
    /// written later and shows that the failure does not end the writing.
    /// </summary>
    public sealed class Broken
    {
        public int Before = 1;
        public int Fails { get => throw new InvalidOperationException("no value"); set { } }
        public int After { get; set; } = 2;
        public Broken? Loop;
    }

    /// <summary>
    /// A list in the text replaces the default: [3] gives [3], not [1,2,3]. "$type" and "$ref" are
    /// passed over like unknown names, and a text that looks like a date stays the same text, even
    /// in an object member.
    /// </summary>
    [Theory]
    [InlineData("{}", """{"Title":null,"Mood":0,"Numbers":[1,2],"Names":null,"Read":null,"Length":null,"Loose":null,"Next":null,"Rank":5}""")]
    [InlineData(
        """{"Numbers":[3],"Names":{"7":"x"},"Read":[{"Item1":"harbor","Item2":3}],"Length":"2.00:00:00","Mood":1,"Unknown":{}}""",
        """{"Title":null,"Mood":1,"Numbers":[3],"Names":{"7":"x"},"Read":[{"Item1":"harbor","Item2":3}],"Length":"2.00:00:00","Loose":null,"Next":null,"Rank":5}""")]
    [InlineData(
        """{"Title":"2024-01-02T03:04:05Z","Loose":"2024-01-02T03:04:05Z","Next":{"$type":"System.IO.FileInfo","$ref":"1","Rank":1}}""",
        """{"Title":"2024-01-02T03:04:05Z","Mood":0,"Numbers":[1,2],"Names":null,"Read":null,"Length":null,"Loose":"2024-01-02T03:04:05Z","Next":{"Title":null,"Mood":0,"Numbers":[1,2],"Names":null,"Read":null,"Length":null,"Loose":null,"Next":null,"Rank":1},"Rank":5}""")]
    public void What_is_read_is_written_again(string text, string written) =>
        Assert.Equal(written, JsonMapper.Write(JsonMapper.Read<Page>(text)!));

    /// <summary>
    /// The local case has no fixed text, because its offset depends on the time zone of the
    /// machine.
    /// </summary>
    [Theory]
    [InlineData(DateTimeKind.Utc, "2024-05-06T07:08:09.1234567Z")]
    [InlineData(DateTimeKind.Unspecified, "2024-05-06T07:08:09.1234567")]
    [InlineData(DateTimeKind.Local, null)]
    public void Dates_keep_their_kind(DateTimeKind kind, string? written)
    {
        // A tick is 100 ns, so 1234567 ticks add 0.1234567 s and fill all seven decimals.
        var time = new DateTime(new DateTime(2024, 5, 6, 7, 8, 9).Ticks + 1234567, kind);
        var text = JsonMapper.Write(new { time });
        Assert.Equal($$"""{"time":"{{written ?? time.ToString("O", CultureInfo.InvariantCulture)}}"}""", text);

        var read = JsonMapper.Read<Dictionary<string, DateTime>>(text)!["time"];
        // DateTime equality ignores the kind, so the kind is compared separately.
        Assert.Equal((time, kind), (read, read.Kind));
    }

    /// <summary>
    /// A null is skipped without a report, while a wrong type is reported by its path, such as
    /// "Numbers[1]" counted from zero. The lower-case "title" still finds Title.
    /// </summary>
    [Theory]
    [InlineData("""{"Rank":"often","Title":"kept"}""", "Rank")]
    [InlineData("""{"Numbers":[1,"x",3],"title":"kept"}""", "Numbers[1]")]
    [InlineData("""{"Next":{"Mood":"furious"},"Title":"kept"}""", "Next.Mood")]
    [InlineData("""{"Rank":null,"Numbers":null,"Title":"kept"}""", "")]
    [InlineData("""{"Numbers":[1,null,3],"Names":{"7":null},"Title":"kept"}""", "")]
    public void A_value_that_cannot_be_read_is_skipped_and_named(string text, string skipped)
    {
        var paths = new List<string>();
        var page = JsonMapper.ReadTolerantly<Page>(text, paths.Add)!;
        Assert.Equal("kept", page.Title);
        Assert.Equal(5, page.Rank);
        Assert.Equal(skipped, string.Join(", ", paths));
    }

    /// <summary>
    /// Read with a comma as thousands separator, "0,5" would become 5. It is left out instead, so
    /// one element remains.
    /// </summary>
    [Fact]
    public void A_half_with_a_comma_is_not_five() => Assert.Equal([0.5f], JsonMapper.ReadTolerantly<float[]>("""["0.5", "0,5"]""")!);

    [Fact]
    public void Others_may_write_null_where_nothing_is()
    {
        var page = JsonMapper.ReadWithoutNulls<Page>("""{"Rank":null,"Numbers":[1,null,3]}""")!;
        Assert.Equal(5, page.Rank);
        Assert.Equal([1, 3], page.Numbers);
        Assert.Null(JsonMapper.ReadWithoutNulls<Page>("null"));
        Assert.Throws<FormatException>(() => JsonMapper.ReadWithoutNulls<Page>("""{"Rank":"often"}"""));
    }

    /// <summary>
    /// Tolerance covers single values, not the text as a whole: even ReadTolerantly throws when the
    /// JSON is cut off or followed by more.
    /// </summary>
    [Theory]
    [InlineData("{\"Rank\":")]
    [InlineData("{\"Rank\":1} and more")]
    [InlineData("<html>")]
    public void A_broken_text_is_an_error(string text)
    {
        Assert.Throws<FormatException>(() => JsonMapper.Read<Page>(text));
        Assert.Throws<FormatException>(() => JsonMapper.ReadTolerantly<Page>(text));
    }

    [Fact]
    public void Tolerant_writing_leaves_out_what_fails_loops_and_nulls()
    {
        var item = new Broken();
        item.Loop = item;
        Assert.Equal("""{"Before":1,"After":2}""", JsonMapper.WriteTolerantly(item));
    }
}
