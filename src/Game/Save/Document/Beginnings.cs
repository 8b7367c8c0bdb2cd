namespace Velmora.Game.Save.Document;

/// <summary>
/// Which beginnings a part of the document goes back to. Whoever begins anew ends them, and every copy that still goes back to one of
/// them is known to be from before, whatever its clock says.
/// </summary>
public sealed class Beginnings
{
    /// <summary>More than one when games that were begun on several computers have been joined.</summary>
    public List<string> Present = [];

    public List<string> Ended = [];

    public static Beginnings New() => new() { Present = [Guid.NewGuid().ToString("N")[..12]] };

    /// <summary>The same part, begun anew.</summary>
    /// <param name="followed">
    /// Set when another copy has begun anew, and this one follows it. A beginning of its own could end what has been done there since.
    /// </param>
    public Beginnings Anew(Beginnings? followed = null) => followed?.Join(this) ?? new() { Present = New().Present, Ended = [.. Ended.Union(Present)] };

    /// <summary>Another copy has begun anew since.</summary>
    public bool IsEndedBy(Beginnings other) => Present.Intersect(other.Ended).Any();

    public Beginnings Join(Beginnings other)
    {
        var ended = Ended.Union(other.Ended).ToList();
        return new Beginnings { Present = [.. Present.Union(other.Present).Except(ended)], Ended = ended };
    }
}
