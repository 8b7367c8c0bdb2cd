namespace Velmora.Game.Identity.Social;

/// <summary>Takes the messages of a platform's own login and share plugins: a kind, "|" and a document.</summary>
public sealed class Social_Receiver
{
    private const string AUTH_INFO = "authInfo";
    private const string GROUP_INFO = "groupInfo";
    private const string RETURN_DATA = "returnData";
    private const string SHARE_CALLBACK = "shareCallback";

    /// <summary>The player has passed something on.</summary>
    public Signal shareCallback { get; } = new();

    /// <summary>Whether the player belongs to the group.</summary>
    public Signal<bool> groupInfoCallback { get; } = new();

    public Signal<AuthInfo> getDataCallback { get; } = new();

    public void ReciveData(string message)
    {
        // A name in the document may hold the same sign.
        if (message.Split('|', 2) is not [var kind, var document]) return;
        switch (kind)
        {
            case AUTH_INFO when AuthInfo.ReadAll(document) is [var user, ..]:
                Social_Module.Instance?.API.TakeProfile(user);
                break;
            case RETURN_DATA when AuthInfo.ReadAll(document) is [var user, ..]:
                getDataCallback.Raise(user);
                break;
            case GROUP_INFO:
                groupInfoCallback.Raise(AuthInfo.IsInGroup(document));
                break;
            case SHARE_CALLBACK:
                shareCallback.Raise();
                break;
        }
    }
}
