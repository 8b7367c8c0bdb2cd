using System.Globalization;
using System.Numerics;
using System.Xml;

namespace Velmora.Engine.Assets;

/// <summary>
/// What a drawing says about its use, on its svg element: data-border="40 30 40 30" keeps the shape of its left, bottom,
/// right and top edge when it is stretched, data-pivot="0.5 0" is the point that stays in place when it is turned or scaled.
/// </summary>
internal readonly record struct DrawingNotes(Vector2? Pivot, Vector4 Border)
{
    public static DrawingNotes Read(string file)
    {
        try
        {
            using var reader = XmlReader.Create(file, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null });
            reader.MoveToContent();
            return new DrawingNotes(
                Numbers(reader.GetAttribute("data-pivot")) is [var x, var y] ? new Vector2(x, y) : null,
                Numbers(reader.GetAttribute("data-border")) is [var left, var bottom, var right, var top] ? new Vector4(left, bottom, right, top) : default);
        }
        catch (Exception exception) when (exception is XmlException or FormatException or IOException)
        {
            Log.Error($"[Resources] \"{file}\" can't be read: {exception.Message}");
            return default;
        }
    }

    private static float[] Numbers(string? text) =>
        text is null ? [] : [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => float.Parse(part, CultureInfo.InvariantCulture))];
}
