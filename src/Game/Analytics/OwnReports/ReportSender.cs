namespace Velmora.Game.Analytics.OwnReports;

using Members = (string Key, object? Value)[];

/// <summary>
/// Keeps reports until there are enough for a batch and brings each batch to both analytics servers: to the monetization host with
/// some patience, then to the analytics host, which gets what it has missed later. Texts and files are made on workers, except while
/// the game closes.
/// </summary>
public sealed partial class ReportSender : Component
{
    private const int BATCH_SIZE = 10;

    /// <summary>Some hours of play without a connection.</summary>
    private const int MostWaiting = 1000;

    private static readonly TimeSpan LongestSession = TimeSpan.FromMinutes(30);

    private readonly Outbox _outbox = new(Path.Combine(Folders.Data, "vm_vantrics_outbox"));
    private List<Members> _eventQueue = [];
    private Routine? _delivery;

    /// <summary>Somebody can't wait, and a delivery was on its way already.</summary>
    private bool _isHurried;

    public ReportSession Session { get; private set; } = new();

    internal void Add(string name, string category, Members members)
    {
        _eventQueue.Add([
            ("event", name),
            ("timestamp", Clock.UnixNow),
            ("session_id", Session.Id),
            .. ZIRerarerir.Given("category", category),
            .. Personal(),
            ("data", members),
        ]);
        Session.Events++;
        ForgetOldest();
        if (_eventQueue.Count >= BATCH_SIZE) Send();
    }

    /// <param name="immediate">Also when the last delivery has failed only just now.</param>
    internal void Send(bool immediate = false)
    {
        if (_delivery is { IsDone: false }) _isHurried |= immediate;
        else if (_eventQueue.Count > 0 && (immediate || Clock.RealTime >= _pauseEnds)) _delivery = StartRoutine(DeliverAll());
    }

    protected override void OnCreated()
    {
        StartSession();
        StartRoutine(SendRegularly());
        StartRoutine(SendLeftovers());
    }

    protected override void OnAppPause(bool paused)
    {
        if (!paused && Clock.UtcNow - Session.Start > LongestSession)
        {
            EndSession();
            StartSession();
        }
        else if (paused) Send(immediate: true);
    }

    /// <summary>No frames will come in which a delivery could go on: the next start sends what is left.</summary>
    protected override void OnAppQuit()
    {
        EndSession();
        if (_eventQueue.Count > 0) _outbox.Write(OrderedJson.Write(TakeBatch(out _)), Clock.UnixNow);
        FinishWriting();
    }

    protected override void OnDestroyed() => FinishWriting();

    private void StartSession()
    {
        Session = new ReportSession();
        Add("session_start", "system", ZIRerarerir.Given("ab_first_screen", FirstScreenAb.Variant));
    }

    private void EndSession() => Add("session_end", "system", Session.Totals);

    private void ForgetOldest()
    {
        if (_eventQueue.Count <= MostWaiting) return;
        // Many at once, so that this is rare.
        var gone = _eventQueue.Count - MostWaiting + (MostWaiting / 10);
        _eventQueue.RemoveRange(0, gone);
        Log.Warning($"[ZIRerarerir] Too many events wait: the {gone} oldest are gone.");
    }

    /// <summary>What the server has chosen for this player, so that its effect can be seen.</summary>
    private static Members Personal()
    {
        if (ServerManager.JsonData is not { } data) return [];
        Members chosen =
        [
            .. Some("offer_bonus_percent", data.GetOfferBonusPercent()),
            .. Some("chapter_cost_discount", data.GetChapterCostDiscount()),
            .. Set("ads_disabled", data.IsAdsDisabled()),
            .. Set("show_offers_frequently", data.ShouldShowOffersFrequently()),
            .. Some("first_offer_discount", data.GetFirstOfferDiscount()),
            .. Set("welcome_back_bonus", data.ShouldShowWelcomeBackBonus()),
        ];
        return [.. ZIRerarerir.Given("segment", data.GetUserSegment()), .. ZIRerarerir.Given("personalization", chosen.Length > 0 ? chosen : null)];

        static Members Some(string key, int percent) => percent > 0 ? [(key, percent)] : [];

        static Members Set(string key, bool isSet) => isSet ? [(key, true)] : [];
    }
}
