namespace Velmora.Game.Save.Document;

/// <summary>A paid choice that the player owns: it costs nothing the next time.</summary>
public sealed record SavedPremiumChoiceData
{
    public string BookID = "";

    /// <summary>The option's name; in books whose options have none, that of the line that the choice hangs on.</summary>
    public string RootID = "";

    /// <summary>The option's position, where the name is that of the choice.</summary>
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
