namespace Velmora.Game.Store.Products;

/// <summary>How the platform's store treats a product.</summary>
public enum ConsumableType
{
    Consumable = 0,
    Subscription = 2,
}
