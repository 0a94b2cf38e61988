/*
 * Tests whether a pointer at the button's centre would reach it, by projecting the centre to the
 * screen and hit-testing there. The event built for the test goes back to the caller, who can pass
 * it to the click handlers.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Keys press only what a finger could press: a button that is in sight and that nothing covers.</summary>
static class ButtonReach
{
    public static bool IsOpen(SceneObject button, [NotNullWhen(true)] out PointerEventData? eventData)
    {
        var center = button.GetCenterWorldPos();
        var camera = ZVCCamera.GetSubUICamera() is { IsDestroyed: false } subUI ? subUI : Canvas.Of(button)?.Camera;
        // With no camera, the world centre itself serves as the screen point.
        var point = camera?.WorldToScreen(center) ?? center;
        eventData = new PointerEventData { Position = new Vector2(point.X, point.Y) };
        eventData.HitObject = PointerEvents.HitAt(eventData.Position);
        return IsOnOrBelow(eventData.HitObject, button);
    }

    /// <summary>
    /// Climbs the parents, so a hit on a child of the button counts; hitting nothing gives false.
    /// </summary>
    static bool IsOnOrBelow(SceneObject? hit, SceneObject button)
    {
        for (; hit is not null; hit = hit.Parent)
        {
            if (ReferenceEquals(hit, button))
            {
                return true;
            }
        }

        return false;
    }
}
