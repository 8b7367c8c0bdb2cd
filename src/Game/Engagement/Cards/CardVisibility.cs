namespace Velmora.Game.Engagement.Cards;

/// <summary>Whether the player has taken a card out of the gallery's view.</summary>
public sealed class CardVisibility
{
    public string CardId = "";
    public bool Hidden;

    /// <summary>Unix milliseconds.</summary>
    public long ChangedAt;
}
