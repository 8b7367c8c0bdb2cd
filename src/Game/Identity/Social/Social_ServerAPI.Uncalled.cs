using Newtonsoft.Json.Linq;

namespace Velmora.Game.Identity.Social;

public sealed partial class Social_ServerAPI
{
    /// <summary>A server can be reached now.</summary>
    public void OnConnection()
    {
        if (_isOpen || User is not { } user) return;
        _isOpen = true;
        if (user.id == -1) SendConnectionData();
        else
        {
            SendRewardCheck();
            SendReferralCheck(null);
        }

        SendBalance(SLS.ResourcesR3.HeartsR3.Value, SLS.ResourcesR3.TicketsR3.Value);
    }

    public void SendFbId(long fbId, string photoUrl) => Send("SendFbId", ("fb_id", $"{fbId}"), ("photo_url", photoUrl));

    public void SendPushToken(string token) => Send("SendPushToken", ("push_token", token));

    /// <summary>Asks who has come through the player's code.</summary>
    public void GetReferralList() => Send("GetReferralList");

    /// <summary>What the player thinks of a chapter's translation. The server has no use for it yet, and nothing asks the player.</summary>
    public void SendLocalizationReview(string language, string bookId, int chapterNumber, int rating, string comment)
    {
        if (_token is not null) Log.Info("SendLocalizationReview");
    }

    private void SendConnectionData()
    {
        var id = Chance.Range(100_000, 1_000_000);
        Requested?.Invoke("SendConnectionData", new JObject
        {
            ["platform"] = PlatformProfile.Name,
            ["push_id"] = Device.Id is { Length: > 0 } device ? device : "undefined DeviceId",
            ["language"] = Localiz.CurrentLanguage,
            ["open_token"] = _token!.GenerateSecretToken(id),
            ["token_id"] = id,
        });
    }

    /// <summary>The server has no use for it yet.</summary>
    public void SendBalance(int diamonds, int tickets)
    {
    }
}
