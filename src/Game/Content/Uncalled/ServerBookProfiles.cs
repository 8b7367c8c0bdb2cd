namespace Velmora.Game.Content.Uncalled;

/// <summary>What a server may say of a book by itself, beside the index.</summary>
public sealed class ServerBookProfiles
{
    public ServerBookProfile? Public;
}

public sealed class ServerBookProfile
{
    public int AvailableChapters;
    public int AvailableChaptersForVIP;
    public int CollectionCardsNumber;
    public BookVersionInfo? Versions;
}
