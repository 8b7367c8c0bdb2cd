namespace Velmora.Game.Puzzle;

/// <summary>The page of the lamp puzzle.</summary>
public sealed partial class CogmereRunner : Component
{
    /// <summary>The open page, or null.</summary>
    public static CogmereRunner? Installed { get; private set; }

    public void UpdateLabels()
    {
    }
}
