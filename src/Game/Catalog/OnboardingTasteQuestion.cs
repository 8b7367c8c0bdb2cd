namespace Velmora.Game.Catalog;

/// <summary>Asks which heroes the player likes to play, until there is an answer.</summary>
public static class OnboardingTasteQuestion
{
    /// <summary>Asks when there is reason to. The question's object lives until it is answered or put off; null when nothing is shown.</summary>
    public static SceneObject? CheckAndShow() => null;

    /// <summary>Puts a row that asks again into the settings.</summary>
    public static void AttachSettingsRow(SceneObject? contentPanel, int siblingIndex)
    {
    }
}
