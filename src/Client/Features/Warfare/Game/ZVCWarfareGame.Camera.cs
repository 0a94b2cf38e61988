using System.Numerics;

namespace Veltrane.Client;

// The camera looks up at the map from below, by 20 degrees.
public sealed partial class ZVCWarfareGame
{
    const float IntroTime = 1.3f;
    const float ZoomOutTime = 1.35f;

    /// <summary>How much lower the camera hangs as long as the top bar is there.</summary>
    const float BelowTopBar = 36;

    /// <summary>The map follows the hand by this much, and comes to rest a second later.</summary>
    const float DragFactor = -10;

    static readonly Vector3 CameraTilt = new(-20, 0, 0);

    Routine? m_CamTrack;

    /// <summary>The camera still flies in: the hand has to wait.</summary>
    bool m_bPlayingIntro;

    /// <summary>By which share the screen is taller than the layouts; a third at 4:3.</summary>
    static float ExtraHeight => Math.Max(0, (1920f / 1080 / Screen.Aspect) - 1);

    static float FinalCameraDistance => (int)(-798 * (1 + (ExtraHeight * 0.5f)));

    /// <summary>How near the camera comes to the outer tiles by itself, so that the screen stays full. The hand may take it to them.</summary>
    static Vector2 ScreenEdge => new(600, 170 + (640 * ExtraHeight));

    /// <summary>What a taller screen adds is sky: the nearest row keeps clear of the HUD.</summary>
    static Vector2 BelowSky => new(0, 270 * ExtraHeight);

    /// <summary>Enemies and goals may lie where the resting camera does not look.</summary>
    public bool IsLargerThanScreen => m_rtCamBound.Width > 2 * ScreenEdge.X || m_rtCamBound.Height > 2 * ScreenEdge.Y;

    protected override void OnFrame()
    {
        base.OnFrame();
        m_bPlayingIntro &= ZVCCamera.GetTrackingPos().IsTracking();
    }

    /// <summary>The camera flies in over the map that waits for squads.</summary>
    void SetCameraIntro()
    {
        m_bPlayingIntro = true;
        ZVCCamera.SetPos(m_CameraIntroPos, bTrackingStop: true, bForce: true);
        var rest = Resting(BelowTopBar);
        ZVCCamera.GetTrackingPos().SetTracking(rest.X, rest.Y, FinalCameraDistance, IntroTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        Tilt(m_CameraIntroRot);
        ZVCCamera.GetTrackingRotation().SetTracking(CameraTilt.X, CameraTilt.Y, CameraTilt.Z, IntroTime, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    void SetCamDefaultWhenPlaying(float time, TRACKING_DATA_TYPE curve)
    {
        var rest = Resting(0);
        ZVCCamera.GetTrackingPos().SetTracking(rest.X, rest.Y, FinalCameraDistance, time, curve);
    }

    /// <summary>From where the enemies went, back to the squads that wait for an order.</summary>
    void ReturnToSquads()
    {
        StopCamTrackMovingUnit();
        SetCamDefaultWhenPlaying(ZoomOutTime, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    /// <summary>Over the player's squads and landing points, as far as the map goes on around them.</summary>
    Vector2 Resting(float lowered)
    {
        var (sum, count) = (Vector2.Zero, 0);
        foreach (var tile in OwnTiles())
        {
            var place = OnBoard(PositionOf(tile));
            (sum, count) = (sum + new Vector2(place.X, place.Y), count + 1);
        }

        var middle = sum / Math.Max(count, 1);
        return OverMap(middle + new Vector2(0, CAM_Y_OFFSET_FOR_UNIT) - BelowSky) - new Vector2(0, lowered);
    }

    /// <summary>A map that the screen holds is seen as a whole: elsewhere its rows would lie under the HUD.</summary>
    Vector2 OverMap(Vector2 wanted)
    {
        var edge = Vector2.Min(ScreenEdge, m_rtCamBound.Size / 2);
        return Vector2.Clamp(wanted, m_rtCamBound.Min + edge - BelowSky, m_rtCamBound.Max - edge - BelowSky);
    }

    IEnumerable<int> OwnTiles()
    {
        var squads = m_unitMgr.Units.Where(static unit => unit.IsOurs).Select(static unit => unit.TileIndex).ToList();
        return squads.Count > 0 || Rules?.MapTemplet is not { } map
            ? squads
            : map.Tiles.Select(static tile => (int)tile.position.Index).Where(tile => map.GetDivePointIndex(tile) >= 0);
    }

    Vector2 Bound(float x, float y) => Vector2.Clamp(new(x, y), m_rtCamBound.Min, m_rtCamBound.Max);

    /// <summary>Places the camera at once, for a map that is entered again.</summary>
    void SetCameraAtOnce()
    {
        var rest = Resting(0);
        ZVCCamera.SetPos(rest.X, rest.Y, FinalCameraDistance, bTrackingStop: true, bForce: true);
        Tilt(CameraTilt);
    }

    static void Tilt(Vector3 angles) => ZVCCamera.GetTrackingRotation().SetNowValue(angles.X, angles.Y, angles.Z);

    /// <summary>Follows a unit to where it goes, and steps back.</summary>
    void CamTrackMovingUnit(Vector3 to)
    {
        StopCamTrackMovingUnit();
        var target = OnBoard(to);
        ZVCCamera
            .GetTrackingPos()
            .SetTracking(target.X, target.Y + CAM_Y_OFFSET_FOR_UNIT, FinalCameraDistance + 50, MOVE_TIME, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_CamTrack = StartRoutine(After(MOVE_TIME, waitsInPause: true, SetCamZoomOut));
    }

    /// <summary>Zooms out from what the camera has followed or watched.</summary>
    void SetCamZoomOut()
    {
        var rest = OverMap(new(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY()));
        ZVCCamera.GetTrackingPos().SetTracking(rest.X, rest.Y, FinalCameraDistance, ZoomOutTime, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    /// <summary>Cancels the zoom out that would follow the movement.</summary>
    void StopCamTrackMovingUnit() => m_CamTrack?.Stop();

    void OnDragByInstance(PointerEventData drag)
    {
        if (!m_bPlayingIntro)
        {
            var target = Bound(ZVCCamera.GetPosNowX() + (drag.Delta.X * DragFactor), ZVCCamera.GetPosNowY() + (drag.Delta.Y * DragFactor));
            ZVCCamera.TrackingPos(1, target.X, target.Y, ZVCCamera.GetPosNowZ());
        }
    }
}
