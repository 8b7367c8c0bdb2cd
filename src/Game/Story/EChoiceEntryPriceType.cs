namespace Velmora.Game.Story;

public enum EChoiceEntryPriceType
{
    /// <summary>The option costs.</summary>
    Minus = 0,

    /// <summary>The option brings.</summary>
    Plus = 1,
}
