/*
 * Finds the SkeletonAnimation on its own object and draws that skeleton once for each area
 * SpriteMask counts, clipped to the area. Without a skeleton nothing is drawn and the bounds are
 * empty.
 */
namespace Veltrane.Engine;

/// <summary>Draws the figure that the <see cref="SkeletonAnimation"/> on its object moves.</summary>
public sealed class SkeletonRenderer : Drawable
{
    SkeletonAnimation? moved;

    public MaskInteraction MaskInteraction { get; set; }

    public override Bounds WorldBounds => LocalBounds.Transform(Object.WorldMatrix);

    /// <summary>What the pictures cover, in the object's own coordinates.</summary>
    public Bounds LocalBounds => Animation?.Skeleton is { } skeleton ? SkeletonMesh.BoundsOf(skeleton) : Bounds.Empty;

    /// <summary>
    /// Kept after the first lookup and sought again once the kept one is destroyed; while none is
    /// found, each access searches anew.
    /// </summary>
    SkeletonAnimation? Animation => moved is { IsDestroyed: false } ? moved : moved = GetComponent<SkeletonAnimation>();

    public override void Draw(DrawList list, in Color tint)
    {
        if (Animation is { Skeleton: { } skeleton } animation)
        {
            // An override counts only where this renderer has a material and that material is a
            // key among the overrides.
            var material = Material is { } own && animation.MaterialOverrides.TryGetValue(own, out var other) ? other : Material;
            for (var i = 0; i < SpriteMask.CountAreas(MaskInteraction); i++)
            {
                // Null draws without a clip, so push and pop hang on the same test.
                var area = SpriteMask.GetArea(MaskInteraction, i);
                if (area is not null)
                {
                    list.PushClip(area.Value);
                }

                SkeletonMesh.Draw(list, skeleton, Object.WorldMatrix, 1, material, Color * tint);
                if (area is not null)
                {
                    list.PopClip();
                }
            }
        }
    }
}
