using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;

namespace Veltrane.Client;

// How the map is found: before the start, under way, after a battle, or over.
public sealed partial class ZVCWarfareGame
{
    RetryData? m_RetryData;

    public void SetWarfareStrID(string strID) => m_WarfareStrID = strID;

    /// <param name="bAfterBattle">The scene comes back from a battle of this map.</param>
    /// <param name="retryData">Where the squads stood, when the same is begun again.</param>
    public void Open(bool bAfterBattle, DataBeforeBattle? dataBeforeBattle, RetryData? retryData)
    {
        (m_bReservedShowBattleResult, m_DataBeforeBattle, m_RetryData) = (bAfterBattle, dataBeforeBattle, retryData);
        if (Rules?.MapTemplet is not { } map || GetZVMWarfareGameData() is not { } game)
        {
            Log.Error($"warfare open - no map for {m_WarfareStrID}");
            Operations.GoTo(ZVM_SCEN_ID.NSI_HOME);
            return;
        }

        // TODO(ZVCWarfareGame): cutscenes, resources, the HUD's panels
        (m_bWaitingNextOreder, WaitAutoPacket, m_RefPause) = (false, false, 0);
        HideEffects();
        UIOpened();
        m_ZVCWarfareGameHUD.Open();
        if (game.warfareGameState != NWGS_STOP)
        {
            PrepareWarfareGameIntrude(game, map);
        }
        else if (bAfterBattle)
        {
            ForceBack();
        }
        else
        {
            PrepareWarfareGameReady(map);
        }
    }

    /// <summary>Raised by each request, lowered by its answer; lowering always works.</summary>
    public void SetPause(bool bSet)
    {
        if (bSet && !CheckEnablePause())
        {
            return;
        }

        m_RefPause = Math.Max(0, m_RefPause + (bSet ? 1 : -1));
        m_unitMgr.PauseUnits(GetPause());
        m_ZVCWarfareGameHUD.SetPauseState(GetPause());
    }

    /// <summary>To the list of stages that this one is in: the map is over or has expired.</summary>
    public void ForceBack()
    {
        if (Rules?.StageTemplet is { } stage)
        {
            Operations.EpisodeScene.ReturnTo(stage);
        }

        Operations.GoTo(ZVM_SCEN_ID.NSI_EPISODE);
    }

    void PrepareWarfareGameReady(ZVMWarfareMapTemplet map)
    {
        m_ZVCWarfareGameHUD.ShowFace(isPlaying: false);
        SetCameraIntro();
        m_unitMgr.ClearUnits();
        DoWhenMapSizeCalculated(map);
        PreProcessSpawnPoint(map);
        m_containerMgr.HideAll();
        foreach (var tile in map.Tiles)
        {
            var index = tile.position.Index;
            var view = m_tileMgr.GetTile(index);
            view?.SetDummyActive(tile.m_TileType != ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE);
            view?.SetTileLayer2Type(tile.m_TileWinType, tile.m_TileLoseType);
            m_tileMgr.SetTileLayer0Type(index, tile.HasDungeon ? WTL0T_READY_ENEMY : WTL0T_READY_NORMAL);
            if (tile.HasDungeon)
            {
                m_unitMgr
                    .CreateNewEnemyUnit(
                        tile.m_DungeonStrID!,
                        tile.m_bFlagDungeon && Rules?.m_WFWinCondition == WARFARE_GAME_CONDITION.WFC_KILL_BOSS,
                        tile.m_bTargetUnit,
                        index,
                        tile.m_ZVM_WARFARE_ENEMY_ACTION_TYPE,
                        OnClickUnit
                    )
                    ?.Object.LocalPosition = PositionOf(index);
            }
            else
            {
                Free(index);
            }
        }

        if (ProcessRetry() && ZVCRepeatOperaion.IsRunning)
        {
            reqGameStart();
        }

        UpdatePlacement();
        UpdateLabel(bPlaying: false);
    }

    void PrepareWarfareGameIntrude(WarfareGameData game, ZVMWarfareMapTemplet map)
    {
        SetPlayingCommonUI(bStart: false);
        SetCameraAtOnce();
        m_unitMgr.ClearUnits();
        DoWhenMapSizeCalculated(map);
        PreProcessSpawnPoint(map);
        foreach (var unit in game.GetUnitDataList().Where(static unit => unit.hp > 0))
        {
            AddUnit(game, unit, PositionOf(unit.tileIndex));
        }

        var isFighting = game.warfareGameState is NWGS_INGAME_PLAY_TRY_READY or NWGS_INGAME_PLAY_TRY or NWGS_INGAME_PLAYING;
        m_unitMgr.SetUserFlagShip(game.warfareTeamDataA.flagShipWarfareUnitUID, bPlayAni: false);
        SetTileDefaultWhenPlay();
        UpdateLabel(bPlaying: true);
        UpdateRecoveryCount();
        RefreshContainerWhenOpen(m_bReservedShowBattleResult);
        if (!m_bReservedShowBattleResult || isFighting || !ShowBattleResult())
        {
            OpenActionWhenNotStop();
        }

        m_bReservedShowBattleResult = false;
    }
}
