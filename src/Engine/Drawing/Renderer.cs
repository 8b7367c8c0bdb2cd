/*
 * Walks the tree of scene objects and paints it onto a canvas, scaled to fit and centred. Each
 * object puts its matrix before its parent's, draws its own graphics with their outlines beneath,
 * then its children in paint order. Opacity and the reachable pixels are handed down by value, so
 * siblings don't affect each other. Fading groups and picture masks may open layers, which take
 * the place of the painter's canvas until closed. Painter and layers are static, so pictures must
 * be drawn one after another.
 */
using System.Numerics;
using SkiaSharp;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>Draws the live tree. The window and the tests call it with a canvas of their own.</summary>
internal static class Renderer
{
    private static readonly SKColor Surround = new(14, 12, 18);
    private static readonly Vector2[] Circle = [.. Enumerable.Range(0, 12).Select(i => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(i * MathF.Tau / 12)))];
    private static readonly Painter Painter = new();
    private static readonly Layers Layers = new();

    /// <summary>
    /// Fills a canvas of the given real size with the screen, keeping its shape, and clears <see cref="Screen.NeedsDraw"/>;
    /// set again afterwards, it asks for one more picture.
    /// </summary>
    public static void Draw(SKCanvas canvas, int width, int height)
    {
        Screen.Drawn();
        PixelStore.BeginPicture();
        Layers.Begin(canvas, new SKSizeI(width, height));
        // The smaller ratio fits the whole screen in: 1000 × 1000 units on 1920 × 1080 pixels get
        // scale 1.08 and start at x = 420, with bars left and right.
        var scale = Math.Min(width / Screen.Width, height / Screen.Height);
        var size = Screen.Size * scale;
        var area = new Area((width - size.X) / 2, (height - size.Y) / 2, size.X, size.Y);

        canvas.ResetMatrix();
        canvas.Clear(Surround);
        Painter.Canvas = canvas;
        // The minus turns y downwards; area.Top, in pixels the lower edge, is where y = 0 lands.
        var toCanvas = new Matrix3x2(scale, 0, 0, -scale, area.X, area.Top);
        var roots = PaintOrder.Roots;
        // Drawn first and over the full canvas, so that the screen's own picture comes on top;
        // these roots are drawn again below.
        if (area.X >= 1) DrawBeside(roots, toCanvas, new Area(0, 0, width, height));
        canvas.Save();
        canvas.ClipRect(ToRect(area));
        for (var i = 0; i < roots.Count; i++) Draw(roots[i], toCanvas, 1, area);
        canvas.Restore();
        canvas.ResetMatrix();
        Layers.End();
        PixelStore.EndPicture();
    }

    private static void DrawBeside(IReadOnlyList<SceneObject> roots, Matrix3x2 toCanvas, Area canvas)
    {
        for (var i = 0; i < roots.Count; i++)
            if (roots[i].Get<BesideScreen>() is not null) Draw(roots[i], toCanvas, 1, canvas);
        Painter.Canvas.ResetMatrix();
    }

    /// <param name="toCanvas">From the parent's space to real pixels, y downwards.</param>
    /// <param name="seen">The real pixels that can be reached; everything else is clipped away.</param>
    private static void Draw(SceneObject item, Matrix3x2 toCanvas, float opacity, Area seen)
    {
        if (!item.IsActiveInTree || item.Destroyed) return;
        toCanvas = item.Rect.ToParent * toCanvas;
        if (toCanvas.GetDeterminant() == 0) return;

        var canvas = Painter.Canvas;
        var saved = canvas.SaveCount;
        var isLayer = false;
        if (item.Get<FadeGroup>() is { IsRunning: true, Opacity: < 1 } group)
        {
            if (group.Opacity <= 0) return;
            // Things that lie over each other must fade as one picture; a single one can fade by itself, which is cheaper.
            var extent = new Extent();
            extent.Add(item, toCanvas, seen);
            if (extent.Count == 0) return;
            if (extent.Count == 1) opacity *= group.Opacity;
            else
            {
                seen = seen.Common(extent.Area);
                // The layer carries the whole opacity, say 0.5 * 0.8 = 0.4. What is inside then
                // draws at 1, or it would fade twice.
                Painter.Canvas = Layers.Open(Painter.Canvas, ToRect(seen), group.Opacity * opacity);
                (isLayer, opacity) = (true, 1);
            }
        }

        var components = item.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Graphic { IsRunning: true } graphic) Draw(graphic, toCanvas, opacity, seen);

        if (item.Children.Count > 0) DrawChildren(item, toCanvas, opacity, seen);
        if (isLayer) Painter.Canvas = Layers.Close();
        canvas.RestoreToCount(saved);
    }

    private static void DrawChildren(SceneObject item, Matrix3x2 toCanvas, float opacity, Area seen)
    {
        var canvas = Painter.Canvas;
        var clip = item.Get<ClipArea>() is { IsRunning: true } found ? found.Corner : (float?)null;
        var mask = item.Get<Mask>() is { IsRunning: true } ? item.Get<Graphic>() : null;
        // A plain rectangle masks as a clip with its corner radius, which needs no layer.
        if (mask is Picture { Sprite: null } plain) (clip, mask) = (plain.Corner, null);
        var shape = mask as Shape;
        if (shape is not null) mask = null;
        if (clip is not null || mask is not null)
        {
            // A shape alone doesn't narrow this area, since its corners may lie outside the
            // rectangle.
            seen = seen.Common(item.Rect.Local.Through(toCanvas));
            if (seen.Width <= 0 || seen.Height <= 0) return;
        }

        var saved = canvas.SaveCount;
        if (clip is { } corner)
        {
            canvas.Save();
            Painter.Begin(toCanvas, opacity);
            Painter.Clip(item.Rect.Local, corner);
        }

        if (shape is not null)
        {
            canvas.Save();
            Painter.Begin(toCanvas, opacity);
            Painter.Clip(shape.Corners);
        }

        if (mask is not null) Painter.Canvas = Layers.Open(canvas, ToRect(seen), 1);
        var children = PaintOrder.Children(item);
        for (var i = 0; i < children.Count; i++) Draw(children[i], toCanvas, opacity, seen);
        if (mask is not null)
        {
            // The mask gets a second layer above the children's. Closing it with DstIn keeps the
            // children only where the mask is opaque; the second Close puts the result on the
            // canvas below. The children already carry the opacity, so the mask draws at 1.
            Painter.Canvas = Layers.Open(Painter.Canvas, ToRect(seen), 1, SKBlendMode.DstIn);
            Painter.Begin(toCanvas, 1);
            mask.Draw(Painter);
            Painter.Canvas = Layers.Close();
            Painter.Canvas = Layers.Close();
        }

        canvas.RestoreToCount(saved);
    }

    private static void Draw(Graphic graphic, Matrix3x2 toCanvas, float opacity, Area seen)
    {
        // Leaves out the outlines as well; DrawChildren still uses the graphic as a mask.
        if (graphic.Owner.Get<Mask>() is { IsRunning: true, ShowPicture: false }) return;
        if (!graphic.DrawnArea.Through(toCanvas).Overlaps(seen)) return;
        var components = graphic.Owner.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Outline { IsRunning: true } outline) Draw(outline, graphic, toCanvas, opacity);

        Painter.Begin(toCanvas, opacity);
        Run(graphic);
    }

    private static void Draw(Outline outline, Graphic graphic, Matrix3x2 toCanvas, float opacity)
    {
        var ink = new Painter.Ink(outline.Color, graphic.HasEdge ? outline.Width : 0);
        var (x, y, width) = (outline.Offset.X, outline.Offset.Y, outline.Width);
        // A shadow is one copy at the offset, whatever the width. A graphic with an edge is
        // widened by the ink in a single copy; without one, width 3 means twelve copies, each 3
        // units away and 30 degrees apart.
        ReadOnlySpan<Vector2> places = outline.IsShadow ? [new(x, y)]
            : width == 0 ? [new(x, y), new(x, -y), new(-x, y), new(-x, -y)]
            : graphic.HasEdge ? [Vector2.Zero]
            : Circle;
        foreach (var place in places)
        {
            // Spans compare by memory, not content, so only the shared unit circle is multiplied
            // by the width. The shift comes before the object's matrix, and so turns and scales
            // with it.
            Painter.Begin(Matrix3x2.CreateTranslation(places == Circle ? place * width : place) * toCanvas, opacity, ink);
            Run(graphic);
        }
    }

    private static void Run(Graphic graphic)
    {
        try
        {
            graphic.Draw(Painter);
        }
        catch (Exception exception)
        {
            // One graphic that throws is logged with its type and path, and the rest of the tree
            // is still drawn.
            Log.Exception(exception, $"[{graphic.GetType().Name}] on \"{graphic.Owner.Path}\"");
        }
    }

    /// <summary>
    /// Pixel areas already run downwards, so Y is the upper edge and nothing is negated, unlike in
    /// the painter.
    /// </summary>
    private static SKRect ToRect(Area area) => new(area.X, area.Y, area.Right, area.Top);

    /// <summary>The room that the graphics of a tree take on the canvas.</summary>
    private struct Extent
    {
        public int Count { get; private set; }

        public Area Area { get; private set; }

        public void Add(SceneObject item, Matrix3x2 toCanvas, Area seen)
        {
            var components = item.Components;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is not Graphic { IsRunning: true } graphic) continue;
                var bounds = seen.Common(graphic.DrawnArea.Through(toCanvas));
                if (bounds.Width <= 0 || bounds.Height <= 0) continue;
                // The first bounds replace the empty area; joining them to it would stretch the
                // extent to the origin.
                Area = Count++ == 0 ? bounds : Area.Around(bounds);
            }

            // Comes after the object's own graphics, because a clip area cuts off only the
            // children, as in DrawChildren.
            if (item.Get<ClipArea>() is { IsRunning: true }) seen = seen.Common(item.Rect.Local.Through(toCanvas));
            for (var i = 0; i < item.Children.Count; i++)
            {
                var child = item.Children[i];
                if (child.IsActiveInTree) Add(child, child.Rect.ToParent * toCanvas, seen);
            }
        }
    }
}
