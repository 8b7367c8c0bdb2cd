/*
 * Builds the boot scene's objects and ties them together. Three cards come from BootPage;
 * InitStart receives their Page components and decides when each is shown, while the answers on
 * the consent and tracking cards call back into InitStart.
 */
namespace Velmora.Game.Shell.Boot;

/// <summary>The first scene: a picture, and over it whatever has to be settled before the game.</summary>
internal static class BootScene
{
    public const string Name = "boot";

    public static IEnumerable<SceneObject> Build()
    {
        // Cards and InitStart need each other. The lambdas capture the variable, not its present
        // null, so they find the object assigned below by the time a button is tapped. A method
        // group such as exit.Exit binds its object at once, so exit has to exist before its card.
        InitStart start = null!;
        var (texts, sounds) = (new LocalizController(), new SoundController());
        var consent = BootPage.Build("LicensePopUp", "WelcomeTitle", "WelcomeText", withDocuments: true,
            ("WelcomeAcceptButton", () => start.LicenseAgree()), ("WelcomeRejectButton", () => start.LicenseReject()));
        var tracking = BootPage.Build("LicensePopUpIDFA", "TrackingTitle", "TrackingText", withDocuments: false,
            ("TrackingAcceptButton", () => start.LicenseIDFAAgree()));
        var exit = new ExitGameIfNeedUpdate();
        var update = BootPage.Build("NeedUpdatePopUp", "UpdateTitle", "UpdateText", withDocuments: false, ("UpdateButton", exit.Exit));
        update.Add(exit);

        start = new InitStart
        {
            licensePopUp = consent.Need<Page>(),
            licensePopupPageIOS = tracking.Need<Page>(),
            needUpdatePopUp = update.Need<Page>(),
            LocalizC = texts,
            SoundC = sounds,
        };

        yield return new SceneObject("InitStart")
        {
            new Canvas(),
            texts,
            sounds,
            start,
            new PluginsStarter(),
            Cover.Background(),
            Cover.Title(),
            consent,
            tracking,
            update,
        };
    }
}
