namespace Velmora.Game.Content.Index;

/// <summary>The document in the genres' bundle.</summary>
public sealed class NewGenreLFile
{
    public List<NewGenreData> Categories = [];
}
