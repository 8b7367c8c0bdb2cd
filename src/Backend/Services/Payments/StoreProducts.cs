namespace Velmora.Backend.Services.Payments;

/// <summary>The game's products as the phone's second store knows them.</summary>
internal static class StoreProducts
{
    public static string IdOf(string product) => $"ru.{product}";

    /// <summary>Ids of the game's products that are sold there.</summary>
    public static string[] SoldIn(Configuration configuration) => [.. configuration.Read("native_payments")["rustore"]!.AsArray().Select(id => $"{id}")];
}
