/*
 * Turns paths into lists of corners and back, and measures such lists. Of flattens curves through
 * Bend and lets WithoutEnd drop a repeated last corner. Lists count as closed: AreaOf and Contains
 * join the last corner to the first themselves.
 */
using System.Numerics;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>Works on outlines that are given as lists of corners.</summary>
static class Polygons
{
    const int StepsOfCurve = 7;

    /// <summary>
    /// A Close verb needs no case, since closing is implied. Outlines left with a single corner are
    /// dropped.
    /// </summary>
    public static IReadOnlyList<Vector2[]> Of(SKPath path)
    {
        List<List<Vector2>> lines = [];
        var points = new SKPoint[4];
        using var iterator = path.CreateIterator(forceClose: false);
        for (var verb = iterator.Next(points); verb != SKPathVerb.Done; verb = iterator.Next(points))
        {
            switch (verb)
            {
                case SKPathVerb.Move:
                    lines.Add([ToVector(points[0])]);
                    break;
                case SKPathVerb.Line:
                    // For verbs other than Move, points[0] is where the line already stands, so
                    // only what follows is added; Bend starts at step 1 for the same reason.
                    lines[^1].Add(ToVector(points[1]));
                    break;
                case SKPathVerb.Quad or SKPathVerb.Conic:
                    Bend(lines[^1], points[..3], verb == SKPathVerb.Conic ? iterator.ConicWeight() : 1);
                    break;
                case SKPathVerb.Cubic:
                    Bend(lines[^1], points, 1);
                    break;
            }
        }

        return [.. lines.Select(WithoutEnd).Where(static line => line.Length > 1)];
    }

    /// <summary>An outline within another one is a hole.</summary>
    public static SKPath Join(IReadOnlyList<Vector2[]> lines)
    {
        using var path = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        foreach (var line in lines)
        {
            path.AddPoly([.. line.Select(static point => new SKPoint(point.X, point.Y))]);
        }

        return path.Detach();
    }

    /// <summary>Positive where it runs clockwise on a screen.</summary>
    public static float AreaOf(Vector2[] line)
    {
        var area = 0f;
        for (var i = 0; i < line.Length; i++)
        {
            var (from, to) = (line[i], line[(i + 1) % line.Length]);
            // The square 0 0, 1 0, 1 1, 0 1 sums to 2, which halves to an area of 1.
            area += (from.X * to.Y) - (to.X * from.Y);
        }

        return area / 2;
    }

    /// <summary>
    /// Counts the edges that cross a ray from the point to the right: an odd number means inside.
    /// </summary>
    public static bool Contains(Vector2[] line, Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < line.Length; i++)
        {
            var (from, to) = (line[i], line[(i + 1) % line.Length]);
            // True only if the edge's ends lie on different sides of the point's height, so the
            // division below never meets a level edge and its zero.
            var isLevel = from.Y > point.Y != to.Y > point.Y;
            isInside ^= isLevel && point.X < from.X + ((to.X - from.X) * (point.Y - from.Y) / (to.Y - from.Y));
        }

        return isInside;
    }

    static void Bend(List<Vector2> line, SKPoint[] points, float weight)
    {
        for (var step = 1; step <= StepsOfCurve; step++)
        {
            var t = (float)step / StepsOfCurve;
            var (sum, total) = (Vector2.Zero, 0f);
            var degree = points.Length - 1;
            for (var i = 0; i <= degree; i++)
            {
                // The Bernstein factors, 1 2 1 for three points and 1 3 3 1 for four; the shortcut
                // holds for no higher degree.
                var choose = i == 0 || i == degree ? 1 : degree;
                var part = choose * MathF.Pow(t, i) * MathF.Pow(1 - t, degree - i) * (i == 1 && degree == 2 ? weight : 1);
                (sum, total) = (sum + (ToVector(points[i]) * part), total + part);
            }

            // A conic's weight makes the parts add up to something other than 1, so the sum is
            // divided by their total.
            line.Add(sum / total);
        }
    }

    static Vector2[] WithoutEnd(List<Vector2> line) =>
        line.Count > 1 && Vector2.Distance(line[0], line[^1]) < 0.01f ? [.. line[..^1]] : [.. line];

    static Vector2 ToVector(SKPoint point) => new(point.X, point.Y);
}
