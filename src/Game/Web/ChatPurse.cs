namespace Velmora.Game.Web;

/// <summary>
/// The hearts of an open page, as the save remembers them: what a website has sold in the moment when the game was killed is paid for
/// when the next page opens.
/// </summary>
public sealed class ChatPurse
{
    /// <summary>Where it was opened.</summary>
    public string Website = "";

    /// <summary>Under which that website knows it; empty while it knows nothing.</summary>
    public string Token = "";

    /// <summary>What has been taken of the player's hearts for it.</summary>
    public int Deducted;
}
