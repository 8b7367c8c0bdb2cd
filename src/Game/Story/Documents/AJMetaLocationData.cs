namespace Velmora.Game.Story.Documents;

public sealed class AJMetaLocationData
{
    /// <summary>Id of the location's node.</summary>
    public string AID = "";

    /// <summary>The number by which a statement calls it.</summary>
    public int ID;

    public string? DisplayName;
    public string? SpriteName;

    /// <summary>What is heard there.</summary>
    public string? SoundIdleName;
}
