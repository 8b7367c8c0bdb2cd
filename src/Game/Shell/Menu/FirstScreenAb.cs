namespace Velmora.Game.Shell.Menu;

/// <summary>Whether new players begin at the catalog (A) or at the chat (B).</summary>
public static partial class FirstScreenAb
{
    private const string PrefVariant = "AB_FIRST_SCREEN_V1";

    /// <summary>Empty for players who take no part.</summary>
    public static string Variant => Preferences.GetText(PrefVariant);
}
