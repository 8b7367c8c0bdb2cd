namespace Velmora.Game.Content.Loading;

/// <param name="value">0 to 1.</param>
public sealed record LoadingValues(float value);
