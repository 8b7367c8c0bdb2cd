/*
 * Pins down the small script language of the stories through tables of cases: conditions,
 * instructions that change a variable, and the scripts that give an option its price or its lock.
 * The tests of these three read one fixed set of variables, so a changed number there shifts
 * expected results in several tables. Calculation and the emotion told by a line's colour are
 * tested without it.
 */
namespace Velmora.Game.Tests.Story;

public sealed class StoryScriptTests
{
    /// <summary>
    /// Numbers.Nobody must stay absent, because the cases below use it as the unknown variable.
    /// </summary>
    private static readonly Dictionary<string, int> Variables = new()
    {
        ["Numbers.Tomas"] = 2,
        ["Numbers.Pip"] = 5,
        ["Facts.wet_ink"] = 1,
        ["Currency.Premium"] = 20,
        ["Currency.Embers"] = 2,
    };

    /// <summary>
    /// An unknown name is not simply read as zero: Numbers.Nobody == 2 holds. With "nonsense"
    /// dropped, only Numbers.Pip == 9 decides, and 5 is not 9.
    /// </summary>
    [Theory]
    [InlineData("Numbers.Tomas >= 2", true)]
    [InlineData("Numbers.Tomas > 2;", false)]
    [InlineData("Numbers.Tomas\r\n!=\t-2", true)]
    [InlineData("Facts.wet_ink == TRUE", true)]
    [InlineData("Facts.wet_ink == 'false'", false)]
    [InlineData("Numbers.Tomas < Numbers.Pip", true)]
    [InlineData("Numbers.Nobody < Numbers.Pip", true)]
    [InlineData("Numbers.Tomas == 2 && Numbers.Pip == 2", false)]
    [InlineData("Numbers.Tomas == 2 || Numbers.Pip == 2", true)]
    [InlineData("Numbers.Tomas == 9 || Numbers.Pip == 9", false)]
    // What makes no sense is left out.
    [InlineData("Numbers.Nobody == 2", true)]
    [InlineData("nonsense && Numbers.Pip == 9", false)]
    [InlineData("nonsense || Numbers.Pip == 5", true)]
    [InlineData("", true)]
    public void Conditions(string expression, bool holds) => Assert.Equal(holds, StoryScript.Holds(expression, Variables));

    /// <summary>
    /// A null action marks a statement that must be refused; its value is then not compared. The
    /// right side is resolved on reading, so Numbers.Pip gives 5. Only lower-case true passes here,
    /// whereas a condition also takes TRUE.
    /// </summary>
    [Theory]
    [InlineData("Numbers.Tomas += 3;", DInstuctionAction.Plus, 3)]
    [InlineData("Numbers.Tomas -= Numbers.Pip", DInstuctionAction.Minus, 5)]
    [InlineData("Facts.wet_ink = true", DInstuctionAction.Equal, 1)]
    [InlineData("Numbers.Tomas /= 2", DInstuctionAction.Divide, 2)]
    [InlineData("Facts.wet_ink += true", null, 0)]
    [InlineData("Facts.wet_ink = True", null, 0)]
    [InlineData("Numbers.Tomas == 3", null, 0)]
    [InlineData("Numbers.Nobody = 3", null, 0)]
    [InlineData("Numbers.Tomas", null, 0)]
    public void Instructions(string statement, DInstuctionAction? action, int value)
    {
        var read = new AInstruction(statement, Variables);
        Assert.Equal(action is null, read.BadParse);
        if (action is not null) Assert.Equal((action, value), (read.ActionType, read.Value));
    }

    /// <summary>
    /// Halves round upwards: 3.5 becomes 4 and -3.5 becomes -3, so neither truncation nor rounding
    /// to even would pass. Dividing by zero gives 0.
    /// </summary>
    [Theory]
    [InlineData(7, DInstuctionAction.Divide, 2, 4)]
    [InlineData(-7, DInstuctionAction.Divide, 2, -3)]
    [InlineData(7, DInstuctionAction.Divide, 0, 0)]
    [InlineData(7, DInstuctionAction.Minus, 9, -2)]
    [InlineData(7, DInstuctionAction.Equal, 9, 9)]
    public void Arithmetic(int value, DInstuctionAction action, int operand, int result) =>
        Assert.Equal(result, AJFlowPlayer.Calculate(value, action, operand));

    /// <summary>
    /// With several comparisons the first one counts: Embers is 2, so "&lt; 3" is open and shows 2,
    /// the highest value that fits, while "&gt; 7" is ignored.
    /// </summary>
    [Theory]
    [InlineData("", "free")]
    [InlineData("timer;", "free")]
    [InlineData("t5;", "free")]
    [InlineData("Keys -= 1;", "free")]
    [InlineData("Cards;", "free")]
    [InlineData("Cards; Premium -= 10;", "costs 15 Hearts, affordable")]
    [InlineData("Premium -= 14;", "costs 21 Hearts, too dear")]
    [InlineData("Premium += 10;", "brings 10 Hearts, affordable")]
    [InlineData("embers -= 3;", "costs 3 VIP, too dear")]
    [InlineData("embers -= Numbers.Tomas", "costs 2 VIP, affordable")]
    [InlineData("Embers >= 3", "needs 3, locked")]
    [InlineData("Embers > 3", "needs 4, locked")]
    [InlineData("Embers < 3 && Embers > 7", "needs 2, open")]
    [InlineData("Embers >= Numbers.Nobody", "needs 0, locked")]
    public void Options(string script, string expected)
    {
        // The last argument converts a Premium cost: 10 becomes 15, within the balance of 20, and
        // 14 becomes 21, beyond it. Gains and embers keep their number.
        var described = ChoiceEntry.Create("", script, Variables, amount => amount * 3 / 2) switch
        {
            ChoiceEntryWithPrice price => $"{(price.DiffType == EChoiceEntryPriceType.Minus ? "costs" : "brings")} {price.PriceValue} {price.currency}, {(price.EnoughResources ? "affordable" : "too dear")}",
            ChoiceEntryWithCondition need => $"needs {need.CompareDisplayValue}, {(need.CompareResult ? "open" : "locked")}",
            _ => "free",
        };
        Assert.Equal(expected, described);
    }

    /// <summary>
    /// A single step of red, from 19 to 20, turns the second case into the third.
    /// </summary>
    [Theory]
    [InlineData(240, 10, 5, EChEmotion.Angry_red)]
    [InlineData(19, 110, 20, EChEmotion.Happy_green)]
    [InlineData(20, 110, 20, EChEmotion.Standart_blue)]
    [InlineData(255, 134, 0, EChEmotion.Surprised_yellow)]
    public void A_line_s_colour_tells_the_emotion(byte r, byte g, byte b, EChEmotion emotion) =>
        Assert.Equal(emotion, Emotions.Of(Color.FromBytes(r, g, b)));
}
