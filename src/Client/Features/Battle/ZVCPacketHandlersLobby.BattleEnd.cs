/*
 * Takes the end notice of a battle, prepares the result for the screen and books the outcome.
 * OnRecv first sorts out repeated notices, league matches and observers, then has MakeResult build
 * a PvE, PvP or plain result and reserves it in the game scene. Only after that does it update the
 * player's record, the phase and trim states and the repeat count. This order matters, since the
 * result needs the old record and the later steps need the new phase state.
 */
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

// The end notice comes some seconds before the battle on the screen is over. Its result waits in the scene until then.
public static partial class ZVCPacketHandlersLobby
{
    const int LastTutorialDungeonID = 1007;

    /// <summary>Whoever comes back is told once more how his last battle ended, before the reply to the join.</summary>
    static bool IsKnownOutcome => !ScenManager.GetConnectGame().HasLoggedIn && !ZVC_SCEN_GAME.AwaitsOutcome;

    public static void OnRecv(ZVMPacket_GAME_END_NOT sPacket)
    {
        // Without this, a notice repeated at login would be booked a second time. Someone who
        // reconnects while his scene still awaits the outcome passes.
        if (IsKnownOutcome)
        {
            return;
        }

        // Comes before the exits for league matches and observers, so that their replays contain
        // the end too.
        if (ZVCReplayMgr.IsRecording())
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.FillReplayData(sPacket);
        }

        // True ends the handling here: neither the result nor the player's record is touched
        // below.
        if (ZVCLeaguePVPMgr.OnRecv(sPacket))
        {
            return;
        }

        // An observer gets an empty result, so the scene has something to end with, and his own
        // record stays as it is.
        if (BattleStage.Game?.IsObserver(UserData) == true)
        {
            ScenManager.Get_SCEN_GAME()?.ReserveGameEndData(new BattleResultData());
            return;
        }

        // Before the player's record changes: the result shows the way from there.
        if (ZVC_SCEN_GAME.Current is { } scene && !sPacket.giveup)
        {
            // After a give-up no result is reserved here; DoAfterGiveUp takes over further down,
            // once the record has been updated.
            scene.ReserveGameEndData(MakeResult(sPacket));
        }

        // It counts wherever the player has gone in the meantime.
        UserData?.UpdateStagePlayData(sPacket.stagePlayData);
        UpdateUserData(
            sPacket.win,
            sPacket.dungeonClearData,
            sPacket.episodeCompleteData,
            sPacket.pvpResultData,
            sPacket.updatedUnits,
            sPacket.shadowGameResult,
            sPacket.phaseClearData,
            sPacket.raidBossResultData,
            sPacket.diveSyncData,
            sPacket.warfareSyncData
        );
        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        // Has to precede KeepRun and the repeat count, as both ask the phase manager whether the
        // run goes on.
        ZVCPhaseManager.SetPhaseModeState(sPacket.phaseModeState);
        ZVCTrimManager.OnGameEnd(sPacket.trimModeState);
        KeepRun(sPacket);
        // A run of phases counts once, when it is over.
        if (
            BattleStage.Game?.GetGameData()?.m_ZVM_GAME_TYPE is ZVM_GAME_TYPE.NGT_DUNGEON or ZVM_GAME_TYPE.NGT_PHASE
            && !ZVCPhaseManager.IsPhaseOnGoing()
        )
        {
            ZVCRepeatOperaion.Current?.CountBattle(sPacket.win);
        }

        if (ZVC_SCEN_GAME.Current is not null && sPacket.giveup)
        {
            ZVC_SCEN_GAME.DoAfterGiveUp();
        }

        ZVCKillCountManager.UpdateKillCountData(sPacket.killCountData);
    }

    static BattleResultData? MakeResult(ZVMPacket_GAME_END_NOT sPacket)
    {
        Log.Debug("ZVMPacket_GAME_END_NOT making resultUIData");
        // The null returned here is reserved like a result, so the scene is left without one while
        // the record is still updated.
        if (BattleStage.Game is not { } client || client.GetGameData() is not { } game)
        {
            Log.Error("FATAL : GAMEDATA NULL");
            return null;
        }

        if (game.IsPVE())
        {
            return MakePveResult(sPacket, client, game);
        }

        if (game.IsPVP())
        {
            return MakePvpResult(sPacket, client, game);
        }

        Log.Error("Undefined GameType");
        // Reached when the game counts as neither PvE nor PvP. The result then carries stage 0.
        var battleData = ZVCUIBattleStatistics.MakeBattleData(client, sPacket);
        return MakeMissionResultData(
            UserData?.m_ArmyData ?? new(),
            game.m_DungeonID,
            0,
            sPacket.win,
            sPacket.dungeonClearData,
            sPacket.deckIndex,
            battleData
        );
    }

    static BattleResultData MakePveResult(ZVMPacket_GAME_END_NOT sPacket, ZVCGameClient client, ZVMGameData game)
    {
        // The dungeon named by the clear data goes first; without clear data the one the battle
        // was loaded with is used.
        var dungeonID = sPacket.dungeonClearData?.dungeonId ?? game.m_DungeonID;
        var dungeon = ZVMDungeonManager.GetDungeonTempletBase(dungeonID);
        if (dungeonID == LastTutorialDungeonID)
        {
            Log.Info("Tutorial final stage cleared!");
            ZVCPatchUtility.SaveTutorialClearedStatus();
        }

        ZVCPublisherModule.Statistics.LogClientAction(ZVCPublisherModule.ZVCPMStatistics.eClientAction.DungeonGameClear, dungeonID);
        // A warfare battle belongs to the stage of its map and a phase to the stage of its run, so
        // the dungeon's own stage counts only for other types. A stage that cannot be found
        // becomes 0 below.
        var stageID = game.m_ZVM_GAME_TYPE switch
        {
            ZVM_GAME_TYPE.NGT_WARFARE => ZVMWarfareTemplet.Find(game.m_WarfareID)?.StageTemplet?.Key,
            ZVM_GAME_TYPE.NGT_PHASE => ZVCPhaseManager.PhaseModeState?.stageId,
            _ => dungeon?.StageTemplet?.Key,
        };
        var result = MakePvEBattleResultData(game.m_ZVM_GAME_TYPE, client, sPacket, dungeonID, stageID ?? 0);
        if (game.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_FIERCE)
        {
            FierceSeason?.SetLastSelectedFierceDungeon(dungeonID);
        }

        if (dungeon is not null)
        {
            // The mark of a stage that was entered and not finished.
            StoredSettings.Store.Delete(ZVCUtil.GetEnteredKey(UserData, dungeon.m_DungeonStrID));
        }

        return result;
    }

    static BattleResultData? MakePvpResult(ZVMPacket_GAME_END_NOT sPacket, ZVCGameClient client, ZVMGameData game)
    {
        // Whatever is neither a win nor a draw becomes a loss, also when the notice has no PvP
        // result at all.
        var outcome = sPacket.pvpResultData?.result switch
        {
            PVP_RESULT.WIN => BATTLE_RESULT_TYPE.BRT_WIN,
            PVP_RESULT.DRAW => BATTLE_RESULT_TYPE.BRT_DRAW,
            _ => BATTLE_RESULT_TYPE.BRT_LOSE,
        };
        ZVCPublisherModule.Statistics.LogClientAction(ZVCPublisherModule.ZVCPMStatistics.eClientAction.PvPGameFinished, (int)outcome);
        return MakePvPResultData(
            outcome,
            sPacket.pvpResultData?.pvpPoint,
            ZVCUIBattleStatistics.MakeBattleData(client, sPacket),
            game.m_ZVM_GAME_TYPE
        );
    }

    /// <summary>Units and kills are carried from phase to phase, and forgotten with the run.</summary>
    static void KeepRun(ZVMPacket_GAME_END_NOT sPacket)
    {
        // The state was set from this same notice, so the notice that ends a run already clears
        // what was carried.
        if (ZVCPhaseManager.IsPhaseOnGoing())
        {
            ZVCPhaseManager.SaveTempUnitData(BattleStage.Game, sPacket.gameRecord);
        }
        else
        {
            ZVCKillCountManager.CurrentStageKillCount = 0;
            ZVCPhaseManager.ClearTempUnitData();
        }
    }
}
