namespace Velmora.Game.Analytics;

/// <summary>Notes on the catalog's scroll view whether a new player looks further than the first screen.</summary>
public sealed partial class FtueCatalogScrollTracker : Component;
