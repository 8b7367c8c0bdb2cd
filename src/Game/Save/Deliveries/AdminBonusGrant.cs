namespace Velmora.Game.Save.Deliveries;

/// <summary>A present of the team, as the server sends it.</summary>
public sealed class AdminBonusGrant
{
    public int id;

    /// <summary>Hearts.</summary>
    public int diamonds;

    /// <summary>Puzzle coins.</summary>
    public int ruby;

    /// <summary>Tickets.</summary>
    public int energy;
}
