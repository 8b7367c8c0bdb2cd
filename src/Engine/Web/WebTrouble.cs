namespace Velmora.Engine.Web;

/// <summary>Why a page can't be seen.</summary>
public enum WebTrouble
{
    NoConnection,

    /// <summary>The server has answered, but not with a page.</summary>
    Refused,

    /// <summary>It was there, and has stopped. It can be opened again.</summary>
    Crashed,
}
