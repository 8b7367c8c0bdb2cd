/*
 * Carries out the statements of an instruction node in order. RunStatements handles the control
 * words itself and hands the rest to Change, which parses a statement, alters a variable or
 * settles hearts, and lets ShowEffect choose what the reader sees by the variable's name. After
 * the last statement the place is saved and the story plays on; an ending or a wardrobe leaves
 * early and does neither.
 */
namespace Velmora.Game.Story;

/// <summary>The statements of a book: they change its variables, and some make something happen.</summary>
public sealed partial class BookController
{
    private static readonly (string Word, EMusicType Music)[] MusicWords =
    [
        ("Adventure", EMusicType.Adventure),
        ("Battle", EMusicType.Battle),
        ("Drama", EMusicType.Drama),
        ("Fear", EMusicType.Fear),
        ("Romance", EMusicType.Romantic),
    ];

    private void RunStatements(AJObj node)
    {
        foreach (var statement in StoryScript.Statements(node.Properties!.Expression))
        {
            // The first word that occurs anywhere decides what a statement means.
            if (Says("Checkpoint")) PassCheckpoint();
            else if (Says("Restart")) NextJumpIsReloadChapter = true;
            else if (Says("END"))
            {
                // Nothing may follow: EndCurrentChapter has cleared the current node and may have
                // saved the next chapter as the reader's place, which the save below would
                // overwrite.
                EndCurrentChapter(isEndBook: true);
                return;
            }
            else if (Says("pname")) continue;
            else if (OpensWardrobe(statement))
            {
                // Set before GenerateChoice, which reads it to open the wardrobe instead of a
                // plain choice.
                NextChoiceIsWardrobe = true;
                GenerateChoice();
                return;
            }
            else Change(statement);

            bool Says(string word) => statement.Contains(word, StringComparison.Ordinal);
        }

        // Saved once the statements have taken effect. GoOn relies on this and resumes after such
        // a node, so that nothing is charged twice.
        SaveSnapshot(ESnapshotType.LastDialogPhrase);
        FlowPlayer.Play(0);
    }

    private static bool OpensWardrobe(AJObj node) => OpensWardrobe(node.Properties!.Expression ?? "");

    private static bool OpensWardrobe(string statement) =>
        statement.Contains("Actions.OpenWardrobe", StringComparison.Ordinal) && statement.Contains("true", StringComparison.Ordinal);

    private void PassCheckpoint()
    {
        // Coming by a jump, the checkpoint is restored; saving would overwrite it. RunStatements
        // then continues with the node's other statements.
        if (AfterJumpToCheckpoint)
        {
            AfterJumpToCheckpoint = false;
            Return(ESnapshotType.LastCheckpoint, "InBookNotifyCheckpointLoaded");
            return;
        }

        SaveSnapshot(ESnapshotType.LastCheckpoint);
        UIC.ShowAdditionalInfo(Localiz.G("InBookNotifyCheckpointSaved"));
    }

    private void Change(string statement)
    {
        var change = new AInstruction(statement, FlowPlayer.GlobalVariablesList);
        if (!change.BadParse)
        {
            if (change.Variable.Contains(BookCurrency.Premium, StringComparison.Ordinal)) SettleHearts(change);
            else ChangeVariable(change);
            ShowEffect(change);
        }

        // Checked even if the statement couldn't be parsed as a change.
        if (statement.Contains("Music", StringComparison.Ordinal)) ChangeMusic(statement);
    }

    private void ChangeVariable(AInstruction change)
    {
        var value = FlowPlayer.ApplyInstruction(change);
        // A value below zero stands; it is only reported, and only for the book's currencies.
        if (value >= 0 || !change.Variable.Contains(BookCurrency.Prefix, StringComparison.Ordinal)) return;
        AnalyticsC.SendNegativeVariableEvent(
            BundlesC.Meta?.UniqueID ?? BookID, LoadData.GetChapterVersion(GetCurrentChapterN()), change.Variable, value, Tech);
    }

    private void ShowEffect(AInstruction change)
    {
        var variable = change.Variable;
        if (Names("Currency") && !Names("HideCurrency") && change.ActionType != DInstuctionAction.Equal)
        {
            // Taking 5 from the variable at index 3 shows -5 in place 1. Setting a value outright
            // shows no amount.
            var amount = change.ActionType == DInstuctionAction.Minus ? -change.Value : change.Value;
            UIC.ShowIncreaseResourcesBlock(CurrencyVariables.IndexOf(variable) - 2, amount, variable);
        }
        else if (Names("Remember")) UIC.ShowConsequencesBlock();
        else if (Names("Cards")) ProcessCards(change);
        else if (Names("Location.loc") && BundlesC.GetLocationMetaDataByID(change.Value) is { } place) ChangeLocation(place.AID);

        bool Names(string word) => variable.Contains(word, StringComparison.Ordinal);
    }

    private void ChangeMusic(string statement)
    {
        // Silence is tested first, so it wins over "true". With "true" but no known word,
        // Array.Find gives a default pair, hence the enum's zero value.
        if (Says("Silence") || Says("false")) ChangeMusic(EMusicType.Silence);
        else if (Says("true")) ChangeMusic(Array.Find(MusicWords, known => Says(known.Word)).Music);

        bool Says(string word) => statement.Contains(word, StringComparison.Ordinal);
    }
}
