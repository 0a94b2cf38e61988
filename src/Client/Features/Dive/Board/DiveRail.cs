/*
 * Draws a curved track from the object's origin to To. Setting To makes Lay rebuild three meshes:
 * a wide shade, the rail and the sleepers across it. Draw then paints the finished meshes without
 * computing the curve again.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A track from one bell to another: a rail over sleepers, in an even bend.</summary>
public sealed class DiveRail : Graphic
{
    const int Bends = 20;
    const float RailWidth = 4;
    const float SleeperLength = 14;
    const float SleeperWidth = 4;
    const float SleeperStep = 12;
    const float ShadeWidth = 18;

    readonly QuadMesh rail = new();
    readonly QuadMesh sleepers = new();
    readonly QuadMesh shade = new();

    /// <summary>Where it ends, seen from its object.</summary>
    public Vector2 To
    {
        get;
        set
        {
            field = value;
            Lay();
        }
    }

    public override void Draw(DrawList list, in Color tint)
    {
        // Shade first, then sleepers, then rail, so that each lies over the one before. Shade and
        // sleepers scale their opacity by Color.A and fade along with the rail.
        shade.Draw(list, Object, Texture.White, Material, Palette.Ink.WithAlpha(0.45f * Color.A) * tint, Cover);
        sleepers.Draw(list, Object, Texture.White, Material, Color.WithAlpha(0.5f * Color.A) * tint, Cover);
        rail.Draw(list, Object, Texture.White, Material, Color * tint, Cover);
    }

    void Lay()
    {
        rail.Clear();
        sleepers.Clear();
        shade.Clear();
        for (var bend = 0; bend < Bends; bend++)
        {
            var (from, to) = (bend / (float)Bends, (bend + 1) / (float)Bends);
            AddPart(shade, from, to, ShadeWidth);
            AddPart(rail, from, to, RailWidth);
        }

        // The straight distance, not that along the bend. The minimum of 1 keeps the divisions
        // below from dividing by zero.
        var length = MathF.Max(1, To.Length());
        // Starts half a step in. For a length of 100 the sleepers sit at 6, 18 and so on up to 90,
        // eight in all; the first covers the parts 0.04 to 0.08.
        for (var at = SleeperStep / 2; at < length; at += SleeperStep)
        {
            var half = SleeperWidth / 2 / length;
            AddPart(sleepers, (at / length) - half, (at / length) + half, SleeperLength);
        }
    }

    void AddPart(QuadMesh mesh, float from, float to, float width)
    {
        // The sides are taken at each end separately. Neighbouring quads compute the same side at
        // their common point and so join without a gap.
        var (a, b) = (SideAt(from) * width / 2, SideAt(to) * width / 2);
        mesh.Add(
            new MeshPoint(PointAt(from) - a, Vector2.Zero),
            new MeshPoint(PointAt(from) + a, Vector2.Zero),
            new MeshPoint(PointAt(to) + b, Vector2.Zero),
            new MeshPoint(PointAt(to) - b, Vector2.Zero)
        );
    }

    /// <summary>Leaves and arrives level.</summary>
    Vector2 PointAt(float part)
    {
        var (left, right) = (1 - part, part);
        // A cubic curve with control points (0,0), (0.5,0), (0.5,1) and (1,1), stretched by To.
        // For To = (200, 100), part 0.25 gives about (59.4, 15.6) and part 0.5 the middle, (100,
        // 50).
        var x = (1.5f * left * left * right) + (1.5f * left * right * right) + (right * right * right);
        return new Vector2(x, right * right * (3 - (2 * right))) * To;
    }

    Vector2 SideAt(float part)
    {
        // The direction comes from two points close by on either side. At the ends the clamp
        // leaves one side of that span, and the result is turned by a right angle.
        var along = Vector2.Normalize(PointAt(Math.Min(1, part + 0.01f)) - PointAt(Math.Max(0, part - 0.01f)));
        return new(-along.Y, along.X);
    }
}
