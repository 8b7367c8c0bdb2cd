using Velmora.Game.Identity.Push;

namespace Velmora.Game.Save;

/// <summary>The preferences that outlive a new beginning, and why. All others end with the stories that they belong to.</summary>
internal static class LastingKeys
{
    /// <summary>They belong to the device, whoever plays on it.</summary>
    private static readonly string[] OfDevice = ["GDPRAccepted", LocalizController.LangPrefKey];

    /// <summary>
    /// They end with the player's account: who the player is to the servers, and what was paid for and isn't delivered, or delivered
    /// and not yet acknowledged. The vault takes the old game in while the stories begin anew. The puzzle goes on, so its lessons aren't
    /// given again: they would solve the player's board.
    /// </summary>
    private static readonly string[] OfPlayer =
        [
            .. WebAccountIdentity.Keys, .. VaultIdentity.Keys, .. LettersInGame.Keys, .. OnboardingTasteQuestion.Keys, .. CogmereRunner.LessonKeys,
            "YookassaTransactions", "YookassaSales", "YKS_ProcessedKeys", "vm_native_gp_payments_v1", VipServerSync.PrefPendingVip,
        ];

    /// <summary>Deletes everything else. The caller has more to write, and brings both to the disk together.</summary>
    /// <param name="isSamePlayer">The stories begin anew; the player stays.</param>
    public static void DeleteOthers(bool isSamePlayer) => Preferences.DeleteAllBut(isSamePlayer ? [.. OfDevice, .. OfPlayer] : OfDevice);
}
