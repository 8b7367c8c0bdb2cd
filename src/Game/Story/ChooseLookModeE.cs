namespace Velmora.Game.Story;

/// <summary>The steps in which the reader chooses the hero's looks.</summary>
public enum ChooseLookModeE
{
    None = 0,
    Gender = 1,
    Race = 2,
    Hair = 3,
    Clothes = 4,
}
