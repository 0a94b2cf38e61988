using System.Numerics;

namespace Veltrane.Client;

/// <summary>As wide as its parent, and all within it larger where there is more height than it was drawn for.</summary>
public sealed class TallFit : Component
{
    public float Height;
    public float MostScale = 1;

    protected override void OnActivated() => OnFrame();

    protected override void OnFrame()
    {
        if (Object.Parent is { Size: { X: > 0 } room })
        {
            var scale = Math.Clamp(room.Y / Height, 1, MostScale);
            Object.LocalScale = new Vector3(scale, scale, 1);
            Object.SizeDelta = new Vector2(room.X / scale, Height);
        }
    }
}
