using System.Diagnostics.CodeAnalysis;

namespace Velmora.Engine.Scenes;

/// <summary>One test for "there is none" and "it was destroyed".</summary>
public static class AliveExtensions
{
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? item) => item is { Destroyed: false };

    public static bool IsAlive([NotNullWhen(true)] this Component? item) =>
        item is { Destroyed: false } && (!item.HasOwner || !item.Owner.Destroyed);
}
