using System.Numerics;

namespace Veltrane.Engine;

/// <summary>The part of a picture that a hand has passed which turns around the middle, a side's middle or a corner.</summary>
static class RadialFill
{
    static readonly Vector2[] Corners = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
    static readonly List<float> Stops = [];

    public static void Build(QuadMesh mesh, Image image, Rect area, Vector2 uvMin, Vector2 uvMax)
    {
        var (center, start, sweep) = Hand(image);
        var end = sweep * image.FillAmount;
        if (end <= 0)
        {
            return;
        }

        FindStops(center, start, end, image.FillClockwise);
        var middle = At(center);
        var last = At(Edge(center, start));
        foreach (var stop in Stops)
        {
            var next = At(Edge(center, start + (image.FillClockwise ? stop : -stop)));
            mesh.Add(middle, last, next, next);
            last = next;
        }

        MeshPoint At(Vector2 part) => new(area.Min + (part * area.Size), uvMin + (part * (uvMax - uvMin)));
    }

    /// <summary>Centre in the unit square, first direction and full turn, in degrees clockwise from up.</summary>
    static (Vector2 Center, float Start, float Sweep) Hand(Image image)
    {
        var side = (int)image.FillStart;
        var forward = image.FillClockwise;
        return image.FillMethod switch
        {
            FillMethod.HalfTurn => (new Vector2(0.5f) + (Direction(side * 90) / 2), (side * 90) + (forward ? 90 : -90), 180),
            FillMethod.QuarterTurn => (
                new Vector2(0.5f) + ((Direction(side * 90) + Direction((side + 1) * 90)) / 2),
                (side * 90) + (forward ? 180 : 270),
                90
            ),
            _ => (new Vector2(0.5f), side * 90, 360),
        };
    }

    /// <summary>The turns, from the start, at which the outline bends, and the end.</summary>
    static void FindStops(Vector2 center, float start, float end, bool clockwise)
    {
        Stops.Clear();
        foreach (var corner in Corners)
        {
            var way = corner - center;
            if (way.LengthSquared() < 1e-6f)
            {
                continue;
            }

            var angle = MathF.Atan2(way.X, way.Y) * 180 / MathF.PI;
            var turn = clockwise ? angle - start : start - angle;
            turn = ((turn % 360) + 360) % 360;
            if (turn > 0.01f && turn < end - 0.01f)
            {
                Stops.Add(turn);
            }
        }

        Stops.Sort();
        Stops.Add(end);
    }

    static Vector2 Direction(float degrees) => new(MathF.Sin(degrees * MathF.PI / 180), MathF.Cos(degrees * MathF.PI / 180));

    /// <summary>Where a ray from the centre leaves the unit square.</summary>
    static Vector2 Edge(Vector2 center, float degrees)
    {
        var way = Direction(degrees);
        var length = Math.Min(Room(center.X, way.X), Room(center.Y, way.Y));
        return Vector2.Clamp(center + (way * length), Vector2.Zero, Vector2.One);
    }

    static float Room(float from, float way) => MathF.Abs(way) < 1e-5f ? float.MaxValue : (way > 0 ? 1 - from : from) / MathF.Abs(way);
}
