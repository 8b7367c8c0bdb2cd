/*
 * Checks small helpers through their visible results: countdown texts, Russian plurals, log
 * prefixes, the login reader, the key and value JSON, and routines that run without a scene. All
 * but the last are plain calls with input and expected output. The routine test needs a running
 * TestGame, because frames have to pass between start and stop.
 */
using Velmora.Game.Shell.Uncalled;

namespace Velmora.Game.Tests.Shell;

public sealed class HelperTests
{
    private sealed class Login
    {
        public bool success = false;
        public string token = "";
        /// <summary>
        /// This start value is what remains when the reply has no user_id or a null one.
        /// </summary>
        public int user_id = -1;
    }

    /// <summary>
    /// Days and hours appear only when they are not zero, while minutes stay even at zero, so 59
    /// seconds give 0:59. Hours are never padded here, not even behind days (1:2:03:04), but
    /// minutes get two digits once hours stand before them.
    /// </summary>
    [Theory]
    [InlineData("1.02:03:04", "1:2:03:04")]
    [InlineData("02:03:04", "2:03:04")]
    [InlineData("00:03:04", "3:04")]
    [InlineData("00:00:59", "0:59")]
    public void A_countdown_shows_the_units_that_it_needs(string span, string expected) =>
        Assert.Equal(expected, TimeSpan.Parse(span).FormatedDateTime(":"));

    /// <summary>
    /// The last digit picks the form, except that 11 to 14 take the third one. So 21 goes with 1
    /// and 122 with 2, but 112 goes with 5.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 21, 101 }, "1 билет")]
    [InlineData(new[] { 2, 4, 22, 122 }, "2 билета")]
    [InlineData(new[] { 0, 5, 11, 12, 14, 19, 20, 112 }, "5 билетов")]
    public void Russian_counts_three_ways(int[] numbers, string example)
    {
        // Only the noun is taken from the example; its number is replaced by the one under test.
        foreach (var number in numbers)
            Assert.Equal($"{number} {example.Split(' ')[1]}", Extensions.DeclOfNumRu(number, "{0} {1}", "билет", "билета", "билетов"));
    }

    /// <summary>
    /// A line number of 0 is left out. The path shrinks to the file name without folder and
    /// extension, for both kinds of slash.
    /// </summary>
    [Theory]
    [InlineData("", "", 0, "<!>: x")]
    [InlineData("", "", 7, "<!>.7: x")]
    [InlineData("/src/Shop/StoreHandler.cs", "Buy", 42, "<!>.StoreHandler.Buy.42: x")]
    [InlineData("C:\\src\\Shop\\StoreHandler.cs", "Buy", 42, "<!>.StoreHandler.Buy.42: x")]
    public void A_log_line_says_where_it_was_written(string file, string member, int line, string expected) =>
        Assert.Equal(expected, MyLog.FormatLogMessage("x", file, member, line));

    [Theory]
    [InlineData("""{"success":true,"user_id":"0042"}""", 42)]
    [InlineData("""{"success":true,"user_id":42,"more":[1]}""", 42)]
    [InlineData("""{"success":true}""", -1)]
    [InlineData("""{"success":true,"user_id":null}""", -1)]
    public void A_login_names_the_account_as_number_or_text(string body, int expected)
    {
        var login = GameAuthResponseReader.Read<Login>(body);

        Assert.True(login.success);
        Assert.Equal(expected, login.user_id);
    }

    /// <summary>
    /// Signs, fractions, other JSON types, blanks and stray letters are refused, and a body that is
    /// not JSON ends in the same FormatException with the same message.
    /// </summary>
    [Theory]
    [InlineData("""{"user_id":"-5"}""")]
    [InlineData("""{"user_id":-5}""")]
    [InlineData("""{"user_id":4.5}""")]
    [InlineData("""{"user_id":true}""")]
    [InlineData("""{"user_id":{}}""")]
    [InlineData("""{"user_id":"12a"}""")]
    [InlineData("""{"user_id":" 12"}""")]
    [InlineData("<html>")]
    public void A_login_with_any_other_account_is_refused(string body) =>
        Assert.Equal("Invalid account identity response", Assert.Throws<FormatException>(() => GameAuthResponseReader.Read<Login>(body)).Message);

    [Fact]
    public void Texts_by_key_keep_their_order_and_their_keys_are_unique()
    {
        var json = SaverLoaderObjectBase.ToJson(new Dictionary<string, string> { ["b"] = "2", ["a"] = "1" });

        Assert.Equal("""{"items":[{"key":"b","value":"2"},{"key":"a","value":"1"}]}""", json);
        Assert.Equal("1", SaverLoaderObjectBase.FromJson(json)["a"]);
        // Renaming b to a makes two entries with the key a, which must fail instead of letting one
        // overwrite the other.
        Assert.Throws<ArgumentException>(() => SaverLoaderObjectBase.FromJson(json.Replace("\"b\"", "\"a\"")));
    }

    [Fact]
    public void A_routine_without_a_scene_can_be_stopped_by_its_body()
    {
        using var game = TestGame.Start();
        var (frames, ended) = (0, 0);
        // StopRoutine finds the routine by this very enumerator, so the same object goes to start
        // and stop.
        var body = Count();

        CoroutineRunner.StartRoutine(body);
        game.Stage.Frames(3);
        CoroutineRunner.StopRoutine(body);
        // A second stop must do nothing, and ended stays at 1.
        CoroutineRunner.StopRoutine(body);
        game.Stage.Frames(3);

        Assert.Equal((3, 1), (frames, ended));

        System.Collections.IEnumerator Count()
        {
            try
            {
                // The counter rises only when the body resumes after a yield. Three after three
                // frames means that StartRoutine itself ran it up to the first yield.
                for (; ; frames++) yield return null;
            }
            finally
            {
                // The loop has no end of its own, so this runs only if stopping disposes the
                // iterator.
                ended++;
            }
        }
    }
}
