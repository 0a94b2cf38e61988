/*
 * Paints an outline as a slab. PaintProfile picks the plane of the outline and the way to the far
 * face, PaintRim paints the strips between the two faces, PaintFront covers them with the near
 * face and its drawings, and PaintEdge lights the border. The order matters, since each step lies
 * over the one before. PaintRim also gathers that border, in the path builder that it is handed.
 */
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

// An outline seen from the front, the side or above, given a thickness.
sealed partial class SolidPainter
{
    Solid PaintProfile(XElement element, Vector3 at, FurnitureColors colors)
    {
        var (of, thick) = (element.Text("of") ?? "front", element.Number("thick", 1));
        var (right, down, far) = of switch
        {
            "top" => (Vector3.UnitX, -Vector3.UnitY, new Vector3(0, 0, -thick)),
            "side" => (Vector3.UnitY, -Vector3.UnitZ, new Vector3(view.IsTurned ? -thick : thick, 0, 0)),
            _ => (Vector3.UnitX, -Vector3.UnitZ, new Vector3(0, thick, 0)),
        };
        // The slab fills the same space whichever way it is seen: with a thickness of 10, a turned
        // side starts at x + 10 and goes back by 10, and one that is not turned starts at x and
        // goes on by 10.
        var near =
            of == "top" ? at + new Vector3(0, 0, thick)
            : of == "side" && view.IsTurned ? at + new Vector3(thick, 0, 0)
            : at;
        var outlines = Polygons.Of(Shapes.OutlineOf(element));
        using var sketch = new Sketch();
        using var edges = new SKPathBuilder();
        PaintRim(sketch, element, outlines, new(near, right, down, far), edges, colors);
        PaintFront(sketch, element, view.ToFace(near, right, down), of, colors);
        PaintEdge(sketch, edges.Detach(), colors.Of(element, Light.Top), 1.6f, 0.55f);

        var corners = outlines.SelectMany(static line => line).Select(point => near + (right * point.X) + (down * point.Y)).ToList();
        var (low, high) = (corners.Aggregate(Vector3.Min), corners.Aggregate(Vector3.Max));
        // The way to the far face can be negative, as with "top", so both ends are compared for
        // both bounds.
        return Finish(element, sketch, Vector3.Min(low, low + far), Vector3.Max(high, high + far));
    }

    /// <summary>The strips between the two faces that look to the viewer, the farthest first.</summary>
    void PaintRim(
        Sketch sketch,
        XElement element,
        IReadOnlyList<Vector2[]> outlines,
        Profile profile,
        SKPathBuilder edges,
        FurnitureColors colors
    )
    {
        var strips = new List<(float Depth, SKPath Path, SKColor Color)>();
        foreach (var (number, line) in outlines.Index())
        {
            // The normals point out of the solid, also along the edge of a hole.
            var sign = MathF.Sign(Polygons.AreaOf(line)) * (number > 0 && Polygons.Contains(outlines[0], line[0]) ? -1 : 1);
            for (var i = 0; i < line.Length; i++)
            {
                var (from, to) = (line[i], line[(i + 1) % line.Length]);
                var along = to - from;
                // An edge with no length has no direction, and normalizing it would give NaN.
                if (along.Length() < 0.01f)
                {
                    continue;
                }

                // Where the area is 0 the sign is 0 too, so the normals vanish and the outline
                // gets no strips.
                var outward = Vector2.Normalize(new Vector2(along.Y, -along.X)) * sign;
                var normal = view.Turn((profile.Right * outward.X) + (profile.Down * outward.Y));
                if (Vector3.Dot(normal, FurnitureView.ToViewer) <= 0.001f)
                {
                    continue;
                }

                var (a, b) = (profile.At(from), profile.At(to));
                // This is the middle of the strip's four corners. A greater depth is nearer to the
                // viewer, so painting in rising order lets near strips cover far ones.
                var depth = Vector3.Dot(view.ToRoom((a + b + profile.Far) / 2), FurnitureView.ToViewer);
                strips.Add((depth, PathThrough(true, a, b, b + profile.Far, a + profile.Far), ColorFacing(element, normal, colors)));
                edges.MoveTo(view.ToScreen(a));
                edges.LineTo(view.ToScreen(b));
            }
        }

        foreach (var (_, path, color) in strips.OrderBy(static strip => strip.Depth))
        {
            sketch.Fill(path, color, soft: 1);
        }
    }

    void PaintFront(Sketch sketch, XElement element, SKMatrix face, string of, FurnitureColors colors)
    {
        var light = of == "side" ? view.LightOf(view.IsTurned ? "right" : "left") : view.LightOf(of);
        using var shape = Polygons.Join(Polygons.Of(Shapes.OutlineOf(element)));
        sketch.Canvas.Save();
        sketch.Canvas.Concat(face);
        sketch.Fill(shape, colors.Of(element, light));
        // The clip comes after the fill and keeps the children's drawings inside the outline.
        sketch.Canvas.ClipPath(shape, antialias: true);
        faces.Draw(sketch, element.Elements(), colors, light);
        sketch.Canvas.Restore();
    }

    /// <summary>The colour of a slanted face, mixed from the lights of the faces around it.</summary>
    static SKColor ColorFacing(XElement element, Vector3 normal, FurnitureColors colors)
    {
        // The squares of a normal of length 1 add up to 1, so they serve as weights: -0.6, 0, 0.8
        // mixes 0.36 of Left with 0.64 of Top.
        var parts = normal * normal;
        return FurnitureColors.ToColor(
            (parts.X * ColorOf(normal.X < 0 ? Light.Left : Light.Top))
                + (parts.Y * ColorOf(normal.Y < 0 ? Light.Right : Light.Top))
                + (parts.Z * ColorOf(normal.Z > 0 ? Light.Top : Light.Below))
        );

        Vector3 ColorOf(Light light) => FurnitureColors.ToVector(colors.Of(element, light));
    }

    /// <summary>How the outline lies in the piece, and the way to its other face.</summary>
    readonly record struct Profile(Vector3 Near, Vector3 Right, Vector3 Down, Vector3 Far)
    {
        public Vector3 At(Vector2 point) => Near + (Right * point.X) + (Down * point.Y);
    }
}
