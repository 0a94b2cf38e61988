using static ClientPacket.Warfare.ZVM_WARFARE_GAME_STATE;

namespace Veltrane.Client;

// Into a battle and back.
public sealed partial class ZVCWarfareGame
{
    const float ZOOM_IN_TIME_FOR_BATTLE = 0.6f;

    /// <summary>Seconds from a unit's defeat until it leaves the map.</summary>
    const float ShakeTime = 2.7f;

    const float CAM_Y_OFFSET_FOR_UNIT = -250;

    bool m_bReservedShowBattleResult;
    DataBeforeBattle? m_DataBeforeBattle;
    ZVCWarfareGameUnit? m_WarfareGameUnitToDie;
    Tween? m_UnitDieSequence;
    Routine? m_ShakeEnd;
    Routine? m_BattleEntry;

    /// <summary>Zooms in on the pair, then asks for the battle.</summary>
    void TryGameLoadReq()
    {
        if (GetZVMWarfareGameData() is not { } game)
        {
            return;
        }

        PlayBattleVoice(game.warfareTeamDataA);
        PlayBattleVoice(game.warfareTeamDataB);
        if (m_unitMgr.GetZVCWarfareGameUnit(game.battleMonsterUid) is not { } enemy)
        {
            return;
        }

        StopCamTrackMovingUnit();
        var place = OnBoard(enemy.Object.LocalPosition);
        ZVCCamera
            .GetTrackingPos()
            .SetTracking(place.X - 100, place.Y - 100, FinalCameraDistance + 500, ZOOM_IN_TIME_FOR_BATTLE, TRACKING_DATA_TYPE.TDT_FASTER);
        ZVCCamera.SetFocusBlur(ZOOM_IN_TIME_FOR_BATTLE, 0.5f, 0.5f, 0);
        m_BattleEntry?.Stop();
        m_BattleEntry = StartRoutine(After(ZOOM_IN_TIME_FOR_BATTLE, waitsInPause: true, SendGameLoad));
    }

    void SendGameLoad()
    {
        if (
            GetZVMWarfareGameData() is { } game
            && game.GetUnitData(game.battleMonsterUid) is { } enemy
            && ZVMWarfareTemplet.Find(game.warfareTempletID)?.StageTemplet is { } stage
        )
        {
            // The server knows which squad fights.
            ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(0, stage.Key, 0, enemy.dungeonID, 0, false, 1, 0);
        }
    }

    /// <summary>Containers of a map under way. One that the battle has won is picked up when the winner steps onto the tile's middle.</summary>
    void RefreshContainerWhenOpen(bool bBattle)
    {
        m_containerMgr.HideAll();
        if (GetZVMWarfareGameData() is not { } game)
        {
            return;
        }

        m_ZVCWarfareGameHUD.SetContainerCount(
            bBattle ? Math.Min(m_DataBeforeBattle?.PrevContainerCount ?? 0, game.containerCount) : game.containerCount
        );
        foreach (var tile in game.warfareTileDataList)
        {
            var was = m_DataBeforeBattle?.PrevTiles.Find(one => one.index == tile.index)?.tileType;
            if (ZVM_WARFARE_MAP_TILE_TYPE.NWNTT_CHEST == tile.tileType || was == ZVM_WARFARE_MAP_TILE_TYPE.NWNTT_CHEST)
            {
                var stands = bBattle ? game.GetUnitDataByTileIndex(tile.index) : game.GetUnitDataByTileIndex_TeamB(tile.index);
                m_containerMgr.Set(tile.index, WARFARE_ITEM_STATE.Item, PositionOf(tile.index), bWithEnemy: stands is not null);
            }
        }

        m_DataBeforeBattle = null;
    }

    /// <returns>Whether somebody's end is being shown.</returns>
    bool ShowBattleResult()
    {
        ZVCTutorialManager.TutorialRequired(TutorialPoint.WarfareBattle);
        m_WarfareGameUnitToDie = null;
        if (GetZVMWarfareGameData() is not { } game)
        {
            return false;
        }

        m_WarfareGameUnitToDie = game.GetUnitDataList()
            .Where(static unit => unit.hp > 0)
            .Select(unit => CheckAndAddBattleEnemy(unit.warfareGameUnitUID, unit.tileIndex))
            .FirstOrDefault(static added => added is not null);
        if (m_WarfareGameUnitToDie is not { } loser)
        {
            return false;
        }

        var flees =
            !loser.IsOurs
            && ZVMDungeonManager.GetDungeonTempletBase(loser.Data.dungeonID)?.m_ZVM_WARFARE_GAME_UNIT_DIE_TYPE
                == ZVMDungeonTempletBase.ZVM_WARFARE_GAME_UNIT_DIE_TYPE.NWGUDT_RUNAWAY;
        if (flees)
        {
            PlayUnitRunawayAni();
        }
        else
        {
            PlayUnitDieAni();
        }

        AwaitShakeEnd();
        return true;
    }

    /// <summary>Puts the other side of the last or coming battle beside a unit. None where that unit has no part in it.</summary>
    ZVCWarfareGameUnit? CheckAndAddBattleEnemy(int gameUnitUID, int tileIndex)
    {
        var game = GetZVMWarfareGameData();
        var other =
            gameUnitUID == game?.battleAllyUid ? game.battleMonsterUid
            : gameUnitUID == game?.battleMonsterUid ? game.battleAllyUid
            : 0;
        if (
            game?.GetUnitData(other) is not { } data
            || AddUnit(game, data, PositionOf(tileIndex)) is not { } added
            || m_unitMgr.GetZVCWarfareGameUnit(gameUnitUID) is not { } unit
        )
        {
            return null;
        }

        added.Object.LocalPosition += Beside(added);
        unit.Object.LocalPosition += Beside(unit);
        return added;
    }

    void PlayUnitDieAni()
    {
        if (m_WarfareGameUnitToDie is not { } unit)
        {
            return;
        }

        unit.PlayDieAni();
        m_UnitDieSequence?.Stop();
        m_UnitDieSequence = Tweens
            .Sequence()
            .Append(unit.Object.ShakePosition(2, new(30, 30)))
            .Call(FadeOutUnitInfoToDie)
            .Append(unit.m_Fade.TweenAlpha(0, 0.6f));
        var place = OnBoard(PositionOf(unit.TileIndex));
        ZVCCamera.SetPos(place.X, place.Y + CAM_Y_OFFSET_FOR_UNIT, FinalCameraDistance, bTrackingStop: true, bForce: true);
        var isFlagship = m_unitMgr.GetZVCWarfareGameUnitInfo(unit.Data.warfareGameUnitUID) is { m_bFlag: true };
        Replay(isFlagship ? m_NUM_WARFARE_FX_UNIT_EXPLOSION_BIG : m_NUM_WARFARE_FX_UNIT_EXPLOSION, unit.Object.LocalPosition);
    }

    void PlayUnitRunawayAni()
    {
        if (m_WarfareGameUnitToDie is not { } unit)
        {
            return;
        }

        unit.PlayAni(ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION.NWGUA_RUNAWAY);
        var plate = m_unitMgr.GetZVCWarfareGameUnitInfo(unit.Data.warfareGameUnitUID);
        plate?.PlayAni(ZVCWarfareGameUnit.ZVC_WARFARE_GAME_UNIT_ANIMATION.NWGUA_RUNAWAY);
        if (plate is not { m_bFlag: true })
        {
            return;
        }

        Replay(m_NUM_WARFARE_FX_UNIT_ESCAPE, unit.Object.LocalPosition);
        ZVCSoundManager.PlaySound("FX_UI_WARFARE_RUNAWAY", 1, 0, 0);
        if (unit.IsOurs)
        {
            ZVCOperatorUtil.PlayVoice(unit.Data.deckIndex, VOICE_TYPE.VT_BACK_LACK, bStopCurrentVoice: true);
        }
    }

    void PlayRetreatUnit(ZVCWarfareGameUnit unit)
    {
        m_WarfareGameUnitToDie = unit;
        PlayUnitRunawayAni();
        AwaitShakeEnd();
    }

    void AwaitShakeEnd()
    {
        m_ShakeEnd?.Stop();
        m_ShakeEnd = StartRoutine(After(ShakeTime, waitsInPause: false, OnUnitShakeEnd));
    }

    /// <summary>The one is gone. Whoever still stands on the tile steps back onto its middle.</summary>
    void OnUnitShakeEnd()
    {
        m_UnitDieSequence?.Stop();
        if (m_WarfareGameUnitToDie is not { } gone)
        {
            Log.Error("WarfareGameUnitToDie is null");
            OnReturnMoveEnd(null);
            return;
        }

        var tile = gone.TileIndex;
        m_WarfareGameUnitToDie = null;
        m_unitMgr.ClearUnit(gone.Data.warfareGameUnitUID);
        if (m_unitMgr.GetGameUnitByTileIndex(tile) is not { } survivor)
        {
            Log.Warn($"WarfareGameUnitToDie 타일에 혼자인데 죽음, tileIndex : {tile}");
            OnReturnMoveEnd(null);
            return;
        }

        SetCamZoomOut();
        survivor.Move(PositionOf(tile), MOVE_TIME, OnReturnMoveEnd);
        survivor.SetPause(GetPause());
        if (ZVCGameEventManager.IsWaiting())
        {
            ZVCGameEventManager.WaitFinished();
        }
    }

    void OnReturnMoveEnd(ZVCWarfareGameUnit? unit)
    {
        if (unit is { IsOurs: true })
        {
            if (m_containerMgr.IsItem(unit.TileIndex))
            {
                PlayGetContainer(unit.TileIndex, bWithEnemy: true);
            }

            if (ZVCWarfareManager.UseServiceType != ZVM_WARFARE_SERVICE_TYPE.NWST_NONE)
            {
                UseServiceFX(unit, ZVCWarfareManager.UseServiceType);
            }

            if (CheckEnterUnit(unit))
            {
                PlayEnterAni();
                return;
            }
        }

        OpenActionWhenNotStop();
    }

    /// <summary>Goes on from where the map stands.</summary>
    void OpenActionWhenNotStop()
    {
        switch (GetZVMWarfareGameData())
        {
            case { warfareGameState: NWGS_PLAYING, isTurnA: var isOurs } when !isOurs || IsAutoWarfare():
            case { warfareGameState: NWGS_INGAME_PLAY_TRY_READY }:
                SendGetNextOrderREQ();
                break;
            // Broken off without an outcome, the battle begins anew.
            case { warfareGameState: NWGS_INGAME_PLAY_TRY or NWGS_INGAME_PLAYING }:
                TryGameLoadReq();
                break;
            case { warfareGameState: NWGS_RESULT }:
                m_ZVCWarfareGameHUD.DeActivateAllTriggerUI();
                SendGetNextOrderREQ();
                break;
        }
    }

    void FadeOutUnitInfoToDie()
    {
        if (m_unitMgr.GetZVCWarfareGameUnitInfo(m_WarfareGameUnitToDie?.Data.warfareGameUnitUID ?? 0) is { } plate)
        {
            plate.m_Fade.TweenAlpha(0, 0.57f);
        }
    }

    static void PlayBattleVoice(WarfareTeamData? team)
    {
        if (
            team?.warfareUnitDataByUIDMap.GetValueOrDefault(team.flagShipWarfareUnitUID) is { unitType: WarfareUnitData.Type.User } flagship
        )
        {
            ZVCOperatorUtil.PlayVoice(flagship.deckIndex, VOICE_TYPE.VT_SHIP_MEET, bStopCurrentVoice: true);
        }
    }
}
