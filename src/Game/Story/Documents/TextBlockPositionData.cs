namespace Velmora.Game.Story.Documents;

/// <summary>How far one book's texts are moved up, as a part of the height of their box.</summary>
public sealed class TextBlockPositionData
{
    public string? bookName;
    public float shiftKoefficient;
    public float tellerBlockShiftKoefficient;
}
