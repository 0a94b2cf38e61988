using System.Numerics;

namespace Veltrane.Client;

// By its shape the room knows what lies before what.
public partial class ZVCOfficeFuniture
{
    public virtual void InvalidateWorldRect() { }

    /// <param name="bFurnitureOnly">Without the footprint. Whoever uses the piece counts in any case.</param>
    public Rect GetWorldRect(bool bFurnitureOnly)
    {
        var rect = GetFurnitureRect();
        if (!bFurnitureOnly)
        {
            rect = rect.Union(m_rtFloor.GetWorldRect());
        }

        return InteractingCharacter is { PlayingInteractionAnimation: true } user ? rect.Union(user.GetWorldRect()) : rect;
    }

    public virtual Rect GetFurnitureRect() =>
        (m_bInvert && m_rtInverse is not null ? m_rtInverse : m_rtFuniture ?? m_rtFloor).GetWorldRect();

    /// <summary>The diagonal of the footprint that is the more level one, from left to right, longer by so much at both ends.</summary>
    public (Vector3 Left, Vector3 Right) GetHorizonalLine(float extend)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        m_rtFloor.GetWorldCorners(corners);
        var isFirst = MathF.Abs(corners[0].X - corners[2].X) > MathF.Abs(corners[1].X - corners[3].X);
        var (one, other) = isFirst ? (corners[0], corners[2]) : (corners[1], corners[3]);
        var (left, right) = one.X < other.X ? (one, other) : (other, one);
        var beyond = extend == 0 ? Vector3.Zero : Vector3.Normalize(right - left) * extend;
        return (left - beyond, right + beyond);
    }

    /// <summary>The depths of the footprint; more is farther away.</summary>
    public (float Min, float Max) GetZMinMax()
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        m_rtFloor.GetWorldCorners(corners);
        return (
            Math.Min(Math.Min(corners[0].Z, corners[1].Z), Math.Min(corners[2].Z, corners[3].Z)),
            Math.Max(Math.Max(corners[0].Z, corners[1].Z), Math.Max(corners[2].Z, corners[3].Z))
        );
    }

    public void GetWorldInfo(out float zMin, out float zMax, out Vector3 xMinPos, out Vector3 xMaxPos)
    {
        (zMin, zMax) = GetZMinMax();
        (xMinPos, xMaxPos) = GetHorizonalLine(0);
    }
}
