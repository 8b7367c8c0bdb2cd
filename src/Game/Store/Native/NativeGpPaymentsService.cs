using System.Collections;

namespace Velmora.Game.Store.Native;

/// <summary>
/// Payments in Russia, where products are sold by the phone's second store or, failing that, on the payment page. An order is made on
/// our server, paid in the store, credited into the saved game, and only then acknowledged to both.
/// </summary>
public sealed partial class NativeGpPaymentsService : Component
{
    private const string Country = "RU";
    private const int Patience = 25;
    private const int LoginPatience = 20;

    private static readonly GameLogin OwnLogin = new("[NativePayment] auth", () => Payer.Website, (server, _) => AIChatWebView.BuildSectionsAuthJson(server), LoginPatience);

    private static NativeGpPaymentsService? s_instance;

    /// <summary>Whom the configuration, the prices and the orders under way are for.</summary>
    private Payer? _payer;

    /// <summary>One job at a time: a refresh, a recovery or a checkout.</summary>
    private bool _busy;

    public static NativeGpPaymentsService Instance
    {
        get
        {
            if (s_instance.IsAlive()) return s_instance;
            s_instance = new NativeGpPaymentsService();
            var host = new SceneObject("NativeGooglePlayPayments") { s_instance };
            World.Add(host);
            SceneLoader.Keep(host);
            return s_instance;
        }
    }

    /// <summary>Never in an editor.</summary>
    public static bool BuildEnabled => !Platform.IsEditor;

    /// <summary>It is certain who plays, and the saved game is that player's.</summary>
    public static bool Ready =>
        PlayerIdentity.CanAuthenticate && SLS.Instance is { Initialized: true } && SLS.Data?.OwnerUserId is { Length: > 0 } owner && owner == PlayerIdentity.UserId;

    /// <summary>Whoever is in Russia pays by this way, or by the payment page to which it leads.</summary>
    public static bool IsForPlayer => BuildEnabled && GlobalTime.CountryCod == Country;

    /// <summary>The website whose token the sections of the catalog use is mostly the same.</summary>
    internal static GameLogin Login => WebVnCatalog.SectionsHost == Payer.Website ? WebVnCatalog.Login : OwnLogin;

    /// <summary>The servers' time: with a wrong clock nobody could pay.</summary>
    private static long Now => ServerClock.UnixNow;

    protected override void OnCreated()
    {
        LoadOutbox();
        StartRoutine(FollowPayments());
    }

    /// <summary>The player may come back from a bank's program.</summary>
    protected override void OnAppFocus(bool focused)
    {
        if (focused && BuildEnabled && Ready && !_busy && _outboxValid && _outbox.Count > 0) StartRoutine(StartupRecovery());
    }

    /// <summary>The player is still who the last login was for. To be asked after each wait.</summary>
    private bool SameAccount() => _payer is not null && _payer == Payer.Present;

    private IEnumerator Authenticate()
    {
        if (!Ready || SameAccount()) yield break;
        (_payer, _configuration) = (null, null);
        _products.Clear();
        yield return Login.Ensure(_ => { });
        _payer = Payer.Present;
    }

    /// <param name="fill">Sets what belongs to this action.</param>
    /// <param name="done">Hears the answer, also a refusal; null when there is none, or it is for somebody else.</param>
    private IEnumerator Request(string action, Action<RequestData>? fill, Action<Response?> done)
    {
        if (!SameAccount())
        {
            done(null);
            yield break;
        }

        var payer = _payer!;
        var data = new RequestData
        {
            action = action,
            owner_user_id = payer.Owner,
            device_id = ZIRerarerir.DeviceId,
            app_version = Device.AppVersion,
            country = GlobalTime.CountryCod,
            expected_user_id = payer.UserId,
        };
        fill?.Invoke(data);
        using var call = new ServerRequest($"[NativePayment] {action}", $"{Settings.MonetizationHost}/native-payments-googleplay/api.php", Patience)
        {
            Json = WireJson.Write(data),
            Bearer = Login,
        }.Send();
        yield return call;
        done(SameAccount() && Read(call.Text) is { } answer && (!answer.ok || answer.account == payer.Account) ? answer : null);
    }

    private static Response? Read(string text)
    {
        if (text.Length == 0) return null;
        try
        {
            return WireJson.Read<Response>(text);
        }
        catch (FormatException exception)
        {
            Log.Warning($"[NativePayment] {exception.Message}");
            return null;
        }
    }
}
