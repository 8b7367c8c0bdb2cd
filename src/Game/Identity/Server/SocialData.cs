using System.Collections;

namespace Velmora.Game.Identity.Server;

/// <summary>What the first server knows of a player, or of a row of its leaderboard.</summary>
public sealed class SocialData
{
    private const int LongestName = 20;

    /// <summary>The player's id, or the row's.</summary>
    public string ID { get; set; } = "";

    /// <summary>The player's account with the social network.</summary>
    public string MetaID { get; set; } = "";

    public string NickName { get; set; } = "";
    public string FirstName { get; set; } = "";
    public string LastName { get; set; } = "";

    public bool Premium { get; set; }
    public int Chapters { get; set; }
    public int Books { get; set; }
    public int Dates { get; set; }
    public int Cards { get; set; }
    public int Points { get; set; }

    /// <summary>Address of the picture; empty when there is none.</summary>
    public string Photo { get; set; } = "";

    public Texture? PhotoImg { get; private set; }

    /// <summary>For a table: first and last name, else the nickname, never too long.</summary>
    public string Name
    {
        get
        {
            var name = FirstName.Length == 0 && LastName.Length == 0 ? NickName : $"{FirstName} {LastName}";
            return name.Length > LongestName ? $"{name[..(LongestName - 3)]}..." : name;
        }
    }

    /// <summary>Keeps the old picture when no new one comes.</summary>
    public IEnumerator DownloadPhoto(Action? callback = null)
    {
        var picture = new ServerPicture([Photo], seconds: 15);
        yield return picture.Load();
        PhotoImg = picture.Texture ?? PhotoImg;
        callback?.Invoke();
    }
}
