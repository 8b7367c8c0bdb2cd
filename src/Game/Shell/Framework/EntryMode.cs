namespace Velmora.Game.Shell.Framework;

/// <summary>How a page enters or leaves. The values are stored in templates.</summary>
public enum EntryMode
{
    /// <summary>No animation, and so none of the events that follow one.</summary>
    DO_NOTHING,
    SLIDE,
    ZOOM,
    FADE,
}
