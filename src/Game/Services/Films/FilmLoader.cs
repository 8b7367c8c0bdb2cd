/*
 * Answers requests for fallback ads with the game's own films. Load replies after FilmNetwork's
 * delay, with a LentFilm or a failure, and the LentFilm opens a Cinema and reports to the same
 * listener.
 */
namespace Velmora.Game.Services.Films;

/// <summary>Stands in for the second network, with the same films.</summary>
public sealed class FilmLoader : IFallbackAdLoader
{
    /// <inheritdoc cref="FilmNetwork.Fault"/>
    public FilmFault Fault { get; set; }

    public void Load(string adUnitId, IFallbackAdListener listener) => FilmNetwork.Later(() =>
    {
        if (Fault != FilmFault.Loading && FilmProgramme.HasFilms) listener.OnFallbackLoaded(new LentFilm(this, listener));
        else listener.OnFallbackFailedToLoad("There is no film.");
    });

    private sealed class LentFilm(FilmLoader lender, IFallbackAdListener listener) : IFallbackAd
    {
        public void Show()
        {
            // Checked again, since the fault may have been set after loading. The film itself is
            // chosen only now.
            if (lender.Fault == FilmFault.Showing || !FilmProgramme.HasFilms)
            {
                listener.OnFallbackFailedToShow("There is no film.");
                return;
            }

            Cinema.Open(FilmProgramme.Next(), () => { }, watched =>
            {
                // The reward is reported before the dismissal, and only if it was earned.
                if (watched) listener.OnFallbackRewarded();
                listener.OnFallbackDismissed();
            });
            listener.OnFallbackShown();
            listener.OnFallbackImpression("");
        }

        public void Destroy()
        {
        }
    }
}
