using System.Numerics;

namespace Veltrane.Client;

// Where things lie, and the camera over them.
public sealed partial class ZVCWarfareGame
{
    const float FinalCameraDistance = -1000; // TODO(ZVCWarfareGame): by the map's size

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

    void SetCameraIntro()
    {
        // TODO(ZVCWarfareGame): the camera flies in over the map that waits for squads
    }

    void SetCamDefaultWhenPlaying(float time, TRACKING_DATA_TYPE curve)
    {
        // TODO(ZVCWarfareGame): the camera's place in play
    }

    /// <summary>Follows a unit to where it goes.</summary>
    void CamTrackMovingUnit(Vector3 from, Vector3 to)
    {
        // TODO(ZVCWarfareGame): and zooms out again
    }

    void StopCamTrackMovingUnit()
    {
        // TODO(ZVCWarfareGame)
    }

    void PlayWarfareOnGoingMusic()
    {
        // TODO(ZVCWarfareGame): from the warfare's row
    }
}
