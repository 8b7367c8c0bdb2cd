/*
 * Checks editing in a TextField: keys, clipboard, length limit, focus, caret and composed input.
 * Field builds a field with its text and a hint, and notes each change it reports in _heard. The
 * tests give it the focus by Focus or by a tap, type through the TestStage and compare Text with
 * what the stage shows, which may differ while an input method composes.
 */
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;
using Velmora.Engine.Testing;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Tests.Controls;

public sealed class TextFieldTests : IDisposable
{
    private readonly TestStage _stage = new();
    private readonly List<string> _heard = [];

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// A plus stands for shift, a caret sign for control. In the sixth case two shifted steps from
    /// the end select "wo", cutting leaves "one t", and pasting at the start gives "woone t". In
    /// the last one the clipboard is empty, and pasting nothing must leave the selected text alone.
    /// </summary>
    [Theory]
    [InlineData("Left Left Backspace", "one wo")]
    [InlineData("^Left ^Left Delete", "ne two")]
    [InlineData("Home +^Right type", "xtwo")]
    [InlineData("^Backspace", "one ")]
    [InlineData("^A Right type", "one twox")]
    [InlineData("+Left +Left ^X Home ^V", "woone t")]
    [InlineData("Home ^C ^V", "one two")]
    [InlineData("^A ^V", "one two")]
    public void Keys_edit_the_text(string keys, string expected)
    {
        var field = Field("one two");
        field.Focus();
        // The clipboard is shared by the tests, so text left in it would spoil the cases that
        // paste without having copied anything.
        Device.Clipboard = "";
        foreach (var key in keys.Split(' '))
        {
            if (key == "type") _stage.Type("x");
            else _stage.Press(Enum.Parse<Key>(key.TrimStart('+', '^')), shift: key.Contains('+'), control: key.Contains('^'));
        }

        Assert.Equal(expected, field.Text);
    }

    /// <summary>
    /// The limit counts UTF-16 units, but cuts only between whole characters. The fox takes two
    /// units, so after "a" it doesn't fit into 2; an e with its accent takes two as well, so only
    /// one pair fits into 3. Zero means no limit, and a line break becomes a single space.
    /// </summary>
    [Theory]
    [InlineData("abc", 2, "ab")]
    [InlineData("a\U0001F98A", 2, "a")]
    [InlineData("a\U0001F98Ab", 3, "a\U0001F98A")]
    [InlineData("e\u0301e\u0301", 3, "e\u0301")]
    [InlineData("two\r\nlines", 0, "two lines")]
    public void The_limit_never_cuts_a_character(string typed, int most, string expected)
    {
        var field = Field("");
        field.MaxLength = most;
        field.Focus();
        _stage.Type(typed);
        Assert.Equal(expected, field.Text);
        // Text set by code passes through the same limit as typed text.
        field.Text = typed;
        Assert.Equal(expected, field.Text);
    }

    [Fact]
    public void A_listener_may_rewrite_the_text_and_changes_by_code_are_heard_too()
    {
        var field = Field("");
        // This listener runs after the one from Field, which is why _heard has the text before it
        // is rewritten. The rewriting itself isn't reported again, and the caret keeps its place:
        // after one step left the "b" lands between "A" and "C".
        field.Changed.Add(text => field.Text = text.ToUpperInvariant());
        field.Focus();
        _stage.Type("ac");
        _stage.Press(Key.Left);
        _stage.Type("b");
        field.Text = "code";
        Assert.Equal("CODE", field.Text);
        Assert.Equal(["ac", "AbC", "code"], _heard);
    }

    [Fact]
    public void A_tap_gives_the_keys_to_the_field_and_a_tap_elsewhere_takes_them_away()
    {
        var field = Field("");
        field.Placeholder = field.Owner.Find("Hint")!.Need<Label>();
        field.EditEnded.Add(text => _heard.Add($"ended {text}"));
        field.Text = "";
        Assert.Equal(["Your name"], _stage.Texts);

        _stage.Tap("Your name");
        _stage.Type("Ann");
        Assert.Equal(["Ann"], _stage.Texts);
        Assert.True(Input.IsTyping);

        _stage.Tap(new System.Numerics.Vector2(20, 20));
        Assert.False(Input.IsTyping);
        _stage.Tap("Ann");
        _stage.Press(Key.Enter);
        // One change and two ends: the first by the tap elsewhere, the second by Enter, though
        // nothing was typed the second time.
        Assert.Equal(["Ann", "ended Ann", "ended Ann"], _heard);
    }

    [Fact]
    public void The_caret_of_a_long_text_stays_inside_and_a_tap_finds_its_place()
    {
        var field = Field(string.Join(' ', Enumerable.Repeat("lighthouse", 30)));
        field.Focus();
        // The typing area is given in screen coordinates, so the box of the field is converted
        // before they are compared.
        var room = field.Owner.Rect.Local.Through(field.Owner.Rect.ToScreen);
        // The caret stands behind 329 characters, far more than 600 units can show, so the text
        // must have shifted to keep it in the box.
        Assert.InRange(Input.TypingArea!.Value.X, room.X, room.Right);
        _stage.Press(Key.Home);
        Assert.InRange(Input.TypingArea!.Value.X, room.X, room.X + 20);

        // A tap just inside the left edge has to put the caret before the first letter.
        _stage.Tap(new System.Numerics.Vector2(room.X + 2, room.Center.Y));
        _stage.Type("X");
        Assert.StartsWith("Xlight", field.Text);
    }

    [Fact]
    public void What_an_input_method_composes_is_shown_but_not_yet_part_of_the_text()
    {
        var field = Field("日");
        field.Focus();
        Input.TextComposed("ほん");
        _stage.Frames();
        Assert.Equal(["日ほん"], _stage.Texts);
        Assert.Equal("日", field.Text);

        // The final text takes the place of the composed one instead of following it.
        _stage.Type("本");
        Assert.Equal("日本", field.Text);
        Assert.Equal(["日本"], _stage.Texts);
    }

    private TextField Field(string text)
    {
        var label = new Label { Alignment = Alignment.Left };
        var field = new TextField { Label = label, Text = text };
        World.Add(new SceneObject("Field", Place.Center(600, 100))
        {
            new Picture(),
            field,
            new SceneObject("Hint", Place.Stretch()) { new Label { Text = "Your name", Enabled = false } },
            new SceneObject("Text", Place.Stretch()) { label },
        });
        // Listening starts after the first text is set, so _heard holds only later changes.
        field.Changed.Add(_heard.Add);
        _stage.Frames();
        return field;
    }
}
