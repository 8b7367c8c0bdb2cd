namespace Velmora.Game.Store;

/// <summary>Brings the price factors of single chapters into the configuration.</summary>
public static partial class ChapterMultipliersLoader
{
    public static void LoadMultipliers(Component context, Action? onComplete = null) => onComplete?.Invoke();
}
