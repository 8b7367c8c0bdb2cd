namespace Velmora.Game.Story.Documents;

/// <summary>The reading screen's part of the server configuration.</summary>
public sealed class BookUIData
{
    public TypeUI? typeUI;

    /// <summary>Books whose texts lie higher or lower than usual.</summary>
    public List<TextBlockPositionData>? textBlockPositionData;

    /// <summary>How far the texts are moved up, as a part of the height of their box.</summary>
    public float standartTextBlockShiftCoefficient = 0.33f;

    public CoordinateData? anchoredPositionNextButton;
    public CoordinateData? anchoredPositionHideShowText;
    public float blinkInterval;
    public float durationBlinking;
}
