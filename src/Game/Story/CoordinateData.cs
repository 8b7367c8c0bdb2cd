/*
 * Holds a coordinate pair; code in Documents binds to its namesake there.
 */
namespace Velmora.Game.Story;

public sealed class CoordinateData
{
    public float x;
    public float y;
}
