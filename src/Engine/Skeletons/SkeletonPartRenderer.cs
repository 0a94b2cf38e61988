namespace Veltrane.Engine;

/// <summary>Draws a run of a figure's slots, at its own place in the drawing order.</summary>
public sealed class SkeletonPartRenderer : Drawable
{
    public SkeletonAnimation Figure = null!;

    /// <summary>The first slot that is drawn; empty: from the back.</summary>
    public string From { get; set; } = "";

    /// <summary>The first slot that is no longer drawn; empty: to the front.</summary>
    public string Before { get; set; } = "";

    public override void Draw(DrawList list, in Color tint)
    {
        if (Figure is { IsDestroyed: false, Skeleton: { } skeleton })
        {
            var (start, end) = (PlaceOf(skeleton.Data, From) ?? 0, PlaceOf(skeleton.Data, Before) ?? skeleton.Data.DrawOrder.Length);
            SkeletonMesh.Draw(list, skeleton, Figure.Object.WorldMatrix, 1, Material, Color * tint, start..Math.Max(start, end));
        }
    }

    static int? PlaceOf(SkeletonData data, string slot)
    {
        for (var i = 0; i < data.DrawOrder.Length; i++)
        {
            if (data.Slots[data.DrawOrder[i]].Name == slot)
            {
                return i;
            }
        }

        return null;
    }
}
