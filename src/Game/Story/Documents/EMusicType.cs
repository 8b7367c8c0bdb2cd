/*
 * Numbers the moods of music; an unset field reads as Silence.
 */
namespace Velmora.Game.Story.Documents;

public enum EMusicType
{
    Silence = 0,
    Adventure = 1,
    Romantic = 2,
    Drama = 3,
    Battle = 4,
    Fear = 5,
}
