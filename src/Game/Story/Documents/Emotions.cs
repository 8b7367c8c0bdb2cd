/*
 * Finds a line's emotion: one detected beforehand wins, otherwise its colour is compared with a
 * small table.
 */
namespace Velmora.Game.Story.Documents;

/// <summary>The authoring tool marks a speaker's emotion by the colour of the line.</summary>
internal static class Emotions
{
    /// <summary>
    /// Largest difference allowed in each channel, inclusive: a red of 236 still matches 255, 235
    /// doesn't.
    /// </summary>
    private const int Tolerance = 19;

    private static readonly (int R, int G, int B, EChEmotion Emotion)[] Colours =
    [
        (255, 0, 0, EChEmotion.Angry_red),
        (0, 110, 20, EChEmotion.Happy_green),
        (41, 6, 88, EChEmotion.Sad_purple),
        (255, 134, 0, EChEmotion.Surprised_yellow),
    ];

    public static EChEmotion Of(AJObjProps line) => line.DetectedEmotion != EChEmotion.None ? line.DetectedEmotion : Of(line.Color);

    /// <summary>
    /// A colour near no entry, such as white, gives Standart_blue, never None.
    /// </summary>
    public static EChEmotion Of(Color colour)
    {
        var (r, g, b) = (Channel(colour.R), Channel(colour.G), Channel(colour.B));
        foreach (var known in Colours)
            if (Math.Abs(known.R - r) <= Tolerance && Math.Abs(known.G - g) <= Tolerance && Math.Abs(known.B - b) <= Tolerance) return known.Emotion;
        return EChEmotion.Standart_blue;
    }

    /// <summary>
    /// Clamping first keeps the result within 0..255; 0.5 gives 128.
    /// </summary>
    private static int Channel(float value) => (int)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
