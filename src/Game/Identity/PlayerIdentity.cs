using System.Collections;

namespace Velmora.Game.Identity;

/// <summary>
/// Decides at the start under which id this installation plays. The id holds together a player's save, purchases and bonuses,
/// so an id from before a new installation is taken up again. As long as nobody could say whether there is one, the present
/// id is provisional, and nothing is bound to it on a server.
/// </summary>
public static class PlayerIdentity
{
    public const string PrefUserId = "userID";
    public const string PrefProvisional = "userID_provisional";
    public const string PrefInconclusive = "userID_resolve_fails";

    /// <summary>After so many launches without an answer the present id stays.</summary>
    public const int MaxInconclusiveLaunches = 3;

    private static readonly string[] Placeholders = ["0", "Editor", "Unavailable Player Identification"];

    private static bool _inconclusive;

    /// <summary>The decision has been made, well or badly.</summary>
    public static bool Ready { get; private set; }

    /// <summary>Where this run took an older id from: "cloud", "device" or "google". Null when the id has stayed.</summary>
    public static string? RestoredFrom { get; private set; }

    /// <summary>The id before that; perhaps empty.</summary>
    public static string? ReplacedId { get; private set; }

    /// <summary>Empty while there is none.</summary>
    public static string UserId => Preferences.GetText(PrefUserId);

    /// <summary>The id may still be replaced by an older one of the same player.</summary>
    public static bool IsProvisional => Preferences.GetInt(PrefProvisional) == 1;

    /// <summary>Servers may bind things to the id.</summary>
    public static bool CanAuthenticate => Ready && !_inconclusive && !IsProvisional;

    /// <summary>Ids come from outside, too; some are only words for "nobody".</summary>
    public static bool IsValidId([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] string? id) =>
        id is { Length: >= 3 and <= 64 }
        && !Placeholders.Contains(id)
        && id.All(letter => char.IsLetterOrDigit(letter) || letter is '-' or '.' or ':' or '_');

    /// <summary>Gives back the id that the save on this device belongs to, when only the preferences were lost.</summary>
    public static void TakeBack(string? saveOwnerId)
    {
        if ((UserId.Length > 0 && !IsProvisional) || !IsValidId(saveOwnerId)) return;
        Log.Info($"[PlayerIdentity] The id is that of the save: {saveOwnerId}");
        Preferences.SetText(PrefUserId, saveOwnerId);
        Conclude(isConclusive: true);
    }

    /// <param name="cloudOwnerId">Whom the cloud's copy of the save belongs to.</param>
    /// <param name="deviceLookup">Asks for this device's last id; tells it, and whether it got an answer at all.</param>
    /// <param name="maxDeviceWaitSec">Real seconds.</param>
    public static IEnumerator ResolveAtStartup(string? cloudOwnerId, Func<Action<string?, bool>, IEnumerator>? deviceLookup, float maxDeviceWaitSec)
    {
        if (UserId.Length > 0 && !IsProvisional)
        {
            Ready = true;
            yield break;
        }

        (string Id, string Source)? found = null;
        var isConclusive = deviceLookup is null;
        if (IsValidId(cloudOwnerId)) (found, isConclusive) = ((cloudOwnerId, "cloud"), true);
        else if (deviceLookup is not null)
        {
            var answer = new Answer();
            Ask(deviceLookup, answer);
            for (var end = Clock.RealTime + maxDeviceWaitSec; !answer.Done && Clock.RealTime < end;) yield return null;
            isConclusive = answer is { Done: true, Answered: true };
            if (isConclusive && IsValidId(answer.Id)) found = (answer.Id, "device");
        }

        if (found is null && GameServices.LocalUser is { IsSignedIn: true } user && IsValidId(user.Id)) found = (user.Id, "google");
        if (found is { } taken && taken.Id != UserId) TakeOver(taken.Id, taken.Source);
        Conclude(isConclusive);
        Ready = true;
    }

    /// <summary>A new id that was made before anybody could be asked has to be settled at the next launch.</summary>
    public static void MarkIfProvisional()
    {
        if (Ready && !_inconclusive) return;
        Preferences.SetInt(PrefProvisional, 1);
    }

    private static void Ask(Func<Action<string?, bool>, IEnumerator> deviceLookup, Answer answer)
    {
        try
        {
            CoroutineRunner.StartRoutine(deviceLookup((id, answered) => (answer.Id, answer.Answered, answer.Done) = (id, answered, true)));
        }
        catch (Exception exception)
        {
            Log.Warning($"[PlayerIdentity] previous id: {exception.Message}");
            answer.Done = true;
        }
    }

    private static void TakeOver(string id, string source)
    {
        (ReplacedId, RestoredFrom) = (UserId, source);
        Preferences.SetText(PrefUserId, id);
        Log.Info($"[PlayerIdentity] ID restored from {source} (was '{ReplacedId}')");
    }

    private static void Conclude(bool isConclusive)
    {
        var launches = Preferences.GetInt(PrefInconclusive) + 1;
        _inconclusive = !isConclusive && launches < MaxInconclusiveLaunches;
        if (_inconclusive)
        {
            Preferences.SetInt(PrefInconclusive, launches);
            if (UserId.Length > 0) Preferences.SetInt(PrefProvisional, 1);
        }
        else
        {
            Preferences.Delete(PrefInconclusive);
            Preferences.Delete(PrefProvisional);
        }
    }

    private sealed class Answer
    {
        public bool Done;
        public bool Answered;
        public string? Id;
    }
}
