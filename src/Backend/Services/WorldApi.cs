/*
 * Answers the game's questions about its surroundings: health, country and time zone, exchange
 * rates, and the time in a named zone. Both time endpoints go through Now, which converts the
 * calendar's time and gives null for a zone that the system doesn't know; they turn that null into
 * NotFound. Country and zone come from the machine, the rates from the configuration.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Backend.Services;

/// <summary>What the game asks the world outside: where it is, what time it is there, what money is worth, whether anybody answers.</summary>
internal sealed class WorldApi(Configuration configuration, ServerCalendar calendar) : IService
{
    private static readonly string[] Read = [HttpMethods.Get, HttpMethods.Head];

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapMethods("/health", Read, (HttpContext context) => Reply.Json(context, new { status = "ok" }));
        routes.MapGet("/json", (HttpContext context) => Reply.Json(context, new { country = Country(), timezone = ZoneName() }));

        routes.MapGet("/daily_json.js", (HttpContext context) => Reply.Json(context, configuration.Read("exchange_rates").ToJsonString()));

        routes.MapGet("/api/Time/current/zone", (HttpContext context) => Now(context.Request.Query["timeZone"]) is { } now
            ? Reply.Json(context, new { year = now.Year, month = now.Month, day = now.Day, hour = now.Hour, minute = now.Minute, seconds = now.Second })
            : Reply.NotFound(context));

        // The two asterisks let zone span several path segments, as the slash in "Europe/Berlin"
        // needs. day_of_week counts from Sunday = 0 to Saturday = 6.
        routes.MapGet("/api/timezone/{**zone}", (HttpContext context, string zone) => Now(zone) is { } now
            ? Reply.Json(context, new
            {
                datetime = now.ToString("yyyy-MM-dd'T'HH:mm:ss.ffffffzzz", CultureInfo.InvariantCulture),
                timezone = zone,
                unixtime = now.ToUnixTimeSeconds(),
                day_of_week = (int)now.DayOfWeek,
                day_of_year = now.DayOfYear,
            })
            : Reply.NotFound(context));
    }

    /// <summary>The country that the machine is set to; "IV" stands for none.</summary>
    private static string Country() =>
        Device.Region is { Length: 2 } code and not "IV" ? code : "US";

    /// <summary>
    /// Windows has zone names of its own, such as "W. Europe Standard Time", which becomes
    /// "Europe/Berlin". Where the conversion fails, as for an id that is an IANA name already, the
    /// id is sent unchanged.
    /// </summary>
    private static string ZoneName() =>
        TimeZoneInfo.TryConvertWindowsIdToIanaId(TimeZoneInfo.Local.Id, out var name) ? name : TimeZoneInfo.Local.Id;

    private DateTimeOffset? Now(string? zoneName) => TimeZoneInfo.TryFindSystemTimeZoneById(zoneName ?? "", out var zone)
        ? TimeZoneInfo.ConvertTime(calendar.Now, zone)
        : null;
}
