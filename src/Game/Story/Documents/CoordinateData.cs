/*
 * Holds a coordinate pair for BookUIData; both are 0 until set.
 */
namespace Velmora.Game.Story.Documents;

public sealed class CoordinateData
{
    public float x;
    public float y;
}
