namespace Veltrane.Engine;

/// <summary>
/// Sorts all that stands below its object by layer, order and depth, and is one block for everything around it: the battle world below
/// a canvas, or figures whose parts must not mix with others.
/// </summary>
public sealed class SortingGroup : Drawable
{
    public override bool DrawsSubtree => true;

    public override void Draw(DrawList list, in Color tint)
    {
        // Below a canvas the opacity is in the tint already.
        var alpha = GetComponent<OpacityGroup>() is { IsRunning: true } group && Canvas.Of(Object) is null ? group.Alpha : 1;
        if (Camera.Current is { } camera)
        {
            DrawOrder.CollectBelow(this, camera, list, tint.WithAlpha(tint.A * alpha));
        }
    }
}
