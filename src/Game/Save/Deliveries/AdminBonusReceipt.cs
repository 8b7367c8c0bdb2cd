namespace Velmora.Game.Save.Deliveries;

/// <summary>Proof that a bonus from the server has been credited.</summary>
public sealed class AdminBonusReceipt
{
    public int Id;
    public string UserId = "";
}
