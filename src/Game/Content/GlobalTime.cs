namespace Velmora.Game.Content;

/// <summary>The time and the country of the player, as far as they can be trusted.</summary>
public static class GlobalTime
{
    /// <summary>Two letters, as in "RU"; empty until known.</summary>
    public static string CountryCod { get; private set; } = "";

    public static DateTime CurrentLocalDateTime => Clock.LocalNow;

    public static int IntUnixEpochCurrentTime => (int)new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();
}
