namespace Velmora.Game.Save.Uncalled;

/// <summary>What a <see cref="BaseStorage{T}"/> does when nothing is stored.</summary>
public enum DataLoadingStrategy
{
    LoadOrCreate = 0,
    LoadOrReturnNull = 1,
    LoadOrThrow = 2,
}
