namespace Velmora.Game.Save.Document;

/// <summary>A paid choice that the player owns: it costs nothing the next time.</summary>
public sealed record SavedPremiumChoiceData
{
    public string BookID = "";

    /// <summary>The choice's root node in the dialogue.</summary>
    public string RootID = "";

    public int Choice;

    public SavedPremiumChoiceData()
    {
    }

    public SavedPremiumChoiceData(string bookID, string rootID, int choice)
    {
        BookID = bookID;
        RootID = rootID;
        Choice = choice;
    }

    public override string ToString() => BookID;
}
