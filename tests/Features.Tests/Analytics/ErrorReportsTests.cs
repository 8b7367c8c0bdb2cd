/*
 * Checks what reaches the reports when a game logs errors, finds crash records on disk or stands
 * still. The first two tests drive a whole game: they log or write files, enter the menu and read
 * back what was sent through Reports.Sent. The third needs no game screen, since it feeds a
 * FreezeWatch with made-up times and collects its records in a list.
 */
namespace Velmora.Features.Tests.Analytics;

/// <summary>What the team learns of errors, crashes and standstills.</summary>
public sealed class ErrorReportsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_error_is_told_five_times_and_a_harmless_one_never()
    {
        _game.EnterMenu();
        // Seven equal errors must leave five reports, numbered 1 to 5 by occurrence.
        for (var i = 0; i < 7; i++) Log.Error("The lamp is out");
        Log.Warning("The lamp flickers");
        // Only the bundle name differs between these two errors: the harbor_chapter1_en one is
        // left out of the expected list, the other is told.
        Log.Error("Failed to read data for the AssetBundle harbor_chapter1_en");
        Log.Error("Failed to read data for the AssetBundle something_else");
        _game.Stage.Run(0.5f);
        var sent = Reports.Sent(_game, "stack", "app_version", "is_testers_build").Where(line => line.StartsWith("client_error"));
        Assert.Equal(
            [
                .. Enumerable.Range(1, 5).Select(time => Told("The lamp is out", time)),
                Told("Failed to read data for the AssetBundle something_else", 1),
            ],
            sent);

        static string Told(string message, int time) =>
            $"client_error {{error_type:Error,message:{message},occurrence:{time},scene:game_release,platform:Android}}";
    }

    [Fact]
    public void Of_many_crashes_twenty_are_told_and_none_stays()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Folders.Data, "crashes")).FullName;
        // File 00 is no JSON, file 01 lacks the exception, and the other 23 are whole. The numbers
        // in the names let the test expect the reports in that order.
        for (var i = 0; i < 25; i++)
            File.WriteAllText(Path.Combine(folder, $"javacrash_{i:00}.json"), i == 0 ? "no record" : i == 1 ? """{"message":"why"}""" : """{"exception":"Oops","message":"why","stack":"where"}""");
        _game.EnterMenu();
        var sent = Reports.Sent(_game).Where(line => line.Contains("error_type:JavaCrash")).ToList();
        Assert.Equal(20, sent.Count);
        Assert.Contains("message:(parse failed),stack:no record,", sent[0]);
        Assert.Contains("message:?: why,stack:{", sent[1]);
        Assert.Contains("message:Oops: why,stack:where,", sent[2]);
        // All 25 files must be gone, also the five beyond the twenty reported, or they would turn
        // up again at a later start.
        Assert.Empty(Directory.GetFiles(folder));
    }

    [Fact]
    public void A_standstill_is_told_once_and_a_pause_of_the_computer_never()
    {
        var told = new List<ErrorRecord>();
        using var watch = new FreezeWatch(told.Add);
        // The standstill grows from 1 to 20 seconds. The look at 5 tells nothing and the one at 6
        // does, being the first above the threshold; the 14 looks after it add no second record.
        for (var second = 1; second <= 20; second++) watch.Look(1, second, hasFocus: true);
        Assert.Equal(6, Assert.Single(told).AnrSeconds);
        Assert.Equal("Main thread blocked 6.0s (threshold 5s)", told[0].Message);

        // It goes on, and stands still again, behind another window and then before it.
        watch.Look(1, 0, hasFocus: true);
        // Nine seconds are over the threshold but go untold without focus. The same standstill is
        // told as soon as the window has focus again.
        watch.Look(1, 9, hasFocus: false);
        Assert.Single(told);
        watch.Look(1, 10, hasFocus: true);
        Assert.Equal(2, told.Count);

        // The computer sleeps for ten minutes.
        watch.Look(1, 0, hasFocus: true);
        // A first number of 600 stands for the sleep. The next look is an ordinary one with a
        // standstill of 601, and it must stay silent too.
        watch.Look(600, 600, hasFocus: true);
        watch.Look(1, 601, hasFocus: true);
        Assert.Equal(2, told.Count);
    }
}
