namespace Veltrane.Engine;

/// <summary>Draws the figure that the <see cref="SkeletonAnimation"/> on its object moves.</summary>
public sealed class SkeletonRenderer : Drawable
{
    SkeletonAnimation? moved;

    public override Bounds WorldBounds =>
        Animation?.Skeleton is { } skeleton ? SkeletonMesh.BoundsOf(skeleton).Transform(Object.WorldMatrix) : Bounds.Empty;

    SkeletonAnimation? Animation => moved is { IsDestroyed: false } ? moved : moved = GetComponent<SkeletonAnimation>();

    public override void Draw(DrawList list, in Color tint)
    {
        if (Animation is { Skeleton: { } skeleton } animation)
        {
            var material = Material is { } own && animation.MaterialOverrides.TryGetValue(own, out var other) ? other : Material;
            SkeletonMesh.Draw(list, skeleton, Object.WorldMatrix, 1, material, Color * tint);
        }
    }
}
