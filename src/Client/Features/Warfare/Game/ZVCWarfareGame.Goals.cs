using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Model.WARFARE_GAME_CONDITION;

namespace Veltrane.Client;

// Goal tiles, and the end of the map.
public sealed partial class ZVCWarfareGame
{
    bool m_bReservedCallNextOrderREQ;
    int m_LastEnterUnitUID;

    void DoWhenUnitMoveEnd(ZVCWarfareGameUnit unit)
    {
        if (unit.IsOurs && m_containerMgr.IsItem(unit.TileIndex))
        {
            PlayGetContainer(unit.TileIndex, bWithEnemy: false);
        }

        if (CheckEnterUnit(unit))
        {
            ShowEndCutWhenOpened();
        }
        else
        {
            SendGetNextOrderREQIfAuto(unit);
        }
    }

    /// <returns>Whether the unit has won the map by getting there.</returns>
    bool CheckEnterUnit(ZVCWarfareGameUnit unit)
    {
        if (
            !unit.IsOurs
            || !m_tileMgr.IsTileLayer2Type(unit.TileIndex, ZVCWarfareGameTile.WARFARE_TILE_LAYER_2_TYPE.WTL2T_WIN_ENTER)
            || GetZVMWarfareGameData() is not { } game
        )
        {
            return false;
        }

        m_LastEnterUnitUID = unit.Data.warfareGameUnitUID;
        return game.warfareGameState == NWGS_RESULT;
    }

    /// <summary>The last cutscene, then the next order, which brings the result.</summary>
    void ShowEndCutWhenOpened()
    {
        if (GetZVMWarfareGameData() is not { warfareGameState: NWGS_RESULT } game)
        {
            return;
        }

        var warfare = ZVMWarfareTemplet.Find(game.warfareTempletID);
        if (
            game.isWinTeamA
            && !ZVCRepeatOperaion.IsRunning
            && warfare is { StageTemplet: { } stage }
            && (ZVCUtil.m_sHsFirstClearWarfare.Contains(game.warfareTempletID) || PlaysCutscenes())
            && ZVCCutScenManager.GetCutScenTemple(warfare.m_CutScenStrIDAfter) is not null
        )
        {
            HideEffects();
            Object.Hide();
            m_ZVCWarfareGameHUD.Close();
            ZVCUICutScenPlayer.Instance?.LoadAndPlay(warfare.m_CutScenStrIDAfter, stage.Key, OnEndCutScenEndWhenOpened);
        }
        else
        {
            OnEndCutScenEndWhenOpened();
        }
    }

    void OnEndCutScenEndWhenOpened()
    {
        Object.Show();
        m_ZVCWarfareGameHUD.Open();
        var id = GetZVMWarfareGameData()?.warfareTempletID ?? 0;
        ZVCUtil.m_sHsFirstClearWarfare.Remove(id);
        switch (ZVMWarfareTemplet.Find(id)?.m_WFWinCondition)
        {
            case WFC_PHASE_TILE_HOLD:
                SendGetNextOrderREQ();
                break;
            case WFC_TILE_ENTER:
                PlayEnterAni();
                break;
        }
    }

    void PlayEnterAni()
    {
        if (m_LastEnterUnitUID < 1)
        {
            return;
        }

        if (m_unitMgr.GetZVCWarfareGameUnit(m_LastEnterUnitUID) is not { } unit)
        {
            Log.Error($"ZVCWarfareGameUnit이 없음 - {m_LastEnterUnitUID}");
            return;
        }

        m_bReservedCallNextOrderREQ = true;
        unit.PlayAni(ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION.NWGUA_ENTER, OnCompleteEnterAni);
        m_unitMgr.GetZVCWarfareGameUnitInfo(m_LastEnterUnitUID)?.PlayAni(ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION.NWGUA_ENTER);
        Replay(m_NUM_WARFARE_FX_UNIT_ESCAPE, unit.Object.LocalPosition);
    }

    void OnCompleteEnterAni()
    {
        if (!m_bReservedCallNextOrderREQ)
        {
            return;
        }

        m_bReservedCallNextOrderREQ = false;
        m_unitMgr.ClearUnit(m_LastEnterUnitUID);
        m_LastEnterUnitUID = 0;
        if (GetZVMWarfareGameData() is { warfareGameState: NWGS_RESULT })
        {
            SendGetNextOrderREQ();
        }
    }

    void HideEffects()
    {
        foreach (
            var effect in (ReadOnlySpan<SceneObject>)
                [
                    m_NUM_WARFARE_FX_SHIP_DIVE,
                    m_NUM_WARFARE_FX_SHIP_DIVE_CANCEL,
                    m_NUM_WARFARE_FX_UNIT_EXPLOSION,
                    m_NUM_WARFARE_FX_UNIT_EXPLOSION_BIG,
                    m_NUM_WARFARE_FX_UNIT_ESCAPE,
                ]
        )
        {
            effect.Hide();
        }
    }

    static bool PlaysCutscenes() => ZVCScenManager.CurrentUserData() is { m_UserOption.m_bPlayCutscene: true };
}
