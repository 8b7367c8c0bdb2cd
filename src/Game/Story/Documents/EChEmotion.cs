/*
 * Numbers a speaker's emotions; None makes Emotions.Of go by the colour.
 */
namespace Velmora.Game.Story.Documents;

public enum EChEmotion
{
    None = -1,
    Angry_red = 0,
    Happy_green = 1,
    Sad_purple = 2,
    Surprised_yellow = 3,
    Standart_blue = 4,
}
