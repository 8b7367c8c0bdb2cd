using System.Collections;

namespace Velmora.Game.Engagement.Daily;

/// <summary>Asks for the cards that the server gives out differently than the books say. Nothing applies them yet.</summary>
public static partial class FreeStoryDailyServerClient
{
    /// <param name="sinceUnix">Only what has changed since then.</param>
    /// <param name="onResult">Null when no answer came.</param>
    public static IEnumerator GetCardInstructions(long sinceUnix, Action<FreeStoryCardInstructionsResponse?> onResult)
    {
        using var call = new ServerRequest("[FreeStoryDaily] GetCardInstructions", BASE_URL + "/api/free_story/card_instructions.php", HTTP_TIMEOUT_SEC)
        {
            Bearer = Login,
            Query = [("since", sinceUnix)],
        }.Send();
        yield return call;
        onResult(call.Read<FreeStoryCardInstructionsResponse>());
    }
}

public sealed class FreeStoryCardInstructionsResponse
{
    public bool ok;
    public string? error;
    public long updated_at_unix;
    public List<FreeStoryCardOverride> overrides = [];
}

/// <summary>Which card an instruction of a book brings.</summary>
public sealed class FreeStoryCardOverride
{
    public string? book_id;
    public string? instruction_id;
    public string? card_id;
}
