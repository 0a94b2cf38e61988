/*
 * Paints a box out of three faces: the side that the view shows, the front and the top. PaintBox
 * works out where the faces lie, and PaintFace fills each one and then draws on it the children
 * whose tag fits the face, as IsOn decides. All of it goes into one sketch, which Finish turns
 * into a Solid.
 */
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

sealed partial class SolidPainter
{
    Solid PaintBox(XElement element, Vector3 at, FurnitureColors colors)
    {
        var size = ToVector(element.Numbers("size", 3) ?? throw new ArtMistakeException(element, "A box needs a size"));
        var least = Math.Min(size.X, Math.Min(size.Y, size.Z));
        var soft = element.Number("soft", least > 8 ? 3 : 1);

        // The line that rounds the corners lies half outside.
        var inset = least > soft ? soft * 0.4f : 0;
        // With a size of 40, 20, 10 and no soft, least is 10, soft 3 and inset 1.2, so the faces
        // run from 1.2, 1.2, 0 to 38.8, 18.8, 8.8. The bottom is not raised, so the box still
        // stands on its place.
        var (low, high) = (at + new Vector3(inset, inset, 0), at + size - new Vector3(inset));
        if (size.Y == 0)
        {
            (low.Y, high.Y) = (at.Y, at.Y);
        }

        using var sketch = new Sketch();
        // A face's corner is its upper left one as seen from outside, so the left side starts at
        // the back and the right side at the front.
        var side = view.IsTurned
            ? new Face("right", new(high.X, low.Y, high.Z), Vector3.UnitY, -Vector3.UnitZ, high.Y - low.Y, high.Z - low.Z)
            : new Face("left", new(low.X, high.Y, high.Z), -Vector3.UnitY, -Vector3.UnitZ, high.Y - low.Y, high.Z - low.Z);
        var front = new Face("front", new(low.X, low.Y, high.Z), Vector3.UnitX, -Vector3.UnitZ, high.X - low.X, high.Z - low.Z);
        var top = new Face("top", new(low.X, high.Y, high.Z), Vector3.UnitX, -Vector3.UnitY, high.X - low.X, high.Y - low.Y);
        foreach (var face in (Face[])[side, front, top])
        {
            PaintFace(sketch, element, face, soft, colors);
        }

        if (size.X > 0 && size.Y > 0 && size.Z > 0 && element.Text("c") != "none")
        {
            var near = new Vector3(low.X, low.Y, high.Z);
            var (one, other) = (new Vector3(low.X, high.Y, high.Z), new Vector3(high.X, low.Y, high.Z));
            var edge = view.IsTurned ? PathThrough(false, near, other, high) : PathThrough(false, one, near, other);
            PaintEdge(sketch, edge, colors.Of(element, Light.Top), Math.Min(2.2f, 0.8f + (size.Z / 40)), 0.6f);
        }

        // The Solid takes the full size, not the inset one, so the rounding has no effect on
        // sorting.
        return Finish(element, sketch, at, at + size);
    }

    void PaintFace(Sketch sketch, XElement element, in Face face, float soft, FurnitureColors colors)
    {
        // A box without depth keeps its front alone; drawings meant for its other faces are
        // dropped with them.
        if (face.Width <= 0 || face.Height <= 0)
        {
            return;
        }

        var (name, light) = (face.Name, view.LightOf(face.Name));
        var (across, down) = (face.Right * face.Width, face.Down * face.Height);
        if (element.Text("c") != "none")
        {
            var corner = face.Corner;
            sketch.Fill(PathThrough(true, corner, corner + across, corner + across + down, corner + down), colors.Of(element, light), soft);
        }

        sketch.Canvas.Save();
        sketch.Canvas.Concat(view.ToFace(face.Corner, face.Right, face.Down));
        foreach (var drawing in element.Elements().Where(drawing => IsOn(drawing.Tag, name)))
        {
            faces.Draw(sketch, drawing.Elements(), colors, light);
        }

        sketch.Canvas.Restore();
    }

    static bool IsOn(string drawing, string face) =>
        drawing == face || (drawing == "side" && face is ("left" or "right")) || (drawing == "sides" && face != "top");

    /// <summary>Where two faces meet there is a little light.</summary>
    static void PaintEdge(Sketch sketch, SKPath edge, SKColor color, float width, float opacity) =>
        sketch.Line(edge, FurnitureColors.Brighten(color).WithAlpha((byte)(opacity * 255)), width);

    readonly record struct Face(string Name, Vector3 Corner, Vector3 Right, Vector3 Down, float Width, float Height);
}
