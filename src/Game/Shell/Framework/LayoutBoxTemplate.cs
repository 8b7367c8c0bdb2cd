namespace Velmora.Game.Shell.Framework;

/// <summary>The box that gives a unit its place in a layout group.</summary>
[Template<LayoutElement>(name: Name)]
internal static class LayoutBoxTemplate
{
    public const string Name = "ParenBoxLE";

    public static SceneObject Build() => new(Name) { new LayoutElement() };
}
