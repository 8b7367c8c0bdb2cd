using Velmora.Engine.Layout;

namespace Velmora.Engine.Texts;

/// <summary>A look that many texts share.</summary>
/// <param name="LineHeight">Distance of the lines as a multiple of the font's own.</param>
public sealed record TextStyle(
    string Font,
    float Size,
    Color Color,
    bool Bold = false,
    bool Italic = false,
    float LineHeight = 1,
    float LetterSpacing = 0,
    Alignment Alignment = Alignment.Center);
