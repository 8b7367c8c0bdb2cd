namespace Velmora.Game.Services.Films;

/// <summary>A network that advertises the game's own books, with films that the game draws itself.</summary>
public sealed class FilmNetwork : IAdNetwork
{
    private const float Delay = 0.5f;

    /// <summary>For tests of what players meet when something goes wrong.</summary>
    public FilmFault Fault { get; set; }

    public bool IsSupported => true;

    public bool IsInitialized { get; private set; }

    public void Initialize(string gameId, bool testMode, IAdNetworkListener listener) => Later(() =>
    {
        IsInitialized = Fault != FilmFault.Starting;
        if (IsInitialized) listener.OnInitializationComplete();
        else listener.OnInitializationFailed("INTERNAL_ERROR", "The network was told to fail.");
    });

    public void Load(string placement, IAdNetworkListener listener) => Later(() =>
    {
        if (Fault != FilmFault.Loading && FilmProgramme.HasFilms) listener.OnPrimaryAdLoaded(placement);
        else listener.OnPrimaryAdFailedToLoad(placement, "NO_FILL", "There is no film.");
    });

    public void Show(string placement, IAdNetworkListener listener)
    {
        if (Fault == FilmFault.Showing || !FilmProgramme.HasFilms)
        {
            listener.OnPrimaryShowFailure(placement, "VIDEO_PLAYER_ERROR", "There is no film.");
            return;
        }

        Cinema.Open(
            FilmProgramme.Next(),
            () => listener.OnPrimaryShowClick(placement),
            watched => listener.OnPrimaryShowComplete(placement, watched ? AdShowState.Completed : AdShowState.Skipped));
        listener.OnPrimaryShowStart(placement);
    }

    /// <summary>Answers don't come before the question has been asked to its end.</summary>
    internal static void Later(Action answer) => CoroutineRunner.Later(Delay, answer);
}
