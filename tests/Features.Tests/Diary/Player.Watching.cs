using Velmora.Game.Story.Ending;

namespace Velmora.Features.Tests.Diary;

/// <summary>What comes by itself, and when it is too much.</summary>
internal sealed partial class Player
{
    private const int SecondsToLookAround = 6;

    /// <summary>Windows that want an answer, money or time, by their name or by a word on them.</summary>
    private static readonly string[] Wishes = ["OnboardingTaste", "FreeStory", "Offer", "JoinUs", "Write a review", "Not your story?"];

    private readonly List<string> _faults = [];
    private readonly List<string> _windows = [];
    private readonly List<string> _received = [];
    private readonly Dictionary<string, int> _reported = [];

    /// <summary>All that has come by itself since the first day.</summary>
    public List<string> WindowsSoFar { get; } = [];

    /// <summary>How many windows have wanted something since the first day.</summary>
    public int WishesSoFar { get; private set; }

    /// <summary>Closes the game and ends the day.</summary>
    public void GoesToBed()
    {
        Leaves();
        EndsDay();
    }

    /// <summary>Nothing may have come twice today, and only one window may have wanted something.</summary>
    private void EndsDay()
    {
        var day = $"Day {_today}\nwindows: {string.Join("\n  ", _windows)}\nreceived: {string.Join("\n  ", _received)}\nfaults: {string.Join("\n  ", _faults)}";
        var wishes = _windows.Count(window => Wishes.Any(window.Contains));
        Assert.True(wishes <= 1, day);
        Assert.True(_windows.Distinct().Count() == _windows.Count, day);
        Assert.True(_received.Distinct().Count() == _received.Count, day);
        Assert.True(_faults.Count == 0, day);
        WishesSoFar += wishes;
        WindowsSoFar.AddRange(_windows);
        _windows.Clear();
        _received.Clear();
    }

    /// <summary>Deals with what comes by itself within some seconds.</summary>
    private void LooksAround()
    {
        for (var second = 0; second < SecondsToLookAround; second++)
        {
            Stage.Run(1);
            if (Overlays.Top is not { } window || window.Get<EndChapterHandler>() is not null) continue;
            Assert.True(PrefabFactory.parentPopUp.Children.Count(open => open.Get<EndChapterHandler>() is null) == 1, $"Day {_today}, two windows at once: {string.Join(", ", Stage.Texts)}");
            var texts = window.AllBelow<Label>().Where(label => label.Owner.IsActiveInTree).Select(label => label.Text);
            _windows.Add($"{window.Name}: {string.Join(" | ", texts)}");
            Answers();
            Stage.Until(() => Overlays.Top != window, what: $"The end of {window.Name}");
        }
    }

    private void Answers()
    {
        string[] welcome = ["Take it", "Lovely!", .. _onlyReads ? [] : (string[])["Choose in each story"]];
        var answer = welcome.FirstOrDefault(Stage.Texts.Contains);
        if (answer is null) Stage.Press(Key.Escape);
        else Stage.Tap(answer);
    }

    private void NoteFault(LogLevel level, string text, string details)
    {
        if (level < LogLevel.Error) return;
        lock (_faults) _faults.Add(text);
    }

    /// <summary>Reads what the game has told its servers since it was started.</summary>
    private void NoteReports()
    {
        var all = Reports.Sent(_game, "balance_after");
        var news = all.Skip(_reported.GetValueOrDefault(ZIRerarerir.DeviceId)).ToList();
        // Together with the line that has asked for them.
        _reported[ZIRerarerir.DeviceId] = all.Count + 1;
        _received.AddRange(news.Where(line => line.StartsWith("currency_change", StringComparison.Ordinal)));

        // Only what the player looks at again is told again, and what belongs to each end of a chapter.
        string[] again = ["catalog_", "offer_shown", "bonus_picture_load", "review_", "web_shop_", "native_payment_"];
        var twice = news.GroupBy(line => line).Where(told => told.Count() > 1 && !again.Any(told.Key.StartsWith));
        foreach (var told in twice) NoteFault(LogLevel.Error, $"Told twice: {told.Key}", "");
    }
}
