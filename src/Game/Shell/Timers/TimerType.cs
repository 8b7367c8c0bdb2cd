namespace Velmora.Game.Shell.Timers;

/// <summary>What drives a <see cref="Timer"/>. "UnScaled" runs on in real time while the game stands still.</summary>
public enum TimerType
{
    UpdateTick = 0,
    UpdateUnScaledTick = 1,
    UpdateOneSecond = 2,
    UpdateUnScaledOneSecond = 3,
}
