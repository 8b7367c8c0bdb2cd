namespace Velmora.Engine.Layout;

/// <summary>The length that an object asks for along one axis.</summary>
/// <param name="Least">Never less than this.</param>
/// <param name="Preferred">Enough for the contents.</param>
/// <param name="Flexible">Share of the room that is left over.</param>
internal readonly record struct Wish(float Least, float Preferred, float Flexible)
{
    public static Wish Exactly(float length) => new(length, length, 0);

    /// <summary>What two objects in one line ask for together.</summary>
    public static Wish operator +(Wish a, Wish b) => new(a.Least + b.Least, a.Preferred + b.Preferred, a.Flexible + b.Flexible);

    public Wish Plus(float length) => new(Least + length, Preferred + length, Flexible);

    /// <summary>What two objects side by side ask for.</summary>
    public static Wish Larger(Wish a, Wish b) =>
        new(MathF.Max(a.Least, b.Least), MathF.Max(a.Preferred, b.Preferred), MathF.Max(a.Flexible, b.Flexible));

    /// <summary>The length of an object that has a line for itself.</summary>
    public float Within(float room) => MathF.Max(Least, Flexible > 0 ? room : MathF.Min(Preferred, room));

    /// <summary>The length of one object when all in its line together ask for <paramref name="total"/>.</summary>
    public float ShareOf(float room, Wish total)
    {
        var left = room - total.Preferred;
        if (left >= 0) return total.Flexible > 0 ? Preferred + left * Flexible / total.Flexible : Preferred;
        var give = total.Preferred - total.Least;
        return give <= 0 ? Least : float.Lerp(Least, Preferred, MathF.Max(0, (room - total.Least) / give));
    }
}
