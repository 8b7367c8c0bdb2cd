/*
 * Lists one chapter's character and location ids; Copy builds new lists, so changing a copy leaves
 * the source alone.
 */
namespace Velmora.Game.Story.Documents;

public sealed class AJGridAssetChapterJSON
{
    public List<string> CharactersIDs = [];
    public List<string> LocationsIDs = [];

    public AJGridAssetChapterJSON Copy() => new() { CharactersIDs = [.. CharactersIDs], LocationsIDs = [.. LocationsIDs] };
}
