/*
 * Drives the settings window in a running test game and checks what the player sees, what is kept
 * over a restart and what a problem report does. Open builds the pop-up layer, loads the save and
 * shows a fresh window, so several tests need no menu; the others go through the menu or a book
 * and tap the Settings button. Each test owns its game through a using declaration. A restart or a
 * second Open replaces the window, so the problem test takes the new reference before it goes on.
 */
using R3;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Shell;

public sealed class SettingsPopUpTests
{
    [Theory]
    [InlineData("ru")]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("ja")]
    public void The_settings_fit(string language)
    {
        using var game = TestGame.Start(language);
        var settings = Open(game);
        Screens.Check(game.Stage, $"settings_{language}");

        // Polish is none of the four languages under test, so each run pictures a choice that
        // differs from the present language.
        var languages = settings.Owner.GetBelow<LanguageSettings>()!;
        languages.Toggle();
        languages.OnPick(Language.Polish);
        game.Stage.Frames(2);
        Screens.Check(game.Stage, $"settings_languages_{language}");
        settings.Owner.GetBelow<ScrollView>()!.Position = default;
        Screens.Check(game.Stage, $"settings_end_{language}");
    }

    [Fact]
    public void A_language_is_kept_for_the_next_start_and_choosing_the_present_one_takes_it_back()
    {
        using var game = TestGame.Start();
        var languages = Open(game).Owner.GetBelow<LanguageSettings>()!;
        languages.Toggle();

        languages.OnPick(Language.French);
        Assert.Contains(game.Stage.Texts, text => text == "Language:  Français  ▴");
        // One label must hold both lines: the list is searched for an element equal to the whole
        // string, line break included, so two separate labels would not match.
        const string inBoth = "Restart the game to change the language\nLa langue changera au prochain lancement";
        Assert.Contains(inBoth, game.Stage.Texts);
        // English is the present language here, so picking it withdraws the waiting choice and the
        // notice must go.
        languages.OnPick(Language.English);
        Assert.DoesNotContain(inBoth, game.Stage.Texts);

        // French is picked again because the line above took it back. The language is read after
        // the restart without opening the window, so the start itself must apply the kept choice.
        languages.OnPick(Language.French);
        game.Restart();
        Assert.Equal(Language.French, LocalizController.CurrentLanguage);
    }

    [Fact]
    public void Switching_the_sound_off_silences_the_buttons_at_once()
    {
        using var game = TestGame.Start();
        game.EnterMenu();
        game.Stage.Tap(World.Find("Settings")!);
        game.Stage.Run(0.5f);
        game.Stage.Tap("Sound");
        // The volume is read straight after the tap without a Run in between, which is what holds
        // the change to "at once".
        Assert.Equal(0, SoundController.Instance!.AudiosS!.Volume);
        game.Stage.Run(0.5f);
        game.Stage.Tap("Sound");
        Assert.Equal(1, SoundController.Instance.AudiosS.Volume);
    }

    [Fact]
    public void A_problem_is_sent_with_a_copy_of_the_save_and_the_text_stays_until_it_has_arrived()
    {
        using var game = TestGame.Start();
        var settings = Open(game);
        // Nine characters leave the button dead and the 22 of the next text bring it to life, so
        // the least length must lie from 10 to 22 for this test to pass.
        settings._inputField.Text = "Too short";
        Assert.False(settings._sendProblem.Interactable);
        settings._inputField.Text = "The lamp doesn't burn.";
        game.Stage.Run(1);

        // Nothing was sent or closed before the restart, so the button can only be active in the
        // new window if the draft itself was kept.
        game.Restart();
        settings = Open(game);
        Assert.True(settings._sendProblem.Interactable);
        game.Stage.UtcNow = TestGame.Day.UtcDateTime;
        Preferences.SetText("userID", "player-2");
        // Two entries share the name "a". The last assertion wants both still in the list, so
        // sending a copy of the save must neither merge nor empty the live one.
        SLS.Data.Stats.ReadingTrakerList = [("a", 1, default), ("a", 2, default)];

        game.Server.Faults["submit.php"] = new Fault.Status(500);
        settings.OnSendProblemButtonClick();
        // The field has the focus while the answer comes. The failure message takes the place of
        // the text, still stands after one second and has given the player's words back after
        // three more.
        settings._inputField.Focus();
        game.Stage.Until(() => settings._inputField.Text == Localiz.G("SupportSendFailed"));
        game.Stage.Run(1);
        Assert.Equal(Localiz.G("SupportSendFailed"), settings._inputField.Text);
        game.Stage.Run(3);
        Assert.Equal("The lamp doesn't burn.", settings._inputField.Text);

        // On a slow day, the window opens again before the letter has arrived.
        game.Server.Faults["submit.php"] = new Fault.Slow(TimeSpan.FromSeconds(3));
        var answers = new List<string>();
        using var results = SaveUploader.LoadResult.Subscribe(answers.Add);
        settings.OnSendProblemButtonClick();
        settings.Hide();
        game.Stage.Run(1);
        settings = Open(game);
        settings.OnSendProblemButtonClick();
        game.Stage.Until(() => settings._inputField.Text == Localiz.G("BugReportSuccess"));
        // The id is pressed while the success message still fills the field. Five seconds later
        // the field must be empty, and the single entry in answers shows that two clicks brought
        // one result.
        settings.id.Get<Button>()!.Clicked.Raise();
        game.Stage.Run(5);
        Assert.Equal([Localiz.G("BugReportSuccess")], answers);
        Assert.Equal("", settings._inputField.Text);

        // Who copies the id wants to paste it.
        settings.id.Get<Button>()!.Clicked.Raise();
        game.Stage.Run(0.2f);
        settings._inputField.Focus();
        game.Stage.Run(0.2f);
        game.Stage.Press(Key.V, control: true);
        game.Stage.Run(3);
        // Equality, not Contains: no passing message may be mixed into the pasted id or put back
        // over it.
        Assert.Equal("player-2", settings._inputField.Text);
        Assert.Equal(2, SLS.Data.Stats.ReadingTrakerList.Count);
    }

    [Fact]
    public void Two_taps_at_one_place_dont_start_all_stories_over()
    {
        using var game = TestGame.Start();
        game.EnterMenu();
        game.Stage.Tap(World.Find("Settings")!);
        game.Stage.Run(1);
        game.Stage.Tap("Start all stories over");
        game.Stage.UntilText("Yes");
        game.Stage.Run(0.7f);
        // The tap goes to a place on the screen, not to the text, and "Yes" must still be there a
        // second later: a confirmation this young does not take the touch. Single also fails if
        // two labels say "Yes".
        game.Stage.Tap(World.FindComponents<Label>().Single(label => label.Text == "Yes").Owner.Rect.ScreenPosition);
        game.Stage.Run(1);
        Assert.Contains("Yes", game.Stage.Texts);
    }

    [Fact]
    public void Starting_over_in_the_middle_of_a_story_leads_to_unread_books_with_nothing_in_between()
    {
        using var game = TestGame.Start();
        game.OpenBook("sampler");
        game.BeginAs("Ada");
        game.ReadUntil("You came");
        game.Stage.Tap(World.Find("Settings")!);
        // The order is that of the windows: the button, the question, the message after it and the
        // way out of the settings. Each text is awaited before its tap, so a window that came in
        // between and hid the next one would stop the test.
        foreach (var text in new[] { "Start all stories over", "Yes", "OK", "Done" })
        {
            game.Stage.UntilText(text);
            game.Stage.Run(0.5f);
            game.Stage.Tap(text);
        }

        game.Stage.Run(1);
        game.Stage.Tap(World.FindComponent<CoverBookHandler>()!.Owner);
        game.Stage.UntilText("Start reading", 2);
    }

    /// <summary>
    /// Builds the layer and loads the save on every call, so it also serves after a restart or to
    /// open the window a second time. The half second at the end lets the window appear before a
    /// test touches it.
    /// </summary>
    private static SettingsPopUp Open(TestGame game)
    {
        PopUpLayer.Build();
        game.LoadSave();
        var settings = SettingsPopUp.CreateSettingsPopUp()!;
        settings.SetValues(null).Show();
        game.Stage.Run(0.5f);
        return settings;
    }
}
