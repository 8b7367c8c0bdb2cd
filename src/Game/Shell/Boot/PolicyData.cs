/*
 * Wires the two link buttons whenever the page is enabled and unwires them when it is disabled, so
 * captions are looked up afresh each time.
 */
namespace Velmora.Game.Shell.Boot;

/// <summary>Leads from the consent page to the documents that it speaks of.</summary>
public sealed class PolicyData : Component
{
    public required Button useTerm { get; init; }
    public required Button policy { get; init; }

    protected override void OnEnabled()
    {
        Connect(useTerm, "social_weclome_ui_url_terms_text", Settings.TermsUrl);
        Connect(policy, "social_weclome_ui_url_policy_text", Settings.PrivacyUrl);
    }

    protected override void OnDisabled()
    {
        // Pairs with the Add in Connect: without it, a page enabled twice would open the address
        // twice for one tap.
        useTerm.Clicked.Clear();
        policy.Clicked.Clear();
    }

    private static void Connect(Button button, string key, string url)
    {
        button.Clicked.Add(() => Device.OpenAddress(url));
        button.Owner.GetBelow<Label>()!.Text = Localiz.G(key);
    }
}
