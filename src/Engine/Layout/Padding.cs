namespace Velmora.Engine.Layout;

public readonly record struct Padding(float Left, float Right, float Top, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }

    public Padding(float sides, float ends) : this(sides, sides, ends, ends) { }

    public float Across => Left + Right;
    public float Along => Top + Bottom;
}
