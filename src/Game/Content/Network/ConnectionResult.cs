/*
 * Stages of the server check, which ends in success or error.
 */
namespace Velmora.Game.Content.Network;

public enum ConnectionResult
{
    /// <summary>
    /// The default value, so it stands until a first check.
    /// </summary>
    None = 0,
    InProgress = 1,
    ConnectionSuccess = 2,
    ConnectionError = 3,
}
