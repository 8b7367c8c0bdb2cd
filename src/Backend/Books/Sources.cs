using Velmora.Engine;

namespace Velmora.Backend.Books;

/// <summary>Reads what authors write, where a slip may close only what it stands in.</summary>
internal static class Sources
{
    /// <summary>What is made of a source; null, with its mistakes in the log, when there are any.</summary>
    public static T? ReadOrNull<T>(Func<T?> read) where T : class
    {
        T? made = null;
        foreach (var mistake in FindMistakes(() => made = read())) Log.Error($"{mistake}");
        return made;
    }

    /// <summary>Why a source can't be read; nothing when it can.</summary>
    public static IReadOnlyList<Mistake> FindMistakes(Action read)
    {
        try
        {
            read();
            return [];
        }
        catch (BookException exception)
        {
            return exception.Mistakes;
        }
    }
}
