using Velmora.Game.Services.Films;

namespace Velmora.Game.Services.Ads;

/// <summary>On the desktop both networks show the game's own little films.</summary>
public static class AdNetworks
{
    public static IAdNetwork Primary { get; set; } = new FilmNetwork();

    public static Func<IFallbackAdLoader> CreateFallbackLoader { get; set; } = () => new FilmLoader();
}
