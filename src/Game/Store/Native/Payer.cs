namespace Velmora.Game.Store.Native;

/// <summary>Who pays: the player whose saved game is open, with the account that the game's website has confirmed.</summary>
/// <param name="Owner">Of the saved game.</param>
/// <param name="Subject">The player's id on the website.</param>
/// <param name="Generation">Of the web accounts: after a deletion nothing belongs to the former ones.</param>
internal sealed record Payer(string Owner, string Subject, int UserId, int Generation)
{
    public static string Website => $"https://{Settings.GameApiHost}";

    public string Account => $"ru:{UserId}";

    /// <summary>Null as long as anything about the player is uncertain.</summary>
    public static Payer? Present =>
        NativeGpPaymentsService.Ready && AIChatWebView.GetGamePlayerId(Website) is { Length: > 0 } subject
        && WebAccountIdentity.ExpectedUserId(Website, subject) is > 0 and var userId
            ? new Payer(SLS.Data.OwnerUserId!, subject, userId, WebAccountIdentity.Generation)
            : null;
}
