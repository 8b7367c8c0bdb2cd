/*
 * Passes its arguments unchanged to WebAccountIdentity.Confirm and returns what that answers.
 */
namespace Velmora.Game.Web;

public sealed partial class AIChatWebView
{
    public static bool ConfirmGameAccount(string server, string playerId, int userId, int? generation = null) =>
        WebAccountIdentity.Confirm(server, playerId, userId, generation);
}
