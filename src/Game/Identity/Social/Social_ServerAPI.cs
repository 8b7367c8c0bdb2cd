using Newtonsoft.Json.Linq;

namespace Velmora.Game.Identity.Social;

/// <summary>
/// What the game has to tell a referral server. No such server exists yet: until somebody listens to <see cref="Requested"/>,
/// nothing leaves the device and no answer comes, and the windows say so.
/// </summary>
public sealed partial class Social_ServerAPI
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

    public void SendVkId(long vkId, string photoUrl) => Send("SendVkId", ("vk_id", $"{vkId}"), ("photo_url", photoUrl));

    public void SendEndStorie() => Send("SendEndStorie");

    public void SendFirstBuy() => Send("SendFirstBuy");

    public void SendRewardCheck() => Send("SendRewardCheck");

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
