/*
 * Checks that a quest list saved in one run survives a second run that writes only an unrelated
 * number, so that a third run can still delete from it; Restart() is what separates the runs.
 */
using Velmora.Game.Save.Uncalled;

namespace Velmora.Game.Tests.Save;

public sealed class PlayerPrefsExtendTests
{
    [Fact]
    public void The_list_of_quests_outlives_a_run_that_never_asks_for_it()
    {
        using var game = TestGame.Start();
        PlayerPrefsExtend.SetQuest("find_the_lamp", "begun");
        PlayerPrefsExtend.SetQuest("meet_the_keeper", "begun");
        Save();

        game.Restart();
        PlayerPrefsExtend.SetInt("steps", 1);
        Save();

        game.Restart();
        PlayerPrefsExtend.DeleteKey("meet_the_keeper");
        Assert.Equal(["find_the_lamp"], PlayerPrefsExtend.ListOfKeyQuest);
    }

    private static void Save()
    {
        PlayerPrefsExtend.Save();
        // The list itself follows with the next flush.
        Preferences.Flush();
    }
}
