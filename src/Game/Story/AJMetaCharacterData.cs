namespace Velmora.Game.Story;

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
}
