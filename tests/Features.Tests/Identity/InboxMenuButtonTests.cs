/*
 * Sends a question to support and follows the reply: the inbox opens with it by itself, and after
 * closing, the badge in the menu stays until the inbox is opened by hand and the unread count has
 * fallen to 0.
 */
namespace Velmora.Features.Tests.Identity;

public sealed class InboxMenuButtonTests
{
    [Fact]
    public void News_wait_behind_a_badge_and_answers_open_by_themselves_once()
    {
        using var game = TestGame.Start();
        game.Stage.UtcNow = TestGame.Day.UtcDateTime;
        SaveUploader.UploadPlayerSave("Is anybody there?", "{}");
        game.EnterMenu();
        game.Stage.UntilText(Localiz.G("InboxSupportReplied"));
        InboxPanel.Close();
        game.Stage.Run(0.5f);

        var badge = World.Find("InboxMenuButton")!.Child("Badge");
        game.Stage.Until(() => badge.IsActiveInTree);
        Screens.Check(game.Stage, "menu_with_news");
        game.Stage.Tap(World.Find("InboxMenuButton")!);
        // The badge follows this count, so it is waited for before the panel closes.
        game.Stage.Until(() => InboxClient.Cached!.unread_count == 0);
        InboxPanel.Close();
        game.Stage.Until(() => !badge.IsActiveInTree);
    }
}
