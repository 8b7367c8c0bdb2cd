/*
 * Builds a new player's document, filling the sections that SaveLoadData leaves null, since code
 * such as Balances.Of reads them without a check.
 */
namespace Velmora.Game.Save.Document;

/// <summary>The document of a player who begins.</summary>
internal static class FreshSave
{
    private const int HeartsWithoutConfiguration = 10;
    private const int TicketsWithoutConfiguration = 5;

    /// <summary>
    /// Each of the journal's three beginnings gets an id of its own here; with the empty default,
    /// IsEndedBy could never find this copy ended.
    /// </summary>
    public static SaveLoadData Create()
    {
        // Null without server data, and then 10 hearts and 5 tickets are given. A configured 0
        // stays 0, as only null falls back.
        var values = ServerManager.JsonData?.valuesBox;
        return new SaveLoadData
        {
            IsTutorialActive = "",
            Settings = new SettingsData { SoundIsEnable = true, MusicIsEnable = true },
            Currencies = new CurrenciesData
            {
                Hearts = values?.startAmountHearts ?? HeartsWithoutConfiguration,
                Tickets = values?.startAmounTickets ?? TicketsWithoutConfiguration,
            },
            RecentBooks = [],
            Books = [],
            PremiumChoicesData = [],
            Social_Data = new Social_Data(),
            Stats = new UserStats
            {
                FirstLoadDateTime = GlobalTime.CurrentLocalDateTime,
                PlayerHasntStartedFirstStory = true,
                BookLoadSolverExistAtFirstInstall = true,
                Language = (int)LocalizController.GetSystemLanguage,
                SessionJournalList = [],
            },
            BaseResourceFlow = new BaseResourceFlow(),
            PuzzleSaveData = new PuzzleSaveData(),
            StorageRoomDecor = new StorageRoomDecor(),
            Journal = new SaveJournal { Player = Beginnings.New(), Stories = Beginnings.New(), Lamps = Beginnings.New() },
        };
    }
}
