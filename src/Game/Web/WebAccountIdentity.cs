namespace Velmora.Game.Web;

/// <summary>Under which player id the game speaks to each web host.</summary>
public static partial class WebAccountIdentity
{
    private static readonly string[] AccountTexts = ["vm_web_account_bindings_v1", "vm_chat_auth_cache"];
    private static readonly string[] AccountFlags = ["userID_provisional", "userID_resolve_fails"];

    /// <summary>
    /// Clears all preferences but those that say who the player is. They are not flushed: the caller has more to write, and
    /// both must reach the disk together.
    /// </summary>
    public static void ClearGameplayPrefsPreservingAccount()
    {
        var texts = AccountTexts.Select(key => (Key: key, Value: Preferences.GetText(key))).ToArray();
        var flags = AccountFlags.Select(key => (Key: key, Value: Preferences.GetInt(key))).ToArray();
        var userId = Preferences.GetText("userID");

        Preferences.DeleteAll();
        foreach (var (key, value) in texts.Where(text => text.Value.Length > 0)) Preferences.SetText(key, value);
        if (userId.Length == 0) return;
        Preferences.SetText("userID", userId);
        foreach (var (key, value) in flags) Preferences.SetInt(key, value);
    }

    /// <summary>The next start begins as a player whom no server knows.</summary>
    public static void ForgetAfterAccountDeletion()
    {
        foreach (var key in (string[])[.. AccountTexts, .. AccountFlags, "userID"]) Preferences.Delete(key);
        Preferences.FlushSoon().LogFailure("[WebAccount]");
    }
}
