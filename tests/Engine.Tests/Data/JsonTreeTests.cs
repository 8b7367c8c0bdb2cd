/*
 * Checks that JsonTree keeps a text unchanged through parsing and writing, and gives null for what
 * it cannot parse.
 */
using Velmora.Engine.Data;

namespace Velmora.Engine.Tests.Data;

public class JsonTreeTests
{
    [Fact]
    public void Order_and_texts_that_look_like_dates_survive()
    {
        const string text = """{"z":"2024-01-02T03:04:05+03:00","a":[1,1.5,true,null],"$type":"x"}""";
        var tree = JsonTree.Parse(text)!;
        tree["new"] = "я";
        // Cutting off the closing brace lets the new member be expected last, with its letter
        // unescaped.
        Assert.Equal(text[..^1] + ",\"new\":\"я\"}", JsonTree.Write(tree));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"a\":")]
    [InlineData("{} {}")]
    [InlineData("<html>")]
    public void No_json_is_no_tree(string text) => Assert.Null(JsonTree.Parse(text));

    /// <summary>
    /// .NET cannot catch a stack overflow.
    /// </summary>
    [Fact]
    public void Endless_nesting_does_not_end_the_program() => Assert.Null(JsonTree.Parse(new string('[', 1_000_000)));
}
