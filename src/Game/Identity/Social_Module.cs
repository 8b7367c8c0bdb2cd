namespace Velmora.Game.Identity;

/// <summary>The player's login by social network, the group's bonus and the referral programme.</summary>
public sealed partial class Social_Module : Component
{
    /// <summary>The record in use; every save takes it over.</summary>
    public Social_Data? Data { get; set; }

    public Social_ServerAPI? ServerApi { get; set; }

    /// <summary>Takes over the player's record and the server's switches.</summary>
    /// <param name="callback">The start may go on.</param>
    public void Init(Social_Data data, Social_JsonServerData? serverData, Action callback)
    {
        Data = data;
        callback();
    }

    /// <summary>Starts over with a new record that keeps what belongs to the game and not to the player.</summary>
    public void ResetDataForAccountDeletion(Social_Data? fresh)
    {
        if (fresh is null) return;
        if (Data is not null)
        {
            fresh.iosEnabled = Data.iosEnabled;
            fresh.androidEnabled = Data.androidEnabled;
            fresh.rewardData = Data.rewardData;
        }

        Data = fresh;
    }

    /// <summary>The player has paid for something.</summary>
    public static void OnPurchase()
    {
    }

    /// <summary>The player has read a story to its end.</summary>
    public static void OnPassStory()
    {
    }
}
