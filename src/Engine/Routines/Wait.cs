namespace Velmora.Engine.Routines;

/// <summary>
/// What a routine may wait for besides null (the next frame), another routine or its body, a <see cref="Task"/>
/// and any <see cref="IWait"/>.
/// </summary>
public abstract class Wait
{
    /// <summary>Until this frame has been laid out, just before it is drawn.</summary>
    public static Wait EndOfFrame { get; } = new FrameEnd();

    /// <summary>Game time: slowed and stopped with <see cref="Clock.Scale"/>.</summary>
    public static Wait Seconds(float seconds) => new Delay(seconds, true);

    /// <summary>Time as the player feels it.</summary>
    public static Wait RealSeconds(float seconds) => new Delay(seconds, false);

    internal sealed class FrameEnd : Wait;

    internal sealed class Delay(float seconds, bool scaled) : Wait
    {
        public float Length { get; } = seconds;
        public bool Scaled { get; } = scaled;
    }
}
