namespace Velmora.Game.Story.Documents;

public sealed class AJMetaCharacterData
{
    /// <summary><see cref="BaseNameInAtlas"/> of the player's hero.</summary>
    public const string Hero = "Main";

    /// <summary>Id of the character's node.</summary>
    public string AID = "";

    public string? DisplayName;

    /// <summary>The variable below "Clothes." that holds the outfit's number.</summary>
    public string? ClothesVariableName;

    /// <summary>One atlas, or several separated by commas.</summary>
    public string? AtlasFileName;

    public string? BaseNameInAtlas;

    /// <summary>Their names. A shorter name stands for a character without pictures.</summary>
    public IEnumerable<string> Atlases =>
        AtlasFileName is { Length: >= 3 } names ? names.Split(',', StringSplitOptions.RemoveEmptyEntries) : [];
}
