namespace Velmora.Game.Shell.Uncalled;

public static class ArrayExtends
{
    /// <summary>The first element that is there and fits, or null.</summary>
    public static T? First<T>(T?[] array, Func<T, bool> predicate) where T : class =>
        Array.Find(array, item => item is not null && predicate(item));
}
