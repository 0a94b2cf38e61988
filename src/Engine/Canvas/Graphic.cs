using System.Numerics;

namespace Veltrane.Engine;

/// <summary>The base of what a canvas shows and of what catches pointers there. Full transparency does not stop hits.</summary>
public abstract class Graphic : Drawable
{
    /// <summary>Catches pointer hits within its rectangle.</summary>
    public bool CatchesHits { get; set; } = true;

    public override Bounds WorldBounds
    {
        get
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            Object.GetWorldCorners(corners);
            return Bounds.Empty.Include(corners[0]).Include(corners[1]).Include(corners[2]).Include(corners[3]);
        }
    }

    /// <summary>For graphics that are not hit everywhere: whether this point, in local coordinates and within the rectangle, counts.</summary>
    public virtual bool IsHitAt(Vector2 local) => true;
}
