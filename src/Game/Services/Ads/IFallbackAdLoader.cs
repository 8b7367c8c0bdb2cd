namespace Velmora.Game.Services.Ads;

/// <summary>The way to a second network, which lends a film when the first has none.</summary>
public interface IFallbackAdLoader
{
    void Load(string adUnitId, IFallbackAdListener listener);
}
