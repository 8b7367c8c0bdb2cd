namespace Velmora.Game.Save.Books;

public enum ReadingProgress
{
    /// <summary>Not started.</summary>
    Locked = 0,

    /// <summary>Started, not finished.</summary>
    Pause = 1,

    Finished = 2,

    /// <summary>Every published chapter has been read, more will come.</summary>
    LastAvailableChapter = 3,
}
