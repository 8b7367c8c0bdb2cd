namespace Velmora.Engine.Routines;

/// <summary>Something a routine can wait for with <c>yield return</c>. It is looked at once a frame.</summary>
public interface IWait
{
    bool IsDone { get; }
}
