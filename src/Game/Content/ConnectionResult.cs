/*
 * States how far a connection has come; an unset field reads None.
 */
namespace Velmora.Game.Content;

public enum ConnectionResult
{
    None = 0,
    InProgress = 1,
    ConnectionSuccess = 2,
    ConnectionError = 3,
}
