namespace Velmora.Game.Decor;

/// <summary>Pictures of the room and of what can be put into it.</summary>
public sealed partial class DecorResourcesProvider
{
    /// <summary>Begins to load them, so that the room opens at once later.</summary>
    public static void PreloadInBackground()
    {
    }
}
