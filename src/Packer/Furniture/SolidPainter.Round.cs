/*
 * Paints lathe shapes, balls and rods. PaintLathe stacks a band between each two neighbouring
 * rings, from below upwards so that later bands lie over earlier ones, and closes the top with a
 * lid. PaintBall shades a circle, and PaintRods makes a Solid of each stretch between two corners.
 * Rings are computed as flattened circles on the screen around a projected centre. The three
 * methods hand their sketch to Finish, which gives the Solid its space.
 */
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

// Round things: their light goes around them.
sealed partial class SolidPainter
{
    /// <summary>Rings from below upwards, each a radius and a height.</summary>
    Solid PaintLathe(XElement element, Vector3 at, FurnitureColors colors)
    {
        var rings = element.Rows("r", 2).Select(static row => (Radius: row[0], Height: row[1])).ToList();
        var (lit, middle, dark) = (colors.Of(element, Light.Top), colors.Of(element, Light.Right), colors.Of(element, Light.Left));

        // A hoop goes around something else. Only the strip that can be seen is drawn.
        var isHoop = element.Text("top") == "none";
        using var sketch = new Sketch();
        foreach (var (low, high) in rings.Zip(rings.Skip(1)))
        {
            // Runs from -1 for a ledge that faces down, through 0 for an upright wall, to 1 for
            // one that faces up. Rings of 20 at height 0 and 17 at height 4 are 5 apart, which
            // gives 0.6 and blends by 0.6 and 0.36. The 0.001 avoids a division by zero for two
            // equal rings.
            var slope =
                (low.Radius - high.Radius) / Math.Max(Vector2.Distance(new(low.Radius, low.Height), new(high.Radius, high.Height)), 0.001f);
            var (body, shade) =
                slope > 0
                    ? (FurnitureColors.Mix(middle, lit, slope), FurnitureColors.Mix(dark, middle, slope * 0.6f))
                    : (FurnitureColors.Mix(middle, dark, -slope * 0.7f), dark);
            var front = Band(0, MathF.PI, 16);
            // The hull of both full rings is the whole silhouette, even where one ring lies inside
            // the other. A hoop takes the front half alone, which leaves its middle open.
            sketch.Fill(PathThrough(true, isHoop ? front : Hull([.. Ring(low, 0, MathF.Tau, 16), .. Ring(high, 0, MathF.Tau, 16)])), body);
            if (slope < 0.93f)
            {
                // Y grows downwards on the screen, so angles from 0 to pi are the front half: this
                // shade lies at its left end and the light streak towards the right.
                sketch.Fill(PathThrough(true, Band(MathF.PI, 1.9f, 8)), shade);
                sketch.Fill(PathThrough(true, Band(0.95f, 0.62f, 4)), lit.WithAlpha(140));
            }

            // The upper ring runs backwards, so that the outline does not cross itself.
            SKPoint[] Band(float from, float to, int steps) => [.. Ring(low, from, to, steps), .. Ring(high, to, from, steps)];
        }

        // The children are drawn on the lid, so a hoop or a pointed top shows none of them. A
        // single ring makes no bands and leaves just this lid, a flat disc.
        if (rings[^1].Radius > 1 && !isHoop)
        {
            PaintLid(rings[^1]);
        }

        var widest = new Vector3(rings.Max(static ring => ring.Radius)) { Z = 0 };
        return Finish(element, sketch, at - widest + new Vector3(0, 0, rings[0].Height), at + widest + new Vector3(0, 0, rings[^1].Height));

        SKPoint[] Ring((float Radius, float Height) ring, float from, float to, int steps)
        {
            var middleOfRing = view.ToScreen(at + new Vector3(0, 0, ring.Height));
            return
            [
                .. Enumerable
                    .Range(0, steps + 1)
                    .Select(i => from + ((to - from) * i / steps))
                    .Select(angle => new SKPoint(
                        middleOfRing.X + (ring.Radius * MathF.Cos(angle)),
                        middleOfRing.Y + (ring.Radius * FurnitureView.Flat * MathF.Sin(angle))
                    )),
            ];
        }

        void PaintLid((float Radius, float Height) ring)
        {
            sketch.Fill(
                PathThrough(true, Ring(ring, 0, MathF.Tau, 28)),
                element.Text("top") is null ? lit : colors.Of(element, Light.Top, "top")
            );
            PaintEdge(sketch, PathThrough(false, Ring(ring, 0, MathF.PI, 16)), lit, 1.4f, 0.6f);
            sketch.Canvas.Save();
            sketch.Canvas.Concat(view.ToFace(at + new Vector3(0, 0, ring.Height), Vector3.UnitX, -Vector3.UnitY));
            faces.Draw(sketch, element.Elements(), colors, Light.Top);
            sketch.Canvas.Restore();
        }
    }

    Solid PaintBall(XElement element, Vector3 at, FurnitureColors colors)
    {
        var (r, middle) = (element.Number("r", 10), view.ToScreen(at));
        using var sketch = new Sketch();
        sketch.Canvas.Translate(middle);
        sketch.Fill(Oval(0, 0, r, r), colors.Of(element, Light.Right));

        // The side that is turned away: a sickle.
        using var shade = new SKPathBuilder();
        shade.MoveTo(0, -r);
        shade.ArcTo(r, r, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, 0, r);
        // Both arcs bulge to the left, the second one less because of its larger radius: for r =
        // 10 by 3.8 instead of 10, which leaves a sickle 6.2 wide. The rotation then moves it to
        // the lower left.
        shade.ArcTo(r * 1.5f, r * 1.5f, 0, SKPathArcSize.Small, SKPathDirection.Clockwise, 0, -r);
        sketch.Canvas.Save();
        sketch.Canvas.RotateDegrees(-35);
        sketch.Fill(shade.Detach(), colors.Of(element, Light.Left));
        sketch.Canvas.Restore();

        sketch.Canvas.Translate(r * 0.35f, -r * 0.42f);
        sketch.Canvas.RotateDegrees(30);
        sketch.Fill(Oval(0, 0, r * 0.3f, r * 0.2f), FurnitureColors.Mix(colors.Of(element, Light.Top), SKColors.White, 0.5f));
        return Finish(element, sketch, at - new Vector3(r), at + new Vector3(r));
    }

    IEnumerable<Solid> PaintRods(XElement element, Vector3 at, FurnitureColors colors)
    {
        var (r, corners) = (element.Number("r", 3), element.Rows("d", 3).Select(row => at + ToVector(row)).ToList());
        foreach (var (from, to) in corners.Zip(corners.Skip(1)))
        {
            using var sketch = new Sketch();
            var line = PathThrough(false, from, to);
            var way = view.ToScreen(to) - view.ToScreen(from);
            sketch.Line(line, colors.Of(element, Light.Left), 2 * r);
            // The light stroke moves to the right on a steep rod and up on a flat one. For r = 3
            // it covers -0.3 to 2.7 across the rod, inside the dark stroke's -3 to 3.
            sketch.Canvas.Translate(MathF.Abs(way.Y) > MathF.Abs(way.X) ? new SKPoint(r * 0.4f, 0) : new SKPoint(0, -r * 0.4f));
            sketch.Line(line, colors.Of(element, Light.Top), r);
            // Without this a rod along an axis would take up no space across it.
            var thick = new Vector3(r / 2);
            yield return Finish(element, sketch, Vector3.Min(from, to) - thick, Vector3.Max(from, to) + thick);
        }
    }

    static SKPath Oval(float x, float y, float radiusX, float radiusY)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY));
        return path.Detach();
    }

    /// <summary>The outline around all points.</summary>
    static SKPoint[] Hull(SKPoint[] points)
    {
        var sorted = points.OrderBy(static point => point.X).ThenBy(static point => point.Y).ToList();
        return [.. Half(sorted), .. Half(Enumerable.Reverse(sorted))];

        static List<SKPoint> Half(IEnumerable<SKPoint> row)
        {
            List<SKPoint> kept = [];
            foreach (var point in row)
            {
                // Drops points that turn the wrong way or lie on a straight line, so repeated
                // points go as well.
                while (kept is [.., var before, var last] && Cross(last - before, point - before) <= 0)
                {
                    kept.RemoveAt(kept.Count - 1);
                }

                kept.Add(point);
            }

            // The last point is left out because the other half starts with it.
            return kept[..^1];
        }

        static float Cross(SKPoint a, SKPoint b) => (a.X * b.Y) - (a.Y * b.X);
    }
}
