namespace Velmora.Game.Save.Vault;

/// <summary>Who this installation is to the save vault. All of it is kept among the preferences.</summary>
internal static class VaultIdentity
{
    private const string AccountKey = "SV_account_uuid";
    private const string TokenKey = "SV_device_token";
    private const string ClientKey = "SV_client_uuid";
    private const string LastHashKey = "SV_last_hash";

    public static string Account => Preferences.GetText(AccountKey);

    public static string Token => Preferences.GetText(TokenKey);

    public static bool IsKnown => Account.Length > 0 && Token.Length > 0;

    /// <summary>The same for every installation on this machine.</summary>
    public static string Machine => Device.MachineId;

    public static string DeviceId => Preferences.GetText(ServerManager.DeviceIdKey) is { Length: > 0 } known ? known : Machine;

    /// <summary>Made when it is first asked for.</summary>
    public static string Client
    {
        get
        {
            if (Preferences.GetText(ClientKey) is { Length: > 0 } known) return known;
            Keep(ClientKey, Guid.NewGuid().ToString("N"));
            return Preferences.GetText(ClientKey);
        }
    }

    /// <summary>Hash of the last document that the vault has from here.</summary>
    public static string LastHash
    {
        get => Preferences.GetText(LastHashKey);
        set => Keep(LastHashKey, value);
    }

    /// <summary>The copy that has taken this save's place, for as long as the server may not have heard of it.</summary>
    public static string Restored
    {
        get => Preferences.GetText("SV_restored");
        // Reaches the disk together with the copy.
        set => Preferences.SetText("SV_restored", value);
    }

    public static void Remember(string account, string token, string status)
    {
        Preferences.SetText(AccountKey, account);
        if (token.Length > 0) Preferences.SetText(TokenKey, token);
        Keep("SV_status", status);
    }

    private static void Keep(string key, string value) => Preferences.SetText(key, value);
}
