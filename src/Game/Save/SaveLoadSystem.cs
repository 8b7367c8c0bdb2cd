namespace Velmora.Game.Save;

/// <summary>Owns the save document: loads it once, keeps it for the run and brings it to the disk.</summary>
public sealed partial class SaveLoadSystem : Component
{
    /// <summary>Raised each time a document has been loaded.</summary>
    public static readonly Signal OnLoadData = new();

    public static SaveLoadSystem? Instance { get; private set; }

    public SaveLoadData Data { get; set; } = null!;

    public ResourcesR3 ResourcesR3 { get; private set; } = null!;

    /// <summary>The load has finished; before that nothing is saved.</summary>
    public bool Initialized { get; private set; }

    /// <summary>This install had no save when the game started.</summary>
    public bool IsFirstLoad { get; private set; }

    /// <summary>False while the progress is being reset, true once it has been.</summary>
    public bool IsProgressReset { get; private set; }

    /// <summary>
    /// Brings the document to the disk soon; requests that come close together become one write. The task ends when the
    /// state of this moment, or a later one, is on the disk (true) or could not be written (false).
    /// </summary>
    public Task<bool> Save(bool forceOnCloud = false) => throw new NotImplementedException();

    /// <summary>Grants (positive) or spends (negative) amounts by currency. No balance falls below 0.</summary>
    /// <param name="data">Signed amounts.</param>
    /// <param name="otherSpendingPlace">Where a spend happened; null = in the open chapter.</param>
    /// <param name="isPurchased">The player paid for this grant.</param>
    /// <param name="earnedSource">Where a grant came from.</param>
    public void UseCurrencies(
        IReadOnlyDictionary<EShopSection, int> data, string? otherSpendingPlace = null, bool isPurchased = false, string? earnedSource = null) =>
        throw new NotImplementedException();

    /// <summary>Completes a document in place. False for null.</summary>
    public static bool ValidateData(SaveLoadData? data) => throw new NotImplementedException();

    public void AddThisBookToRecent(string uid) => throw new NotImplementedException();

    /// <summary>The shelf of books that the player has opened and not finished.</summary>
    public ServerGenreData GetRecentBooks() => throw new NotImplementedException();

    public bool IsBookFinished(string id) => throw new NotImplementedException();

    public void FinishTutorial() => throw new NotImplementedException();

    public SafeCurrenciesData GetSafeCurrencies() => throw new NotImplementedException();

    /// <summary>Starts the story progress over; the wallet, purchases and collections stay.</summary>
    public void ResetProgress() => throw new NotImplementedException();
}
