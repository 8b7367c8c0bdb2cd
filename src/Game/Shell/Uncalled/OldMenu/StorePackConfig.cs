/*
 * Carries the values that CreateStorePacks works out and StorePack.SetPackData displays.
 */
namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>What a <see cref="StorePack"/> shows.</summary>
public sealed record StorePackConfig(float price, int amount, RibbonType ribbonType, string spriteName);

/// <summary>
/// Member names double as sprite names in SetPackData, so renaming one changes the lookup.
/// </summary>
public enum RibbonType { None = 0, Blue = 1, Pink = 2, Red = 3 }
