/*
 * Sound and music are off unless set; FreshSave turns both on.
 */
namespace Velmora.Game.Save.Document;

public sealed class SettingsData
{
    public bool SoundIsEnable;
    public bool MusicIsEnable;
    public int FrameRate = 30;
}
