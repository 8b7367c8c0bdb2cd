/*
 * Adds two greetings, whose callbacks go straight to the windows, and a way to close the profile
 * from code.
 */
using Velmora.Game.Identity.Social.Uncalled;
using Velmora.Game.Identity.Social.Windows;

namespace Velmora.Game.Identity.Social;

public sealed partial class Social_UIController
{
    /// <inheritdoc cref="ShowWelcomUICode"/>
    public void ShowWelcomUI(Action? callback) => SocialWindow.Open(new Social_WelcomeUI(callback));

    /// <param name="callback">Runs when the player agrees.</param>
    public void ShowWelcomUIPolicy(Action? callback) => SocialWindow.Open(new Social_WelcomeUI_Policy(callback));

    public void CloseProfile()
    {
        // A profile never opened, gone or already leaving is left alone.
        if (_profileUI is { IsOpen: true }) _profileUI.GoBack();
    }
}
