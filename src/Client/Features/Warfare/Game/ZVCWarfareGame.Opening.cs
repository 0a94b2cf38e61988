using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;
using static Veltrane.Client.ZVCWarfareGameTile.WARFARE_TILE_LAYER_0_TYPE;

namespace Veltrane.Client;

// How the map is found: before the start, under way, after a battle, or over.
public sealed partial class ZVCWarfareGame
{
    /// <summary>A map that is about to begin appears slowly.</summary>
    const float StartAlpha = 0.1f;
    const float FadeTime = 1;

    RetryData? m_RetryData;

    public void SetWarfareStrID(string strID) => m_WarfareStrID = strID;

    /// <param name="bAfterBattle">The scene comes back from a battle of this map.</param>
    /// <param name="retryData">Where the squads stood, when the same is begun again.</param>
    public void Open(bool bAfterBattle, DataBeforeBattle? dataBeforeBattle, RetryData? retryData)
    {
        (m_bReservedShowBattleResult, m_DataBeforeBattle, m_RetryData) = (bAfterBattle, dataBeforeBattle, retryData);
        if (Rules is not { MapTemplet: { } map, StageTemplet: var stage } rules || GetZVMWarfareGameData() is not { } game)
        {
            Log.Error($"warfare open - no map for {m_WarfareStrID}");
            Operations.GoTo(ZVM_SCEN_ID.NSI_HOME);
            return;
        }

        ForgetLastVisit();
        HideEffects();
        m_ZVCWarfareGameHUD.Prepare(m_WarfareStrID);
        game.warfareTempletID = rules.m_WarfareID;
        ChooseResources(stage);
        UIOpened();
        if (game.warfareGameState != NWGS_STOP)
        {
            Tell(CutsceneOf(rules, game), stage, () => PrepareWarfareGameIntrude(game, map));
        }
        else if (bAfterBattle)
        {
            ForceBack();
        }
        else
        {
            Tell(CutsceneOf(rules, game), stage, () => PrepareWarfareGameReady(map));
        }
    }

    /// <summary>The part of the story that comes first when a map opens: before the start, or after a victory. Often there is none.</summary>
    public static string CutsceneOf(ZVMWarfareTemplet? rules, WarfareGameData game)
    {
        var cutscene = game switch
        {
            _ when rules is null || ZVCRepeatOperaion.IsRunning => "",
            { warfareGameState: NWGS_STOP }
                when PlaysCutscenes() || ZVCScenManager.CurrentUserData()?.CheckWarfareClear(rules.m_WarfareStrID) == false =>
                rules.m_CutScenStrIDBefore,
            { warfareGameState: NWGS_RESULT, isWinTeamA: true }
                when PlaysCutscenes() || ZVCUtil.m_sHsFirstClearWarfare.Contains(rules.m_WarfareID) => rules.m_CutScenStrIDAfter,
            _ => "",
        };
        return ZVCCutScenManager.GetCutScenTemple(cutscene) is null ? "" : cutscene;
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
        ZVCCamera.GetTrackingPos().SetPause(GetPause());
        m_ZVCWarfareGameHUD.SetPauseState(GetPause());
    }

    /// <summary>A game that has begun, and not the choice of landing points.</summary>
    public bool IsShowingPlay => m_ZVCWarfareGameHUD.m_Play.ActiveSelf;

    /// <summary>To the list of stages that this one is in: the map is over or has expired.</summary>
    public void ForceBack()
    {
        if (Rules?.StageTemplet is { } stage)
        {
            Operations.EpisodeScene.ReturnTo(stage);
        }

        Operations.GoTo(ZVM_SCEN_ID.NSI_EPISODE);
    }

    /// <summary>The screen outlives the visit, but nothing that was chosen or awaited on the map does.</summary>
    void ForgetLastVisit()
    {
        (m_bWaitingNextOreder, WaitAutoPacket, m_RefPause) = (false, false, 0);
        m_ZVCWarfareGameHUD.SetPauseState(false);
        (m_LastClickedUnitTileIndex, m_bReservedCallNextOrderREQ, m_LastEnterUnitUID) = (-1, false, 0);
        m_bFirstOpenDeck = true;
        CancelRecovery();
        Tweens.Stop(m_CanvasGroup);
        m_CanvasGroup.Alpha = 1;
    }

    /// <summary>What the map costs, and what it could be resupplied with.</summary>
    void ChooseResources(ZVMStageTemplet? stage)
    {
        RESOURCE_LIST.Clear();
        RESOURCE_LIST.AddRange(
            stage?.EpisodeCategory == EPISODE_CATEGORY.EC_DAILY
                ? [stage.m_StageReqItemID, ZVMMain.IMI_QUARTZ]
                : [ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_INFORMATION, ZVMMain.IMI_QUARTZ]
        );
    }

    /// <summary>A part of the story, if there is one, and then the map.</summary>
    void Tell(string cutscene, ZVMStageTemplet? stage, Action then)
    {
        if (cutscene.Length == 0)
        {
            then();
            return;
        }

        Object.Hide();
        m_ZVCWarfareGameHUD.Close();
        ZVCUICutScenPlayer.Instance?.LoadAndPlay(cutscene, stage?.Key ?? 0, Show);

        void Show()
        {
            Object.Show();
            UpdateUpsideMenu();
            then();
        }
    }

    void PrepareWarfareGameReady(ZVMWarfareMapTemplet map)
    {
        SetBG(bReadyBG: true, bStart: false);
        m_CanvasGroup.Alpha = StartAlpha;
        m_CanvasGroup.TweenAlpha(1, FadeTime).Eased(Ease.InSine);
        ShowPlacementUI();
        m_unitMgr.ClearUnits();
        DoWhenMapSizeCalculated(map);
        SetCameraIntro();
        PreProcessSpawnPoint(map);
        m_containerMgr.HideAll();
        var points = 0;
        foreach (var tile in map.Tiles)
        {
            if (tile.m_TileType == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_DISABLE)
            {
                m_tileMgr.GetTile(tile.position.Index)?.SetDummyActive(false);
            }
            else if (ShowTile(tile))
            {
                AnimateSpawnPoint(tile.position.Index, 0.75f + (0.1f * points++));
            }
        }

        if (ProcessRetry() && ZVCRepeatOperaion.IsRunning)
        {
            reqGameStart();
        }

        UpdatePlacement();
        UpdateLabel(bPlaying: false);
        CheckTutorial();
    }

    void ShowPlacementUI()
    {
        var (hud, option) = (m_ZVCWarfareGameHUD, ZVCScenManager.CurrentUserData()?.m_UserOption);
        hud.Open();
        hud.ShowFace(isPlaying: false);
        hud.SetActiveAuto(IsAutoVisible(), IsAutoVisible());
        hud.SetActiveAutoOnOff(option is { m_bAutoWarfare: true } && IsAutoVisible(), option is { m_bAutoWarfareRepair: true });
        if (option is { m_bAutoWarfare: true } && !IsAutoVisible())
        {
            WaitAutoPacket = true;
            ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bAuto: false, option.m_bAutoWarfareRepair);
        }
    }

    /// <returns>Whether squads can land there.</returns>
    bool ShowTile(ZVMWarfareTileTemplet tile)
    {
        var index = tile.position.Index;
        var view = m_tileMgr.GetTile(index);
        view?.SetDummyActive(true);
        view?.SetTileLayer1Type(tile.m_TileType);
        view?.SetTileLayer2Type(tile.m_TileWinType, tile.m_TileLoseType);
        view?.SetTileLayer0Type(tile.HasDungeon ? WTL0T_READY_ENEMY : WTL0T_READY_NORMAL);
        m_battleCondition.SetBattleCondition(index, tile.BattleCondition?.m_BCondID ?? 0, PositionOf(index));
        if (tile.HasContainer)
        {
            var state = tile.NeedQuestionMark ? WARFARE_ITEM_STATE.Question : WARFARE_ITEM_STATE.Item;
            m_containerMgr.Set(index, state, PositionOf(index), tile.HasDungeon);
        }

        if (!tile.HasDungeon)
        {
            return Free(index);
        }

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
        return false;
    }

    void PrepareWarfareGameIntrude(WarfareGameData game, ZVMWarfareMapTemplet map)
    {
        ZVCUtil.m_sHsFirstClearWarfare.Remove(game.warfareTempletID);
        PlayWarfareOnGoingMusic();
        SetPlayingCommonUI(bStart: false);
        m_unitMgr.ClearUnits();
        DoWhenMapSizeCalculated(map);
        PreProcessSpawnPoint(map);
        var isFighting = game.warfareGameState is NWGS_INGAME_PLAY_TRY_READY or NWGS_INGAME_PLAY_TRY or NWGS_INGAME_PLAYING;
        foreach (var unit in game.GetUnitDataList().Where(static unit => unit.hp > 0))
        {
            AddUnit(game, unit, PositionOf(unit.tileIndex));
            if (isFighting)
            {
                // They share their tile.
                CheckAndAddBattleEnemy(unit.warfareGameUnitUID, unit.tileIndex);
            }
        }

        SetCameraAtOnce();
        m_ZVCWarfareGameHUD.SetRemainTurnOnUnitCount(m_unitMgr.GetRemainTurnOnUserUnitCount());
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
