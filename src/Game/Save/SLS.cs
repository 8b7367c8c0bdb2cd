namespace Velmora.Game.Save;

/// <summary>The way to the save for everybody else.</summary>
public static class SLS
{
    /// <summary>Null until start-up has created the save system.</summary>
    public static SaveLoadSystem? Instance => SaveLoadSystem.Instance;

    /// <summary>The document: change your section in place, then <see cref="Save"/>. Null before it is loaded; only code that can run that early asks.</summary>
    public static SaveLoadData Data => Instance?.Data!;

    /// <summary>The live balances. Null before the save is loaded; only code that can run that early asks.</summary>
    public static ResourcesR3 ResourcesR3 => Instance?.ResourcesR3!;

    public static void Save() => Instance?.Save();
}
