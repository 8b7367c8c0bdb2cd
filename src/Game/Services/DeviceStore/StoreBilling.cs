namespace Velmora.Game.Services.DeviceStore;

/// <summary>On the desktop nobody takes money: the game asks whether to pay, and remembers the answer.</summary>
public static class StoreBilling
{
    public static IStoreBilling Service { get; set; } = new PretendStore();
}
