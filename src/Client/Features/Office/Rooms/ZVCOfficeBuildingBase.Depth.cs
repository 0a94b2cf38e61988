using System.Numerics;

namespace Veltrane.Client;

// What lies before what. The pictures are flat and stand on a tilted floor, so a long sofa may be partly before and partly behind
// somebody: no single depth tells, only a look at both.
public abstract partial class ZVCOfficeBuildingBase
{
    readonly List<FloorObject> m_lstTransformBuffer = [];
    readonly List<FloorObject> sortedObjects = [];
    readonly Dictionary<SceneObject, SceneObject> lifted = [];
    readonly ZVCTopologicalSort<FloorObject> sorter;
    int lastArrangement;

    /// <summary>The front corner of the room, from which distances are measured.</summary>
    Vector3 BottomPoint;

    protected ZVCOfficeBuildingBase() => sorter = new(GetRelation);

    /// <summary>Costs next to nothing while nobody moves.</summary>
    public void SortFloorObjects()
    {
        var standing = trFloorFunitureRoot.Children;
        var arrangement = GetArrangement(standing);
        if (arrangement == lastArrangement)
        {
            return;
        }

        BottomPoint = BottomMostPoint();
        Measure(standing);
        if (sorter.DoSort(m_lstTransformBuffer, sortedObjects))
        {
            var place = 0;
            foreach (var sorted in sortedObjects)
            {
                PutAt(place++, sorted.Object, standing);
                if (lifted.TryGetValue(sorted.Object, out var before))
                {
                    PutAt(place++, before, standing);
                }
            }
        }

        lastArrangement = GetArrangement(standing);
    }

    /// <summary>Whoever uses a piece is part of it. What lies before him comes right after both.</summary>
    void Measure(IReadOnlyList<SceneObject> standing)
    {
        lifted.Clear();
        foreach (var piece in standing)
        {
            if (piece.GetComponent<ZVCOfficeFuniture>()?.LiftedBefore is { } before)
            {
                lifted[piece] = before;
            }
        }

        var count = 0;
        foreach (var target in standing)
        {
            if (lifted.ContainsValue(target))
            {
                continue;
            }

            if (count == m_lstTransformBuffer.Count)
            {
                m_lstTransformBuffer.Add(new());
            }

            m_lstTransformBuffer[count++].Measure(target);
        }

        m_lstTransformBuffer.RemoveRange(count, m_lstTransformBuffer.Count - count);
    }

    /// <summary>Most stand where they stood, and are not touched: a change in the tree costs.</summary>
    static void PutAt(int place, SceneObject target, IReadOnlyList<SceneObject> standing)
    {
        if (!ReferenceEquals(standing[place], target))
        {
            target.SiblingIndex = place;
        }
    }

    public Vector3 BottomMostPoint()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        m_Floor.Object.GetWorldCorners(corners);
        return corners[0];
    }

    /// <summary>Another number whenever the order may have become another one.</summary>
    static int GetArrangement(IReadOnlyList<SceneObject> standing)
    {
        var hash = new HashCode();
        for (var i = 0; i < standing.Count; i++)
        {
            hash.Add(standing[i].GetHashCode());
            hash.Add(standing[i].PlaceVersion);
        }

        return hash.ToHashCode();
    }

    (bool, int) GetRelation(FloorObject a, FloorObject b) => (!ISApart(a, b), FullComparer(a, b));

    /// <summary>Whether the two stand so far apart that neither can cover the other.</summary>
    static bool ISApart(FloorObject a, FloorObject b) =>
        (a.Kind, b.Kind) switch
        {
            (FloorObjectKind.Other, FloorObjectKind.Furniture) => IsFurniturePointApart(b, a),
            (FloorObjectKind.Furniture, FloorObjectKind.Other) => IsFurniturePointApart(a, b),
            (FloorObjectKind.Other, _) or (_, FloorObjectKind.Other) => true,
            _ => a.WorldRect.Intersect(b.WorldRect).IsEmpty,
        };

    static bool IsFurniturePointApart(FloorObject funA, FloorObject b) =>
        b.Position.Z < funA.Near || b.Position.Z > funA.Far || b.Position.X < funA.Left.X || b.Position.X > funA.Right.X;

    /// <summary>Positive where the first one is nearer, negative where it is behind the second.</summary>
    int FullComparer(FloorObject a, FloorObject b) =>
        (a.Kind == FloorObjectKind.Furniture, b.Kind == FloorObjectKind.Furniture) switch
        {
            (true, true) => FurnitureComparer(a, b),
            (true, false) => GetPointIsBehindFurniture(b.Position, a, BottomPoint) ? 1 : -1,
            (false, true) => GetPointIsBehindFurniture(a.Position, b, BottomPoint) ? -1 : 1,
            _ => b.Position.Z.CompareTo(a.Position.Z),
        };

    int FurnitureComparer(FloorObject a, FloorObject b)
    {
        if (a.Near > b.Far)
        {
            return -1;
        }

        if (b.Near > a.Far)
        {
            return 1;
        }

        var order = CompareFurnitureLines(a, b);
        return order != 0 ? order : GetSquaredDistanceFromPoint(b, BottomPoint).CompareTo(GetSquaredDistanceFromPoint(a, BottomPoint));
    }

    /// <summary>What stands lower on the screen, where both are, is nearer.</summary>
    static int CompareFurnitureLines(FloorObject a, FloorObject b)
    {
        var (from, to) = (Math.Max(a.Left.X, b.Left.X), Math.Min(a.Right.X, b.Right.X));
        return from >= to
            ? Math.Min(b.Left.Y, b.Right.Y).CompareTo(Math.Min(a.Left.Y, a.Right.Y))
            : Math.Min(HeightAt(b, from), HeightAt(b, to)).CompareTo(Math.Min(HeightAt(a, from), HeightAt(a, to)));

        static float HeightAt(FloorObject piece, float x) =>
            piece.Left.Y + ((piece.Right.Y - piece.Left.Y) / (piece.Right.X - piece.Left.X) * (x - piece.Left.X));
    }

    static bool GetPointIsBehindFurniture(Vector3 point, FloorObject furniture, Vector3 basePoint) =>
        GetPointIsBehindLine(point, furniture.Left, furniture.Right, basePoint);

    /// <summary>Beyond the line, as seen from the base.</summary>
    static bool GetPointIsBehindLine(Vector3 point, Vector3 lineStart, Vector3 lineEnd, Vector3 basePoint) =>
        LineToPointDistanceSquared(lineStart, lineEnd, basePoint)
        < LineToPointDistanceSquared(point, point + (lineEnd - lineStart), basePoint);

    /// <summary>The squared distance from the line as if it had no ends.</summary>
    static float LineToPointDistanceSquared(Vector3 lineStart, Vector3 lineEnd, Vector3 point) =>
        DistanceSquared(lineStart, lineEnd, point, float.NegativeInfinity, float.PositiveInfinity);

    static float GetSquaredDistanceFromPoint(FloorObject furniture, Vector3 point) =>
        DistanceSquared(furniture.Left, furniture.Right, point, 0, 1);

    static float DistanceSquared(Vector3 lineStart, Vector3 lineEnd, Vector3 point, float first, float last)
    {
        var way = lineEnd - lineStart;
        var length = way.LengthSquared();
        var part = length == 0 ? 0 : Math.Clamp(Vector3.Dot(point - lineStart, way) / length, first, last);
        return Vector3.DistanceSquared(point, lineStart + (way * part));
    }
}
