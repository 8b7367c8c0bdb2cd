namespace Velmora.Game.Shell.Menu;

/// <summary>What opens by itself over the menu. When several wait, they come in this order.</summary>
public enum Greeting
{
    /// <summary>What belongs to the start of the game, itself one after the other.</summary>
    Welcome,
    SupportReply,

    /// <summary>What was paid for in an earlier run has arrived.</summary>
    Purchase,

    /// <summary>Today's, from the calendar.</summary>
    Present,

    /// <summary>A gift for having read the first chapters.</summary>
    Thanks,

    /// <summary>What this month's reading and playing has brought.</summary>
    Season,

    /// <summary>What days of reading in a row have brought.</summary>
    Streak,

    /// <summary>What a friend has brought who came through the player's code, or the player through a friend's.</summary>
    FriendReward,

    /// <summary>The player has opened a letter, and goes where it leads before the next one comes.</summary>
    OpenedLetter,

    /// <summary>The game's servers have written.</summary>
    Letter,

    /// <summary>Back from a story, the player is asked to the chat with its people.</summary>
    Chat,

    /// <summary>Whoever has read a book to its end is shown what to read next.</summary>
    NextStory,

    /// <summary>Goals that the player has reached bring something.</summary>
    Goal,

    /// <summary>A new player who has left a book in the middle is shown another: whoever finds none needs no offers.</summary>
    AnotherStory,
    FreeStory,

    /// <summary>The player is asked who has invited them, to the readers' group, or to invite others. It brings hearts, so it comes before offers.</summary>
    Community,
    Offer,

    /// <summary>Back from a story for which there was no offer, the player is called to the game's community.</summary>
    JoinUs,

    /// <summary>After a good moment, the player is asked for a review in the store.</summary>
    Review,
}
