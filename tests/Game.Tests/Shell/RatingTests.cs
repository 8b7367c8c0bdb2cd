/*
 * Checks when the game asks for a review, first as a plain rule in ReviewPromptPolicy and then in
 * the running menu through RatingManager. The menu tests share StandInMenu, which supplies a save,
 * the pop-up layer, the home state and enough finished chapters. They then request the question
 * and watch the texts on the stage.
 */
namespace Velmora.Game.Tests.Shell;

public sealed class RatingTests : IDisposable
{
    private const string Question = "Enjoying the stories?";

    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// One chapter is too little, two chapters or one puzzle will do. After an attempt 29 days are
    /// too few and 30 enough, and an attempt dated a day ahead counts as too recent as well. Then
    /// new progress is needed: 5 chapters against 5 at the last attempt fail, 6 pass.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, 0, "experience")]
    [InlineData(0, 1, 0, 0, null)]
    [InlineData(2, 0, 0, 0, null)]
    [InlineData(5, 0, 29, 2, "cooldown")]
    [InlineData(5, 0, -1, 2, "cooldown")]
    [InlineData(5, 0, 30, 5, "no_new_progress")]
    [InlineData(6, 0, 30, 5, null)]
    public void Players_are_asked_rarely_and_with_new_experience(int chapters, int puzzles, int daysSinceLast, int chaptersAtLast, string? reason)
    {
        var now = new DateTime(2026, 5, 1, 0, 0, 0, DateTimeKind.Utc);
        // A 0 in this column stands for a player who was never asked, so no earlier attempt is
        // passed.
        var last = daysSinceLast == 0 ? null : new ReviewPromptData { LastAttemptUtcTicks = now.AddDays(-daysSinceLast).Ticks, ChaptersAtLastAttempt = chaptersAtLast };

        Assert.Equal(reason, ReviewPromptPolicy.IneligibleReason(last, now, chapters, puzzles, attemptedThisSession: false));
    }

    [Fact]
    public void The_question_waits_for_a_quiet_menu_and_comes_once()
    {
        StandInMenu(chapters: 2);
        UIManager.CreateInfoPopUp(new InfoConfig("Something else", ""));
        RatingManager.RequestAfterChapterExit();
        Stage.Run(3);
        Assert.DoesNotContain(Question, Stage.Texts);

        // The request is still pending. Once the other message is gone, the question has to appear
        // without a new request.
        UIManager.Instance!.popUpParent.DestroyChildren();
        Stage.UntilText(Question, 4);
        Screens.Check(Stage, "store_review_en");
        Stage.Tap("Not now");
        Stage.Run(1);
        _game.Reload();
        // There is one more chapter than before, but the attempt was saved and outlasts the
        // reload, so the question stays away.
        StandInMenu(chapters: 3);
        RatingManager.RequestAfterChapterExit();
        Stage.Run(5);
        Assert.DoesNotContain(Question, Stage.Texts);
    }

    [Fact]
    public void A_player_who_is_busy_is_left_in_peace()
    {
        StandInMenu(chapters: 2);
        RatingManager.RequestAfterChapterExit();
        Stage.Run(0.3f);
        // A tap shortly after the request calls the question off; it does not just delay it, as
        // five more seconds show.
        Stage.Tap(new System.Numerics.Vector2(540, 900));
        Stage.Run(5);

        Assert.DoesNotContain(Question, Stage.Texts);
    }

    private void StandInMenu(int chapters)
    {
        // After a reload the save may already be there, and it must be kept, because it holds the
        // earlier attempt.
        if (SLS.Instance is null) _game.LoadSave();
        PopUpLayer.Build();
        UIManager.Instance!.ToSwitchMenuOnState(MenuStates.Home, null);
        SLS.Data.Stats.ReadingTrakerList = [.. Enumerable.Range(1, chapters).Select(chapter => ("harbor", chapter, Clock.LocalNow))];
    }
}
