using System.Globalization;

namespace Velmora.Game.Content.Time;

/// <summary>
/// Corrects the time stamp of signed requests on a device whose clock is wrong. The first answer that carries the server's
/// time settles the difference; it is settled anew when somebody sets the clock.
/// </summary>
public static class ServerClock
{
    /// <summary>An answer may take so long that its time is a little old.</summary>
    private const int LargestDelay = 60;

    /// <summary>Server less device.</summary>
    public static int OffsetSeconds { get; private set; }

    public static bool IsSynced { get; private set; }

    /// <summary>Seconds since 1970 as the servers count them.</summary>
    public static long UnixNow => Clock.UnixNow + OffsetSeconds;

    /// <summary>Takes the time from a finished request, unless what is known still holds.</summary>
    public static void TryCapture(HttpCall? www)
    {
        if (www is null) return;
        try
        {
            if (!DateTimeOffset.TryParse(www.Header("Date"), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var server)) return;
            var offset = checked((int)(server.ToUnixTimeSeconds() - Clock.UnixNow));
            if (IsSynced && Math.Abs((long)offset - OffsetSeconds) <= LargestDelay) return;
            (OffsetSeconds, IsSynced) = (offset, true);
            if (Math.Abs((long)offset) > 60)
                Log.Warning($"[ServerClock] Часы телефона расходятся с сервером на {OffsetSeconds} с — подписи скорректированы.");
            else
                Log.Info($"[ServerClock] Синхронизировано, расхождение {OffsetSeconds} с.");
        }
        catch (Exception exception)
        {
            Log.Warning($"[ServerClock] Не смог прочитать Date: {exception.Message}");
        }
    }
}
