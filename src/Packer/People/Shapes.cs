using System.Numerics;
using System.Runtime.CompilerServices;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>The outline that an element's attributes describe: path data, and short forms for what is tedious to write as a path.</summary>
static class Shapes
{
    const int LockSteps = 20;

    static readonly ConditionalWeakTable<XElement, SKPath> Known = [];

    public static SKPath Of(XElement element) => Known.GetValue(element, Make);

    /// <summary>Path data, boxes and dots as they are written: one within another may be a hole.</summary>
    public static SKPath OutlineOf(XElement element)
    {
        using var path = new SKPathBuilder();
        if (element.Text("d") is { } text)
        {
            path.AddPath(SKPath.ParseSvgPathData(text) ?? throw new ArtMistakeException(element, "d is no path"));
        }

        foreach (var piece in element.Rows("box", 4, 5).Select(Box).Concat(element.Rows("dots", 3, 4).Select(Dot)))
        {
            path.AddPath(piece);
        }

        return path.Detach();
    }

    static SKPath Make(XElement element)
    {
        List<SKPath> pieces =
        [
            .. Written(element),
            .. element.Rows("cuts", 7).Select(Cut),
            .. element.Rows("locks", 7).Select(Lock),
            .. element.Rows("dots", 3, 4).Select(Dot),
            .. element.Rows("box", 4, 5).Select(Box),
            .. Limb([.. element.Rows("tube", 3)], hasRoundEnds: true),
            .. Limb([.. element.Rows("band", 3)], hasRoundEnds: false),
        ];
        if (pieces.Count == 0)
        {
            throw new ArtMistakeException(element, $"<{element.Tag}> needs a shape: d, cuts, locks, dots, box, tube or band");
        }

        return pieces.Aggregate(Join);
    }

    static SKPath Join(SKPath one, SKPath other)
    {
        if (one.Op(other, SKPathOp.Union) is { } both)
        {
            return both;
        }

        // Skia gives up on some outlines that touch; laid over each other they look the same.
        using var laid = new SKPathBuilder();
        laid.AddPath(one);
        laid.AddPath(other);
        return laid.Detach();
    }

    static IEnumerable<SKPath> Written(XElement element)
    {
        if (element.Text("d") is not { } text)
        {
            return [];
        }

        var path = SKPath.ParseSvgPathData(text) ?? throw new ArtMistakeException(element, "d is no path");
        if (element.Number("line", 0) is not (> 0 and var width))
        {
            return [path];
        }

        using var pen = new SKPaint
        {
            IsStroke = true,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        return [pen.GetFillPath(path, resScale: 4) ?? path];
    }

    /// <summary>A curved sliver, pointed at both ends: start, bend, end, width.</summary>
    static SKPath Cut(float[] row)
    {
        var side = Across(new Vector2(row[4] - row[0], row[5] - row[1])) * row[6];
        using var path = new SKPathBuilder();
        path.MoveTo(row[0], row[1]);
        path.QuadTo(row[2] + side.X, row[3] + side.Y, row[4], row[5]);
        path.QuadTo(row[2] - side.X, row[3] - side.Y, row[0], row[1]);
        path.Close();
        return path.Detach();
    }

    /// <summary>A lock of hair, a feather or a flame: blunt at its root, widest after a third, pointed at its tip.</summary>
    static SKPath Lock(float[] row)
    {
        var (root, bend, tip) = (new Vector2(row[0], row[1]), new Vector2(row[2], row[3]), new Vector2(row[4], row[5]));
        var outline = new Vector2[(LockSteps + 1) * 2];
        for (var i = 0; i <= LockSteps; i++)
        {
            var t = (float)i / LockSteps;
            var (from, to) = (Vector2.Lerp(root, bend, t), Vector2.Lerp(bend, tip, t));
            var side = Across(to - from) * row[6] / 2 * MathF.Sin(MathF.PI * (0.2f + (0.8f * t)));
            (outline[i], outline[^(i + 1)]) = (Vector2.Lerp(from, to, t) + side, Vector2.Lerp(from, to, t) - side);
        }

        return Polygon(outline);
    }

    static SKPath Dot(float[] row)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new SKRect(row[0] - row[2], row[1] - row[^1], row[0] + row[2], row[1] + row[^1]));
        return path.Detach();
    }

    /// <summary>Left, top, width, height, and the radius of its corners if it has one.</summary>
    public static SKPath Box(float[] row)
    {
        using var path = new SKPathBuilder();
        var corner = row.Length > 4 ? row[4] : 0;
        path.AddRoundRect(SKRect.Create(row[0], row[1], row[2], row[3]), corner, corner);
        return path.Detach();
    }

    /// <summary>Through points that each have a radius.</summary>
    static IEnumerable<SKPath> Limb(float[][] points, bool hasRoundEnds)
    {
        for (var i = 0; i < points.Length; i++)
        {
            if (hasRoundEnds || (i > 0 && i < points.Length - 1))
            {
                yield return Dot(points[i]);
            }

            if (i > 0)
            {
                var (from, to) = (new Vector2(points[i - 1]), new Vector2(points[i]));
                var (near, far) = (Across(to - from) * points[i - 1][2], Across(to - from) * points[i][2]);
                yield return Polygon([from + near, to + far, to - far, from - near]);
            }
        }
    }

    static SKPath Polygon(Vector2[] corners)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([.. corners.Select(static corner => new SKPoint(corner.X, corner.Y))]);
        return path.Detach();
    }

    static Vector2 Across(Vector2 way) => new Vector2(-way.Y, way.X) / Math.Max(way.Length(), 0.001f);
}
