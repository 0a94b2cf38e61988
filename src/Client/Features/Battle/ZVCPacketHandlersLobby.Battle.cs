/*
 * Handles the server's messages around a battle, from the reply to the load request to those of
 * the running fight. A granted load or a found match first stores its game data in the client and
 * then, depending on the current scene, leads towards the game scene. The load-complete reply and
 * the start notices go to that scene, and most later replies straight to its game. A refused load
 * ends in OnGameLoadRefused, which decides whether the player has to be moved. The current scene
 * is asked again in each step, because the player may have moved on before a packet arrives.
 */
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client;

// The way into a battle of the server's, and all that it says while that runs.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GAME_LOAD_ACK sPacket)
    {
        // On a map, contact has been made already: whoever enters it again fights that battle.
        ZVCPopupOKCancel.OnButton? leave = WarfareMap is { } map ? map.ForceBack : SquadScene?.WayBackToGuild;
        // The button of the error box takes the player away when leave is set. When it is null,
        // OnGameLoadRefused has to find the way out.
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode, onOK_Button: leave))
        {
            OnGameLoadRefused(sPacket.errorCode, isLeaving: leave is not null);
            return;
        }

        // Drops a result still reserved from an earlier battle, so that the new one cannot end
        // with it.
        ScenManager.Get_SCEN_GAME()?.ReserveGameEndData(null);
        if (sPacket.gameData is not { } game)
        {
            Prompts.Fail("SI_DP_ERROR_SERVER_GAME_DATA", () => ScenManager.ScenChangeFade(NSI_HOME));
            return;
        }

        // It is paid wherever the player has gone in the meantime.
        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        // In a scene that no case names, the game data is not stored and the player stays where he
        // is.
        switch (ScenManager.GetNowScenID())
        {
            // Has to stand before the next case, which also lists NSI_GAME. Only a tutorial battle
            // may follow another one inside the game scene.
            case NSI_GAME when game.m_ZVM_GAME_TYPE != ZVM_GAME_TYPE.NGT_TUTORIAL:
                Log.Error("Dungeon Loaded from Game Scene!");
                break;
            case NSI_LOGIN
            or NSI_HOME
            or NSI_GAME
            or NSI_WARFARE_GAME
            or NSI_WORLDMAP
            or NSI_GAME_RESULT
            or NSI_DIVE
            or NSI_RAID_READY
            or NSI_TRIM:
                BattleStage.Game?.SetGameDataDummy(game);
                ZVCUtil.PlayStartCutscenAndStartGame(game);
                // Asked again after the start, so the box opens only if the map is still the
                // current scene.
                if (ScenManager.GetNowScenID() == NSI_WARFARE_GAME)
                {
                    ZVC_SCEN_WARFARE_GAME.OpenWaitBox();
                }

                break;
            case NSI_DUNGEON_ATK_READY or NSI_CUTSCENE_DUNGEON:
                BattleStage.Game?.SetGameDataDummy(game);
                // While a cutscene is open the data is stored, but the scene is not changed from
                // here.
                if (!ZVCUICutScenPlayer.IsInstanceOpen)
                {
                    ScenManager.ScenChangeFade(NSI_GAME);
                }

                break;
        }
    }

    public static void OnRecv(ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT sPacket)
    {
        // These three hear of the match before the game data is checked, so they also get a notice
        // that brings none.
        ZVCPrivatePVPRoomMgr.OnRecv(sPacket);
        ZVCPrivatePVPMgr.OnRecv(sPacket);
        ZVCLeaguePVPMgr.OnRecv(sPacket);
        if (sPacket.gameData is null)
        {
            // Whoever is still choosing a squad can search again from there.
            var isChoosing = ScenManager.GetNowScenID() == NSI_GAUNTLET_MATCH_READY;
            Prompts.Fail("SI_DP_ERROR_SERVER_GAME_DATA", isChoosing ? null : static () => ScenManager.ScenChangeFade(NSI_HOME));
            return;
        }

        EndSearch();
        ScenManager.Get_SCEN_GAME()?.ReserveGameEndData(null);
        BattleStage.Game?.SetGameDataDummy(sPacket.gameData);
        switch (ScenManager.GetNowScenID())
        {
            case NSI_GAUNTLET_MATCH:
                ZVC_SCEN_GAUNTLET_MATCH.OnRecv(sPacket);
                break;
            // The reply to the start follows, and leads on.
            case NSI_GAUNTLET_ASYNC_READY:
                break;
            default:
                ScenManager.ScenChangeFade(NSI_GAME);
                break;
        }
    }

    public static void OnRecv(ZVMPacket_GAME_LOAD_COMPLETE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            // Only this error leads home; after any other the player stays in the scene.
            if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_INVALID_STATE)
            {
                ScenManager.ScenChangeFade(NSI_HOME);
            }

            return;
        }

        // A replay is created only for a PvP battle followed from its start, so whoever joins
        // midway records nothing. It exists before the scene gets the packet below.
        if (ZVCReplayMgr.IsReplayRecordingOpened() && !sPacket.isIntrude && BattleStage.Game?.GetGameData() is { } game && game.IsPVP())
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.CreateNewReplayData(game, sPacket.gameRuntimeData);
        }

        ZVC_SCEN_GAME.Current?.OnRecv(sPacket);
    }

    /// <summary>
    /// EnterPlay marks a warfare map as being in play before the scene handles the notice.
    /// </summary>
    public static void OnRecv(ZVMPacket_GAME_START_NOT sPacket) => EnterPlay()?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_GAME_INTRUDE_START_NOT sPacket) => EnterPlay()?.OnRecv(sPacket);

    public static void OnRecv(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    /// <summary>
    /// Passed on without a look at the error code, like the replies below it down to the unit
    /// skill, so a refusal reaches the game as well.
    /// </summary>
    public static void OnRecv(ZVMPacket_GAME_PAUSE_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_RESPAWN_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_AUTO_RESPAWN_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_UNIT_RETREAT_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_SHIP_SKILL_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_TACTICAL_COMMAND_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_SPEED_2X_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_AUTO_SKILL_CHANGE_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    public static void OnRecv(ZVMPacket_GAME_USE_UNIT_SKILL_ACK sPacket) => ZVC_SCEN_GAME.PassToGame(sPacket);

    /// <summary>What these two do comes with the sync records.</summary>
    public static void OnRecv(ZVMPacket_GAME_DEV_RESPAWN_ACK sPacket) { }

    public static void OnRecv(ZVMPacket_GAME_CHECK_DIE_UNIT_ACK sPacket) { }

    /// <summary>The battle itself ends with the end notice.</summary>
    public static void OnRecv(ZVMPacket_GAME_GIVEUP_ACK sPacket)
    {
        // Only a trim run needs the mark; in other battles an accepted give-up changes nothing
        // here.
        if (Check(sPacket.errorCode) && ZVCTrimManager.TrimModeState is not null)
        {
            ZVCTrimManager.SetGiveUpState(true);
        }
    }

    public static void OnRecv(ZVMPacket_GAME_EMOTICON_ACK sPacket)
    {
        // The result is ignored because the popup has to close after a refusal too.
        Check(sPacket.errorCode);
        CloseIngameEmoticonListPopup();
    }

    public static void CloseIngameEmoticonListPopup() => ZVCGameHudEmoticon.Current?.ClosePopup();

    public static void OnRecv(ZVMPacket_GAME_EMOTICON_NOT sPacket)
    {
        // Asked before the recording, so a blocked emoticon is missing from the replay as well as
        // from the screen.
        if (ScenManager.GetGameOptionData().UseEmoticonBlock)
        {
            return;
        }

        if (ZVCReplayMgr.IsRecording())
        {
            ZVCReplayMgr.GetZVCReplaMgr()?.FillReplayData(sPacket);
        }

        ZVCGameHudEmoticon.Current?.OnRecv(sPacket);
    }

    /// <summary>
    /// Null in every other scene, even if the squad scene object exists, so that a refusal there
    /// does not use its way back.
    /// </summary>
    static ZVC_SCEN_DUNGEON_ATK_READY? SquadScene =>
        ScenManager.GetNowScenID() == NSI_DUNGEON_ATK_READY ? ScenManager.Get_SCEN_DUNGEON_ATK_READY() : null;

    /// <param name="isLeaving">The box that says why leads on.</param>
    static void OnGameLoadRefused(ZVM_ERROR_CODE errorCode, bool isLeaving)
    {
        // True means that the repeat operation has dealt with the refusal, and nothing further is
        // done here.
        if (ZVCRepeatOperaion.Current?.OnRefused(errorCode) == true)
        {
            return;
        }

        // When the box already leads away, a scene change from here would compete with its button.
        if (!isLeaving)
        {
            LeaveEmptyScene(errorCode);
        }

        // Runs whether or not the player is leaving, as does the update of the map's repeat
        // switch.
        ZVCDiveGame.OnRefused();
        WarfareMap?.m_ZVCWarfareGameHUD.SetActiveRepeatOperationOnOff(ZVCRepeatOperaion.IsRunning);
    }

    /// <summary>Between the battles of a run nothing is on the screen that the player could go on from.</summary>
    static void LeaveEmptyScene(ZVM_ERROR_CODE errorCode)
    {
        // In other scenes, such as home or a warfare map, the player stays and this does nothing.
        if (ScenManager.GetNowScenID() is NSI_LOGIN or NSI_DUNGEON_ATK_READY or NSI_CUTSCENE_DUNGEON or NSI_GAME_RESULT)
        {
            ZVCLoadingScreenManager.CleanupIntroObject();
            ScenManager.ScenChangeFade(NSI_HOME);
            ZVCPopupMessageManager.AddPopupMessage(errorCode);
        }
    }

    /// <summary>
    /// Returns the scene that takes the start notice, or null when no game scene is current; the
    /// map's state then stays untouched.
    /// </summary>
    static ZVC_SCEN_GAME? EnterPlay()
    {
        // A map that has expired in mid-battle stays over, also when a lost connection leads back into that battle.
        if (
            ZVC_SCEN_GAME.Current is not null
            && BattleStage.Game?.GetGameData()?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_WARFARE
            && ScenManager.WarfareGameData is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP } run
        )
        {
            run.warfareGameState = ZVM_WARFARE_GAME_STATE.NWGS_INGAME_PLAYING;
        }

        return ZVC_SCEN_GAME.Current;
    }
}
