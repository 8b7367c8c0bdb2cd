/*
 * Puts the shared pop-ups on the stage one after another, once per language, and hands each state
 * to Screens.Check under a name that ends in the language code. The pop-up layer and the save have
 * to be in place before the first pop-up is made. WaitDisplay is hidden again before the waiting
 * pop-up with the bar is shown.
 */
using Velmora.Game.Shell.Uncalled;

namespace Velmora.Game.Tests.Shell;

/// <summary>
/// Shows every pop-up in the languages with the longest, the widest and the most different texts, and leaves pictures to look at in
/// the folder "artifacts/screens".
/// </summary>
public sealed class GalleryTests
{
    [Theory]
    [InlineData("ru")]
    [InlineData("en")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Texts_of_the_shared_pop_ups_fit(string language)
    {
        using var game = TestGame.Start(language);
        PopUpLayer.Build();
        game.LoadSave();
        game.Stage.UtcNow = new DateTime(2026, 12, 24, 18, 0, 0, DateTimeKind.Utc);

        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("SettingsClearProgressQuestion"), [
            new(() => { }, Localiz.G("AskWindowYesButton"), 12, EShopSection.Hearts),
            new(() => { }, Localiz.G("AskWindowNoButton")),
        ]));
        Screens.Check(game.Stage, $"question_{language}");
        UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("NoConnectionText"), Localiz.G("NoConnectionTitle")))!.ToShowCurrencyPanel(120, 3);
        Screens.Check(game.Stage, $"message_{language}");

        UIManager.PagesList.Clear();
        JoinUsPopUpHandler.CreateJoinUsPopUpHandler()!.SetValues(null).Show();
        // Half a second of game time passes, so that the check sees the page later than its first
        // frame.
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, $"join_us_{language}");
        WaitDisplay.Show();
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"waiting_{language}");
        WaitDisplay.Hide();
        WaitingPopUpHandler.ShowPopUp();
        // InstalledWaitingPopUp is read without a null check, so ShowPopUp has to come first.
        WaitingPopUpHandler.InstalledWaitingPopUp!.UpdateProgress(0.42f);
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, $"waiting_with_bar_{language}");
    }
}
