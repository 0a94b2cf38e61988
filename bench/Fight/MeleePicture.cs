using System.Numerics;
using Veltrane.Client;
using Veltrane.Engine;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>
/// What a melee hides: how much of each figure stands behind others, how many faces are more than half covered, and how many bars touch
/// another. It draws the figures' parts as ovals into a coarse grid, from behind forward, so it needs no window.
/// </summary>
sealed class MeleePicture
{
    const int Cell = 4;
    const int Width = 3600 / Cell;
    const int Height = 1200 / Cell;
    static readonly Vector2 Corner = new(-1800, -300);

    /// <summary>Of a person's head, from its bone.</summary>
    const float FaceRadius = 22;
    const float Noticeable = 15;
    const int Samples = 43;
    const float Within = 35;
    const float SecondsBetween = 0.23f;

    readonly short[] nearest = new short[Width * Height];
    readonly int[] whole = new int[short.MaxValue];
    readonly DrawList list = new();
    readonly HashSet<int> own = [];
    readonly Dictionary<ZVCUnitClient, Vector3> shifts = [];
    int pictures;
    int steps;
    int figures;
    double covered;
    int faces;
    int hiddenFaces;
    int bars;
    int touchingBars;
    int mixed;

    public double Covered => 100 * covered / figures;

    public double HiddenFaces => 100.0 * hiddenFaces / faces;

    public double TouchingBars => 100.0 * touchingBars / bars;

    /// <summary>Fighters who stand within an enemy, so that the two look like one.</summary>
    public double Mixed => 100.0 * mixed / figures;

    /// <summary>Too many, and the crowd fidgets.</summary>
    public double Stepping => 100.0 * steps / figures;

    public double Fighters => (double)figures / pictures;

    /// <summary>Ten seconds.</summary>
    public void Watch(Road road)
    {
        for (var i = 0; i < Samples; i++)
        {
            road.Frames(SecondsBetween);
            Take([.. road.Units().Where(static unit => unit.IsShown && IsFighter(unit))]);
        }
    }

    public static bool IsFighter(ZVMUnit unit) =>
        unit.IsPlaying && !unit.IsDyingOrDie() && unit.m_UnitTemplet!.m_UnitTempletBase!.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP;

    void Take(List<ZVCUnitClient> units)
    {
        pictures++;
        Array.Clear(nearest);
        units.Sort(static (one, other) => other.BodyPoint.Z.CompareTo(one.BodyPoint.Z));
        for (var i = 0; i < units.Count; i++)
        {
            Draw(units[i], (short)(i + 1));
        }

        var seen = new int[units.Count + 1];
        foreach (var one in nearest)
        {
            seen[one]++;
        }

        for (var i = 0; i < units.Count; i++)
        {
            (figures, covered) = (figures + 1, covered + 1 - ((double)seen[i + 1] / Math.Max(whole[i + 1], 1)));
            if (units[i].GetZVCASUnitSpineSprite()?.GetBoneWorldPos("BIP01_HEAD", out var head) == true)
            {
                var (cells, others) = (0, 0);
                Fill(
                    head.AsVector4().AsVector2(),
                    new(FaceRadius, 0),
                    new(0, FaceRadius),
                    cell => (cells, others) = (cells + 1, others + (nearest[cell] > i + 1 ? 1 : 0))
                );
                (faces, hiddenFaces) = (faces + 1, hiddenFaces + (others * 2 > cells ? 1 : 0));
            }
        }

        CountBars(units);
        mixed += units.Count(unit => units.Exists(other => AreMixed(unit, other)));
        foreach (var unit in units)
        {
            steps += shifts.TryGetValue(unit, out var before) && Vector3.Distance(before, unit.Shift) > Noticeable ? 1 : 0;
            shifts[unit] = unit.Shift;
        }
    }

    void Draw(ZVCUnitClient unit, short number)
    {
        list.Clear();
        own.Clear();
        unit.GetMeshRenderer()?.Draw(list, Color.White);
        for (var i = 0; i < list.VertexCount; i += 4)
        {
            var corners = list.Vertices.Slice(i, 4);
            var (first, second, third) = (Flat(corners[0]), Flat(corners[1]), Flat(corners[2]));
            Fill((first + third) / 2, (third - second) / 2, (second - first) / 2, cell => own.Add(cell));
        }

        whole[number] = own.Count;
        foreach (var cell in own)
        {
            nearest[cell] = number;
        }

        static Vector2 Flat(Vertex corner) => corner.Position.AsVector4().AsVector2();
    }

    /// <summary>An oval between two half axes that stand upright on each other.</summary>
    static void Fill(Vector2 centre, Vector2 along, Vector2 up, Action<int> fill)
    {
        var reach = Vector2.Abs(along) + Vector2.Abs(up);
        var (from, to) = ((centre - reach - Corner) / Cell, (centre + reach - Corner) / Cell);
        for (var y = Math.Max(0, (int)from.Y); y <= Math.Min(Height - 1, (int)to.Y); y++)
        {
            for (var x = Math.Max(0, (int)from.X); x <= Math.Min(Width - 1, (int)to.X); x++)
            {
                var way = Corner + (new Vector2(x + 0.5f, y + 0.5f) * Cell) - centre;
                var (a, b) = (Vector2.Dot(way, along) / along.LengthSquared(), Vector2.Dot(way, up) / up.LengthSquared());
                if ((a * a) + (b * b) <= 1)
                {
                    fill((y * Width) + x);
                }
            }
        }
    }

    static bool AreMixed(ZVCUnitClient one, ZVCUnitClient other) =>
        one.IsATeam() != other.IsATeam() && Vector3.Distance(one.BodyPoint, other.BodyPoint) < Within;

    void CountBars(List<ZVCUnitClient> units)
    {
        List<Rect> boxes =
        [
            .. units
                .Select(static unit => unit.GetObjectUnitHyper().Parent!)
                .Where(static gauge => gauge.IsActive)
                .Select(static gauge => Union(BoxesOf(gauge))),
        ];
        bars += boxes.Count;
        touchingBars += boxes.Count(one => boxes.Exists(other => other != one && IsTouching(one, other)));
    }

    static IEnumerable<Rect> BoxesOf(SceneObject gauge) =>
        new[] { "UNIT_LEVEL", "UNIT_GAGE_PANEL" }
            .Select(name => gauge.Find(name)!)
            .Where(static part => part.IsActive)
            .Select(static part =>
            {
                var corners = new Vector3[4];
                part.GetWorldCorners(corners);
                var (min, max) = (corners[0].AsVector4().AsVector2(), corners[2].AsVector4().AsVector2());
                return new Rect(min, max - min);
            });

    static Rect Union(IEnumerable<Rect> boxes) =>
        boxes.Aggregate(
            static (one, other) =>
            {
                var min = Vector2.Min(one.Min, other.Min);
                return new Rect(min, Vector2.Max(one.Max, other.Max) - min);
            }
        );

    static bool IsTouching(Rect one, Rect other) =>
        one.Min.X < other.Max.X && other.Min.X < one.Max.X && one.Min.Y < other.Max.Y && other.Min.Y < one.Max.Y;
}
