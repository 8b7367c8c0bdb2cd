namespace Velmora.Game.Store.Products;

public enum TypeCurrency
{
    /// <summary>Real money.</summary>
    Hard = 0,

    /// <summary>Puzzle coins.</summary>
    Soft = 1,
}
