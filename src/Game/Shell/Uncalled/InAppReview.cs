namespace Velmora.Game.Shell.Uncalled;

/// <summary>Lets a button of any screen ask for a review.</summary>
public sealed class InAppReview : Component
{
    public void RequestReview() => RatingManager.RequestAfterPuzzleExit();
}
