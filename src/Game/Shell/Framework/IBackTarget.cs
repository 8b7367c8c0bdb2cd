namespace Velmora.Game.Shell.Framework;

/// <summary>A window for which the back key means something else than its cross.</summary>
public interface IBackTarget
{
    void GoBack();
}
