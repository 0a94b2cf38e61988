using System.Numerics;

namespace Veltrane.Client;

// Where things lie, and the camera over them.
public sealed partial class ZVCWarfareGame
{
    const float IntroTime = 1.3f;

    static readonly Vector3 CameraTilt = new(-20, 0, 0);

    /// <summary>Farther away on a screen that is taller than the layouts.</summary>
    static float FinalCameraDistance => (int)(-798 * ((Math.Max(1, (float)Screen.Height / 1080) * 0.5f) + 0.5f));

    Routine? m_CamTrack;

    public Vector3 PositionOf(int tileIndex) => m_listUnitPos.ElementAtOrDefault(tileIndex);

    void DoWhenMapSizeCalculated(ZVMWarfareMapTemplet map)
    {
        // TODO(ZVCWarfareGame): the camera's bounds
        m_NUM_WARFARE_TILE_Panel.Columns = map.m_MapSizeX;
        m_tileMgr.SetTileActive(map.TileCount);
        m_listUnitPos.Clear();
        var cell = m_NUM_WARFARE_TILE_Panel.CellSize;
        foreach (var tile in map.Tiles)
        {
            m_listUnitPos.Add(
                new((tile.position.X - ((map.m_MapSizeX - 1) / 2f)) * cell.X, (((map.m_MapSizeY - 1) / 2f) - tile.position.Y) * cell.Y, 0)
            );
        }

        m_NUM_WARFARE_TILE_Panel.Object.SizeDelta = new(map.m_MapSizeX * cell.X, map.m_MapSizeY * cell.Y);
    }

    void SetBG(bool bReadyBG, bool bStart)
    {
        // TODO(ZVCWarfareGame): the place behind the map, from the warfare's row
    }

    /// <summary>The camera flies in over the map that waits for squads.</summary>
    void SetCameraIntro()
    {
        ZVCCamera.SetPos(m_CameraIntroPos, bTrackingStop: true, bForce: true);
        ZVCCamera.GetTrackingPos().SetTracking(0, -344, FinalCameraDistance, IntroTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        Tilt(m_CameraIntroRot);
        ZVCCamera.GetTrackingRotation().SetTracking(CameraTilt.X, CameraTilt.Y, CameraTilt.Z, IntroTime, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    static void SetCamDefaultWhenPlaying(float time, TRACKING_DATA_TYPE curve) =>
        ZVCCamera.GetTrackingPos().SetTracking(0, -308, FinalCameraDistance, time, curve);

    /// <summary>For a map that is entered again.</summary>
    static void SetCameraAtOnce()
    {
        ZVCCamera.SetPos(0, -308, FinalCameraDistance, bTrackingStop: true, bForce: true);
        Tilt(CameraTilt);
    }

    static void Tilt(Vector3 angles) => ZVCCamera.GetTrackingRotation().SetNowValue(angles.X, angles.Y, angles.Z);

    /// <summary>Follows a unit to where it goes, and steps back.</summary>
    void CamTrackMovingUnit(Vector3 to)
    {
        StopCamTrackMovingUnit();
        ZVCCamera
            .GetTrackingPos()
            .SetTracking(to.X, to.Y + CAM_Y_OFFSET_FOR_UNIT, FinalCameraDistance + 50, MOVE_TIME, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_CamTrack = StartRoutine(After(MOVE_TIME, waitsInPause: true, ZoomOut));

        static void ZoomOut() =>
            ZVCCamera
                .GetTrackingPos()
                .SetTracking(ZVCCamera.GetPosNowX(), ZVCCamera.GetPosNowY(), FinalCameraDistance, 1.35f, TRACKING_DATA_TYPE.TDT_SLOWER);
    }

    /// <summary>The camera keeps to what it was after.</summary>
    void StopCamTrackMovingUnit() => m_CamTrack?.Stop();

    void PlayWarfareOnGoingMusic()
    {
        // TODO(ZVCWarfareGame): from the warfare's row
    }
}
