using System.Numerics;

namespace Veltrane.Client;

/// <remarks>A full-screen screen may have a picture far behind it, past which the camera drifts.</remarks>
public abstract partial class ZVCUIBase
{
    /// <summary>None: no background.</summary>
    public virtual Sprite? GetBackgroundSprite() => null;

    /// <summary>Width, height and depth.</summary>
    public virtual Vector3 GetBackgroundDimension() => new(1024, 1024, 2000);

    public virtual Color GetBackgroundColor() => Color.White;

    /// <summary>Every frame while the screen is the current one and has a background.</summary>
    public virtual void UpdateCamera()
    {
        if (!ZVCCamera.IsTrackingCameraPos())
        {
            ZVCCamera.TrackingPos(10, Between(-50, 50), Between(-50, 50), Between(-1000, -900));
        }
    }

    public void OnDragBackground(PointerEventData eventData)
    {
        var x = Math.Clamp(ZVCCamera.GetPosNowX() + (eventData.Delta.X * -10), -100, 100);
        var y = Math.Clamp(ZVCCamera.GetPosNowY() + (eventData.Delta.Y * -10), -100, 100);
        ZVCCamera.TrackingPos(1, x, y, -1);
    }

    static float Between(float low, float high) => float.Lerp(low, high, Random.Shared.NextSingle());
}
