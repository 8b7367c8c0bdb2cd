namespace Velmora.Game.Offers;

/// <summary>Keeps the subscription in step with the server.</summary>
public static partial class VipServerSync
{
    /// <summary>Names this installation to the payment services.</summary>
    public static string GetDeviceIdPublic() => ServerManager.GetDeviceId();
}
