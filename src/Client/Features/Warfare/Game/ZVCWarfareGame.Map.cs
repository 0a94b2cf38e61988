using System.Numerics;

namespace Veltrane.Client;

// Where things lie, and the camera over them.
public sealed partial class ZVCWarfareGame
{
    public Vector3 PositionOf(int tileIndex) => m_listUnitPos.ElementAtOrDefault(tileIndex);

    void DoWhenMapSizeCalculated()
    {
        // TODO(ZVCWarfareGame): as many columns as the map has, the tiles' places and the camera's bounds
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
}
