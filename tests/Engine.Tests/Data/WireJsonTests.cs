/*
 * Checks WireJson, which writes members in the order of their declaration with empty values in
 * place of nulls, and reads with exact names. Unlike JsonMapper.ReadTolerantly, it tells "Count"
 * from "count".
 */
using Velmora.Engine.Data;

namespace Velmora.Engine.Tests.Data;

public class WireJsonTests
{
    public sealed class Request
    {
        public string? player_id;
        public int count = 3;
        public float share;
        public Ids? ids;
        public string[]? items;
        public string? note { get; set; }
    }

    public sealed class Ids
    {
        public string? device;
        public bool guest;
    }

    /// <summary>
    /// The unset ids becomes an object with its own defaults, items an empty array and note an
    /// empty text.
    /// </summary>
    [Fact]
    public void Every_member_is_written_in_order_and_nothing_is_null() =>
        Assert.Equal(
            """{"player_id":"Юна","count":3,"share":0.1,"ids":{"device":"","guest":false},"items":[],"note":""}""",
            WireJson.Write(new Request { player_id = "Юна", share = 0.1f }));

    /// <summary>
    /// In the second row null leaves count at 3, and "Count":9 does not reach it. In the third the
    /// quoted "4" is read as a number.
    /// </summary>
    [Theory]
    [InlineData("{}", 3, null)]
    [InlineData("""{"count":null,"Count":9,"other":[1]}""", 3, null)]
    [InlineData("""{"count":"4","ids":{"device":"d"}}""", 4, "d")]
    public void Missing_members_keep_their_defaults_and_names_count_by_letter(string text, int count, string? device)
    {
        var read = WireJson.Read<Request>(text);
        Assert.Equal((count, device), (read.count, read.ids?.device));
    }

    [Fact]
    public void Whoever_walks_through_a_list_meets_no_null() => Assert.Equal(["a", "b"], WireJson.Read<Request>("""{"items":["a",null,"b"]}""").items!);

    [Theory]
    [InlineData("")]
    [InlineData("[1]")]
    [InlineData("{\"count\":")]
    public void Anything_else_is_an_error(string text) => Assert.Throws<FormatException>(() => WireJson.Read<Request>(text));
}
