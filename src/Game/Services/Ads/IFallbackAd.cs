namespace Velmora.Game.Services.Ads;

/// <summary>A film that is held until it is needed.</summary>
public interface IFallbackAd
{
    void Show();

    /// <summary>Gives it back, shown or not.</summary>
    void Destroy();
}
