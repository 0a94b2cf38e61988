using System.Numerics;

namespace Veltrane.Client;

/// <summary>Turns what the pointer does to the scenes' backgrounds, the field and the cards into calls of those who decide.</summary>
public static partial class ZVCSystemEvent
{
    /// <summary>The camera moves so many units for a pixel of the drag, and so far from the middle.</summary>
    const float BackgroundDragPace = 10;
    const float BackgroundDragReach = 100;

    public static void UI_BACK_TO_SCEN_HOME() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, false);

    public static void UI_SCEN_BG_DRAG(PointerEventData e)
    {
        var wanted = new Vector2(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY()) - (e.Delta * BackgroundDragPace);
        var target = Vector2.Clamp(wanted, new(-BackgroundDragReach), new(BackgroundDragReach));
        ZVCCamera.TrackingPos(fTrackingTime: 1, target.X, target.Y, fZ: -1);
    }
}
