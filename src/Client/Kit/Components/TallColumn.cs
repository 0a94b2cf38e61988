using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// For screens with a figure at the left and a column at the right. In windows taller than they were drawn for, what hangs at the right
/// edge is larger, and what ends beside it gives way.
/// </summary>
public sealed class TallColumn : Component
{
    const float Height = 1080;

    /// <summary>Then the left still has room for a figure and its name.</summary>
    const float MostScale = 1.2f;

    /// <summary>Of the column, as it is now.</summary>
    [NotInLayout]
    public float Scale { get; private set; } = 1;

    protected override void OnActivated() => OnFrame();

    protected override void OnFrame()
    {
        var wanted = Math.Clamp(Object.Size.Y / Height, 1, MostScale);
        if (wanted == Scale)
        {
            return;
        }

        var change = wanted / Scale;
        Scale = wanted;
        foreach (var child in Object.Children)
        {
            if (child.AnchorMin.X == 1)
            {
                child.LocalScale *= new Vector3(change, change, 1);
                child.AnchoredPosition *= change;
            }
            else if (child.AnchorMin.X < child.AnchorMax.X)
            {
                child.OffsetMax *= new Vector2(change, 1);
            }
        }
    }
}
