using System.Numerics;

namespace Veltrane.Client;

// The camera looks up at the map from below, by 20 degrees.
public sealed partial class ZVCWarfareGame
{
    const float IntroTime = 1.3f;
    const float ZoomOutTime = 1.35f;

    /// <summary>Where the camera hangs over a map that it sees as a whole: lower as long as the top bar is there.</summary>
    const float ReadyHeight = -344;
    const float PlayHeight = -308;

    /// <summary>The map follows the hand by this much, and comes to rest a second later.</summary>
    const float DragFactor = -10;

    static readonly Vector3 CameraTilt = new(-20, 0, 0);

    Routine? m_CamTrack;

    /// <summary>The camera still flies in: the hand has to wait.</summary>
    bool m_bPlayingIntro;

    /// <summary>A map of up to 6 by 3 tiles is best seen as a whole: elsewhere its rows would lie under the HUD.</summary>
    bool FitsScreen => m_rtCamBound is { Width: < 1200, Height: < 340 };

    /// <summary>Farther away on a screen that is taller than the layouts.</summary>
    static float FinalCameraDistance => (int)(-798 * ((Math.Max(1, (float)Screen.Height / 1080) * 0.5f) + 0.5f));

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
        var rest = Resting(ReadyHeight);
        ZVCCamera.GetTrackingPos().SetTracking(rest.X, rest.Y, FinalCameraDistance, IntroTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        Tilt(m_CameraIntroRot);
        ZVCCamera.GetTrackingRotation().SetTracking(CameraTilt.X, CameraTilt.Y, CameraTilt.Z, IntroTime, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    void SetCamDefaultWhenPlaying(float time, TRACKING_DATA_TYPE curve)
    {
        var rest = Resting(PlayHeight);
        ZVCCamera.GetTrackingPos().SetTracking(rest.X, rest.Y, FinalCameraDistance, time, curve);
    }

    /// <summary>Over the middle of the map, or, where that is too large for the screen, over the player's squads and landing points.</summary>
    Vector2 Resting(float height)
    {
        var places = FitsScreen ? [] : OwnTiles().Select(tile => OnBoard(PositionOf(tile))).ToList();
        return places.Count == 0
            ? new(0, height)
            : Bound(places.Average(static place => place.X), places.Average(static place => place.Y) + CAM_Y_OFFSET_FOR_UNIT);
    }

    IEnumerable<int> OwnTiles()
    {
        var squads = m_unitMgr.Units.Where(static unit => unit.IsOurs).Select(static unit => unit.TileIndex).ToList();
        return squads.Count > 0 || Rules?.MapTemplet is not { } map
            ? squads
            : map.Tiles.Select(static tile => (int)tile.position.Index).Where(tile => map.GetDivePointIndex(tile) >= 0);
    }

    Vector2 Bound(float x, float y) => Vector2.Clamp(new(x, y), m_rtCamBound.Min, m_rtCamBound.Max);

    /// <summary>For a map that is entered again.</summary>
    void SetCameraAtOnce()
    {
        var rest = Resting(PlayHeight);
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
            .SetTracking(
                target.X,
                target.Y + CAM_Y_OFFSET_FOR_UNIT,
                FinalCameraDistance + 50,
                MOVE_TIME,
                TRACKING_DATA_TYPE.TDT_SLOWER
            );
        m_CamTrack = StartRoutine(After(MOVE_TIME, waitsInPause: true, ZoomOut));

        void ZoomOut()
        {
            if (FitsScreen)
            {
                SetCamDefaultWhenPlaying(ZoomOutTime, TRACKING_DATA_TYPE.TDT_SLOWER);
                return;
            }

            ZVCCamera
                .GetTrackingPos()
                .SetTracking(
                    ZVCCamera.GetPosNowX(),
                    ZVCCamera.GetPosNowY(),
                    FinalCameraDistance,
                    ZoomOutTime,
                    TRACKING_DATA_TYPE.TDT_SLOWER
                );
        }
    }

    /// <summary>The camera keeps to what it was after.</summary>
    void StopCamTrackMovingUnit() => m_CamTrack?.Stop();

    void OnDragByInstance(PointerEventData drag)
    {
        if (!m_bPlayingIntro)
        {
            var target = Bound(
                ZVCCamera.GetPosNowX() + (drag.Delta.X * DragFactor),
                ZVCCamera.GetPosNowY() + (drag.Delta.Y * DragFactor)
            );
            ZVCCamera.TrackingPos(1, target.X, target.Y, ZVCCamera.GetPosNowZ());
        }
    }
}
