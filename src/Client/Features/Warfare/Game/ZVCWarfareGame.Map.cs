using System.Numerics;

namespace Veltrane.Client;

// Where things lie, and the place around them.
public sealed partial class ZVCWarfareGame
{
    /// <summary>From the middle of the far row to where the water ends.</summary>
    const float FarWater = 137;

    /// <summary>How far the island's shallows reach beyond the tiles.</summary>
    const float Shallows = 500;

    const float NightFall = 1.6f;

    const string PlaceBundle = "AB_UI_ZVM_UI_WARFARE_TEXTURE";

    /// <summary>Where the camera may go, over the map.</summary>
    Rect m_rtCamBound;

    public Vector3 PositionOf(int tileIndex) => m_listUnitPos.ElementAtOrDefault(tileIndex);

    void DoWhenMapSizeCalculated(ZVMWarfareMapTemplet map)
    {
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
        if (m_listUnitPos is not [var first, .., var last])
        {
            return;
        }

        m_NUM_WARFARE_BG_WARBOX.SizeDelta = new(last.X - first.X + Shallows, first.Y - last.Y + Shallows);
        m_Horizon.LocalPosition = new(0, OnBoard(first + new Vector3(0, FarWater, 0)).Y, 0);
        var (upperLeft, lowerRight) = (OnBoard(first), OnBoard(last));
        m_rtCamBound = new(upperLeft.X, lowerRight.Y + CAM_Y_OFFSET_FOR_UNIT, lowerRight.X - upperLeft.X, upperLeft.Y - lowerRight.Y);
    }

    /// <summary>For the camera, which knows nothing of the map's own measure.</summary>
    Vector3 OnBoard(Vector3 place) => m_CanvasGroup.Object.ToWorld(place);

    /// <param name="bReadyBG">Dusk, as long as squads are being placed.</param>
    /// <param name="bStart">Night falls before the player's eyes.</param>
    void SetBG(bool bReadyBG, bool bStart)
    {
        Tweens.Stop(m_NUM_WARFARE_BG_A);
        m_NUM_WARFARE_BG_A.Object.SetActive(bReadyBG || bStart);
        m_NUM_WARFARE_BG_B.SetActive(!bReadyBG);
        m_NUM_WARFARE_BG_A.Alpha = 1;
        if (bStart && !bReadyBG)
        {
            m_NUM_WARFARE_BG_A.TweenAlpha(0, NightFall).Then(m_NUM_WARFARE_BG_A.Object.Hide);
        }

        var shore = (bReadyBG ? Rules?.m_WarfareBG_Stop : Rules?.m_WarfareBG_Playing) ?? "";
        if (shore.Length > 0 && ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(PlaceBundle, shore) is { } picture)
        {
            m_lstShore.ForEach(part => part.Sprite = picture);
        }
    }

    void PlayWarfareOnGoingMusic()
    {
        if (FindMusic() is { } music)
        {
            ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: false, 0);
        }
    }

    /// <summary>The map's own, or what was heard last in the story before it.</summary>
    string? FindMusic() =>
        Rules?.m_WarfareBGM is { Length: > 1 } own ? own
        : ZVCCutScenManager.GetCutScenTemple(Rules?.m_CutScenStrIDBefore ?? "")?.GetLastMusicAssetName() is { Length: > 1 } heard ? heard
        : null;
}
