using System.Numerics;

namespace Veltrane.Client;

/// <summary>Fills its parent, and makes all within it smaller where the window is too narrow for the HUD's rows.</summary>
public sealed class HudFit : Component
{
    public float LeastWidth = 1920;

    protected override void OnActivated() => OnFrame();

    protected override void OnFrame()
    {
        if (Object.Parent is { Size: { X: > 0 } room })
        {
            var scale = Math.Min(room.X / LeastWidth, 1);
            Object.LocalScale = new Vector3(scale, scale, 1);
            Object.SizeDelta = room / scale;
        }
    }
}
