using System.Collections;

namespace Velmora.Game.Identity.Push;

/// <summary>Lets the game's servers write to the player, in Russia alone, and follows a message that the player has opened.</summary>
public sealed partial class VelmoraPushManager : Component
{
    /// <summary>Seconds to wait for the player's country.</summary>
    private const int CountryTimeout = 30;

    private static readonly string[] Languages = ["fr", "de", "it", "ja", "ko", "pt", "ru", "es", "zh"];

    /// <summary>Null before the main scene.</summary>
    public static VelmoraPushManager? Instance { get; private set; }

    public static IPushService Service { get; set; } = new LettersInGame();

    /// <summary>The game's website, where players are known for messages.</summary>
    private static string RU_CHAT_URL => $"https://{Settings.GameApiHost}";

    /// <summary>The device's language, where messages are written in it.</summary>
    private static string GetGameLanguage() => Languages.Contains(Device.Language) ? Device.Language : "en";

    protected override void OnCreated()
    {
        if (Instance.IsAlive()) Owner.Destroy(this);
        else Instance = this;
    }

    protected override void OnFirstUpdate()
    {
        ZIRerarerir.TrackEvent("notif_status", "push", ("enabled", Service.IsAllowed), ("sdk_int", 0));
        StartRoutine(ConnectInRussia());
    }

    protected override void OnUpdate()
    {
        if (Service.TakeOpened() is { } opened) OnPushClickedFromAndroid(opened);
        RegisterNewToken();
    }

    private static IEnumerator ConnectInRussia()
    {
        for (var waited = 0; GlobalTime.CountryCod.Length == 0 && waited < CountryTimeout; waited++) yield return Wait.Seconds(1);
        if (GlobalTime.CountryCod == "RU") Service.Connect();
    }
}
