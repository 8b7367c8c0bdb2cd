namespace Velmora.Game.Story.Choices;

public enum EChoiceEntryPriceType
{
    /// <summary>The option costs.</summary>
    Minus = 0,

    /// <summary>The option brings.</summary>
    Plus = 1,
}
