using System.Numerics;

namespace Veltrane.Client;

/// <summary>Pins its object to a point of the screen, whatever its parents do.</summary>
public sealed class ZVCUIComScreenPosConstraint : Component
{
    /// <summary>Parts of the screen's size, from its lower left corner.</summary>
    public Vector2 relativePosition;

    /// <summary>Pixels.</summary>
    public Vector2 offset;

    public void SetPosition()
    {
        if (
            ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontCanvas) is { } plane
            && ScreenPoints.TryToWorld(plane, (relativePosition * Screen.Size) + offset, ZVCCamera.GetSubUICamera(), out var place)
        )
        {
            Object.Position = place;
        }
    }

    protected override void OnLateFrame() => SetPosition();
}
