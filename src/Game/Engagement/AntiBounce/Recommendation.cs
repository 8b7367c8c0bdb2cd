namespace Velmora.Game.Engagement.AntiBounce;

/// <summary>What the server suggests to a reader who has left a book.</summary>
public sealed class Recommendation
{
    public RecData? recommendation;
}

public sealed class RecData
{
    public string? book_id;

    /// <summary>The id by which the game knows the book, where that is another.</summary>
    public string? unity_id;

    public string? title_ru;

    /// <summary>How many of a hundred readers finish the first chapter.</summary>
    public float complete_pct;

    public string ShownId => !string.IsNullOrEmpty(unity_id) ? unity_id : book_id ?? "";
}
