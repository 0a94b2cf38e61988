/*
 * Walks the elements of a piece and turns them into Solids placed in the room. Paint works out the
 * place of each copy of an element and hands it to the method for its tag; groups and shared
 * elements lead back into Paint with their children. The methods work in the piece's own
 * coordinates until Finish takes the space into the room's. Solids are made while the caller
 * enumerates, so an ArtMistakeException comes then and not from the call to Paint.
 */
using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>Draws the solids that a piece consists of, each for itself.</summary>
sealed partial class SolidPainter(Furniture piece, FurnitureView view)
{
    readonly FaceDrawing faces = new(piece, view);

    public IEnumerable<Solid> Paint() => Paint(piece.Root.Elements(), Vector3.Zero, piece.Colors);

    IEnumerable<Solid> Paint(IEnumerable<XElement> elements, Vector3 at, FurnitureColors colors)
    {
        foreach (var element in elements.Where(IsSolid))
        {
            var place = at + ToVector(element.Numbers("at", 2, 3));
            // The lift swings with the phase: 0 at phase 0, the full lift at 0.25, 0 again at 0.5
            // and the full lift downwards at 0.75.
            place.Z += element.Number("lift", 0) * MathF.Sin(2 * MathF.PI * view.Phase);
            for (var i = 0; i < (int)element.Number("times", 1); i++)
            {
                // Copies count from 0, so 3 times with a step of 20, 0, 0 stand at 0, 20 and 40
                // from the place; 0 times paints nothing.
                foreach (var solid in Paint(element, place + (i * ToVector(element.Numbers("step", 3))), colors))
                {
                    yield return solid;
                }
            }
        }
    }

    bool IsSolid(XElement element) =>
        element.Tag is not ("Colors" or "Seat" or "pool" or "Movement") && element.Text("id") is null && view.Shows(element);

    /// <summary>
    /// The fixed tags are tried first, so a shared element named like one of them is not reached by
    /// its tag.
    /// </summary>
    IEnumerable<Solid> Paint(XElement element, Vector3 at, FurnitureColors colors) =>
        element.Tag switch
        {
            "g" => Paint(element.Elements(), at, colors),
            "rod" => PaintRods(element, at, colors),
            "box" => [PaintBox(element, at, colors)],
            "profile" => [PaintProfile(element, at, colors)],
            "lathe" => [PaintLathe(element, at, colors)],
            "ball" => [PaintBall(element, at, colors)],
            "upright" => [PaintUpright(element, at, colors)],
            "glow" => [PaintGlow(element, at, colors)],
            _ when piece.Find(element.Tag) is { } shared => Paint(shared.Elements(), at, colors.Within(element)),
            _ => throw new ArtMistakeException(element, $"There is no solid {element.Tag}"),
        };

    /// <summary>Paints a drawing that looks the same from both sides.</summary>
    Solid PaintUpright(XElement element, Vector3 at, FurnitureColors colors)
    {
        using var sketch = new Sketch();
        sketch.Canvas.Translate(view.ToScreen(at));
        faces.Draw(sketch, element.Elements(), colors, Light.Own);
        var size = ToVector(element.Numbers("size", 3) ?? [20, 20, 30]);
        // The place is the middle of the base: the default size reaches from -10, -10, 0 to 10,
        // 10, 30 around it.
        var half = size with { Z = 0 } / 2;
        return Finish(element, sketch, at - half, at + half + new Vector3(0, 0, size.Z));
    }

    Solid PaintGlow(XElement element, Vector3 at, FurnitureColors colors)
    {
        using var sketch = new Sketch();
        sketch.Glow(view.ToScreen(at), element.Number("r", 50), colors.Of(element, Light.Top), element.Number("o", 0.7f));
        return Finish(element, sketch, at, at + Vector3.One) with { IsLight = true };
    }

    Solid Finish(XElement element, Sketch sketch, Vector3 corner, Vector3 other)
    {
        var (picture, area) = sketch.Finish();
        // Going to the room can swap which corner is lower, so the bounds are sorted after it and
        // callers may pass the corners in either order.
        var (a, b) = (view.ToRoom(corner), view.ToRoom(other));
        var isRound = element.Tag is "lathe" or "ball";
        return new(Vector3.Min(a, b), Vector3.Max(a, b), picture, area, element.Text("layer"), isRound, IsLight: false);
    }

    static Vector3 ToVector(float[]? numbers) =>
        numbers is null ? Vector3.Zero : new(numbers[0], numbers[1], numbers.Length > 2 ? numbers[2] : 0);

    SKPath PathThrough(bool isClosed, params ReadOnlySpan<Vector3> corners)
    {
        var points = new SKPoint[corners.Length];
        for (var i = 0; i < points.Length; i++)
        {
            points[i] = view.ToScreen(corners[i]);
        }

        return PathThrough(isClosed, points);
    }

    static SKPath PathThrough(bool isClosed, SKPoint[] points)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(points, isClosed);
        return path.Detach();
    }
}
