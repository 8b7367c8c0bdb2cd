namespace Velmora.Game.Offers;

/// <summary>Keeps the subscription in step with the server.</summary>
public static partial class VipServerSync
{
    /// <summary>Whether the subscription is being asked for after a visit to an outside store.</summary>
    public static StoreCheck StoreStatus => StoreCheck.Ready;

    /// <summary>Asks the server, once in a run.</summary>
    public static void RefreshFromServer()
    {
    }

    /// <summary>Asks the store anew.</summary>
    public static void ForceRefresh(bool afterPayment)
    {
    }

    /// <summary>The player comes back to the game, perhaps from an outside store.</summary>
    public static void CheckExternalStoreReturn()
    {
    }

    /// <summary>The web checkout has sold a subscription: the servers are told of it.</summary>
    public static void ReportYooKassaPurchase(string paymentId, string sku)
    {
    }

    /// <summary>Names this installation to the payment services.</summary>
    public static string GetDeviceIdPublic() => ServerManager.GetDeviceId();
}

public enum StoreCheck { Ready = 0, Checking = 1, Unavailable = 2 }
