using Newtonsoft.Json.Linq;

namespace Velmora.Game.Identity.Social;

/// <summary>
/// What the game has to tell a referral server. No such server exists yet: until somebody listens to <see cref="Requested"/>,
/// nothing leaves the device and no answer comes, and the windows say so.
/// </summary>
public sealed class Social_ServerAPI
{
    private Token? _token;
    private bool _isOpen;

    /// <summary>The way to a server: gets a request's name and parameters.</summary>
    public Action<string, JObject>? Requested { get; set; }

    /// <summary>The player is known there.</summary>
    public Action? RegestrationCallback { get; set; }

    /// <summary>The list of invited players is new.</summary>
    public Action? ReferralCallback { get; set; }

    /// <summary>A code was refused; gets the key of the text that says why.</summary>
    public Action<string>? RefCodeErrCallback { get; set; }

    /// <summary>A code was taken; gets the name and the picture's address of whose it was, and 1 for a woman.</summary>
    public Action<string, string, int>? RefCodeSuccessCallback { get; set; }

    private static Social_UserData? User => Social_Module.Instance?.Data?.userData;

    /// <summary>Before that, all requests are silent.</summary>
    public void Connect() => (_token, _isOpen) = (new Token(), false);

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

    public void SendVkId(long vkId, string photoUrl) => Send("SendVkId", ("vk_id", $"{vkId}"), ("photo_url", photoUrl));

    public void SendFbId(long fbId, string photoUrl) => Send("SendFbId", ("fb_id", $"{fbId}"), ("photo_url", photoUrl));

    public void SendPushToken(string token) => Send("SendPushToken", ("push_token", token));

    public void SendEndStorie() => Send("SendEndStorie");

    public void SendFirstBuy() => Send("SendFirstBuy");

    public void SendRewardCheck() => Send("SendRewardCheck");

    /// <summary>Asks who has come through the player's code.</summary>
    public void GetReferralList() => Send("GetReferralList");

    /// <summary>Asks whether somebody new has come.</summary>
    public void SendReferralCheck(Action? callback)
    {
        ReferralCallback = callback ?? ReferralCallback;
        Send("SendReferralCheck");
    }

    public void SendRefferralEnter(string refferralCode, Action<string> errorCallback, Action<string, string, int> successCallback)
    {
        (RefCodeErrCallback, RefCodeSuccessCallback) = (errorCallback, successCallback);
        Send("SendRefferralEnter", ("referral_code", refferralCode));
    }

    public void SendRewardReceive(params int[] rewardIds) => Send("SendRewardReceive", ("reward_ids", new JArray(rewardIds)));

    /// <summary>Called after each change of the wallet. The server has no use for it yet.</summary>
    public void SendBalance(int diamonds, int tickets)
    {
    }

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

    private void Send(string name, params (string Key, JToken Value)[] parameters)
    {
        if (_token is null || Requested is null || User is not { } user) return;
        var request = new JObject
        {
            ["auth_data"] = new JObject
            {
                ["id"] = user.id,
                ["sub_id"] = user.subId,
                ["open_token"] = _token.GenerateSecretToken(user.id),
                ["secret_token"] = user.token,
            },
        };
        foreach (var (key, value) in parameters) request[key] = value;
        Requested(name, request);
    }
}
