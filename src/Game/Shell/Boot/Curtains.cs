/*
 * Hangs two pictures of cloth beside the screen, each offset by its own width, under one root that
 * SceneLoader is told to keep.
 */
using System.Numerics;

namespace Velmora.Game.Shell.Boot;

/// <summary>Frame the game in a wide window, whatever scene is played.</summary>
public static class Curtains
{
    private const float Width = 620;

    public static void Hang()
    {
        var right = new SceneObject("Right", Place.Right(Width, margin: -Width).WithPivot(0.5f, 0.5f)) { Cloth() };
        // Mirrors the cloth. The pivot in the middle lets it flip in place; around an edge it
        // would swing to the other side.
        right.Rect.Scale = new Vector3(-1, 1, 1);
        var curtains = new SceneObject("Curtains", Place.Stretch())
        {
            new BesideScreen(),
            new SceneObject("Left", Place.Left(Width, margin: -Width)) { Cloth() },
            right,
        };
        SceneLoader.Keep(curtains);
        World.Add(curtains);
    }

    private static Picture Cloth() => new() { Sprite = Getter.GetSpriteByPath("UI/curtain"), InBackground = true };
}
