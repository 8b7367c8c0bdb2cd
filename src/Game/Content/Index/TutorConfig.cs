/*
 * Carries three settings inside ValuesBox, whose reference to it may be null.
 */
namespace Velmora.Game.Content.Index;

public sealed class TutorConfig
{
    public int tutorDurationInSecond;
    public string? tutorAnimationName;
    public bool toSaveInPP;
}
