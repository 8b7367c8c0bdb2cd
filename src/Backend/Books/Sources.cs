using Velmora.Engine;

namespace Velmora.Backend.Books;

/// <summary>Reads what authors write, where a slip may close only what it stands in.</summary>
internal static class Sources
{
    /// <summary>A file that its author may have open.</summary>
    /// <exception cref="BookException">It can't be read now.</exception>
    public static FileStream Open(string file)
    {
        try
        {
            return new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new BookException(new Mistake(file, 1, exception.Message));
        }
    }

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
