namespace Velmora.Game.Story.Uncalled;

/// <summary>A book as the authors' tool exports it, before it is linked into the documents that the game reads.</summary>
public sealed class AJFile
{
    public List<AJNamespace> GlobalVariables = [];
    public List<AJPackage> Packages = [];
}

public sealed class AJPackage
{
    public string? Name;
    public string? Description;
    public bool IsDefaultPackage;
    public List<AJObj> Models = [];
}
