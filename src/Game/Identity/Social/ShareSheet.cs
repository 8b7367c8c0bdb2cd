namespace Velmora.Game.Identity.Social;

/// <summary>
/// Lets the player pass a text on. A computer has no list of programs for that, so the text goes to the clipboard or into a letter of
/// the player's own mail program.
/// </summary>
public static class ShareSheet
{
    /// <param name="shared">Called when the player has done it.</param>
    public static void Show(string text, Action shared)
    {
        UIManager.CreateInfoPopUp(new InfoConfig(Label.Escape(text), Localiz.G("social_share"),
        [
            new ButtonTemplateConfig(Copy, Localiz.G("social_copy")),
            new ButtonTemplateConfig(Write, Localiz.G("ShareByMail")),
        ]));

        void Copy()
        {
            Device.Share(text);
            shared();
        }

        void Write()
        {
            if (Device.OpenAddress($"mailto:?body={Uri.EscapeDataString(text)}")) shared();
        }
    }
}
