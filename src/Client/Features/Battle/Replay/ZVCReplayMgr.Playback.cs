/*
 * Feeds a recorded battle to the game client by the battle's own clock. StartPlaying stores the
 * replay, sets the state and changes to the battle scene; OnRecv then answers the load-complete
 * request with a fresh runtime record and a start notice. From there Update hands out the
 * emoticons and sync notices that are due, and makes the result at the end time. The state has to
 * be back at RMS_None, where StopPlaying puts it, before another replay can start.
 */
using static Veltrane.Client.ZVCReplayMgr.ReplayMgrState;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

// In a replay the manager stands in for the server.
public sealed partial class ZVCReplayMgr
{
    /// <summary>Playing uses up its lists: to see it again, read the file again.</summary>
    public ReplayData? CurrentReplayData { get; private set; }

    /// <summary>
    /// Set back to NGST_1 at each start and stop, so a speed chosen in one replay does not carry
    /// over to the next.
    /// </summary>
    ZVM_GAME_SPEED_TYPE m_ZVM_GAME_SPEED_TYPE = ZVM_GAME_SPEED_TYPE.NGST_1;

    public ZVM_GAME_SPEED_TYPE GetPlayingGameSpeedType() => m_ZVM_GAME_SPEED_TYPE;

    public void SetPlayingGameSpeedType(ZVM_GAME_SPEED_TYPE speedType) => m_ZVM_GAME_SPEED_TYPE = speedType;

    /// <summary>
    /// A uid that is not on the list gives null, and the other overload then starts nothing.
    /// </summary>
    public void StartPlaying(long gameUID) => StartPlaying(GetReplayDataByUID(gameUID));

    public void StartPlaying(ReplayData? replayData)
    {
        // Playing and recording share m_currentRMS, so a running recording also keeps a replay
        // from starting.
        if (replayData is not { gameData: { } gameData } || !IsReplayOpened() || m_currentRMS != RMS_None)
        {
            return;
        }

        (CurrentReplayData, m_ZVM_GAME_SPEED_TYPE, m_currentRMS) = (replayData, ZVM_GAME_SPEED_TYPE.NGST_1, RMS_Playing);
        ResetLoadingData(gameData);
        BattleStage.Game?.SetGameDataDummy(gameData);
        ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAME, bForce: true);
    }

    /// <summary>Of the two loading requests, only the last has an answer.</summary>
    public static void OnRecv(ISerializable request)
    {
        if (request is ZVMPacket_GAME_LOAD_COMPLETE_REQ)
        {
            var runtime = new ZVMGameRuntimeData
            {
                m_ZVM_GAME_STATE = ZVM_GAME_STATE.NGS_START,
                m_ZVM_GAME_SPEED_TYPE = ZVM_GAME_SPEED_TYPE.NGST_1,
            };
            BattleStage.Game?.OnRecv(new ZVMPacket_GAME_LOAD_COMPLETE_ACK { gameRuntimeData = runtime });
            // Sent in the same call, but after the load answer, so that the runtime record is
            // handed over before the battle is told to start.
            ZVC_SCEN_GAME.Current?.OnRecv(new ZVMPacket_GAME_START_NOT());
        }
    }

    public void Update(ZVMGameRuntimeData gameRuntimeData)
    {
        if (CurrentReplayData is not { } replay || BattleStage.Game is not { } game)
        {
            return;
        }

        var now = gameRuntimeData.m_GameTime;
        // The result is made once, since the state then leaves RMS_Playing. This call returns
        // before it looks at the lists; the next one passes this branch and hands out what is
        // still due.
        if (m_currentRMS == RMS_Playing && now >= replay.gameEndTime)
        {
            ZVC_SCEN_GAME.Current?.GameResultUIData = MakeResult(game, replay);
            m_currentRMS = RMS_PlayingResult;
            return;
        }

        // Both lists are read from the front and have to be in order of time, because the loop
        // stops at the first entry still to come. With now at 5 and times of 3, 5 and 8, two
        // entries are handed out and the last one stays.
        while (replay.emoticonList is [var emoticon, ..] && emoticon.time <= now)
        {
            game.GetGameHud().GetZVCGameHudEmoticon()?.OnRecv(emoticon.not);
            replay.emoticonList.RemoveAt(0);
        }

        while (replay.syncList is [var notice, ..] && notice.gameTime <= now)
        {
            // Has to run before the game gets the notice; afterwards, it would overwrite the
            // winner that the entry itself names.
            NoteStates(notice, replay.pvpResult, gameRuntimeData);
            game.OnRecv(notice);
            replay.syncList.RemoveAt(0);
        }
    }

    /// <summary>Jumps to the end of a paused replay.</summary>
    public void LeavePlaying()
    {
        Tell("- LeavePlaying");
        if (CurrentReplayData is { } replay && BattleStage.Game is { } game)
        {
            // Only the clock is moved here. The result comes from the next Update, which finds the
            // end time reached.
            game.GetGameRuntimeData().m_GameTime = replay.gameEndTime;
            game.UI_GAME_PAUSE();
            ZVCUIGameOption.Dismiss();
        }
    }

    public void StopPlaying()
    {
        Tell("- StopPlaying");
        (CurrentReplayData, m_ZVM_GAME_SPEED_TYPE, m_currentRMS) = (null, ZVM_GAME_SPEED_TYPE.NGST_1, RMS_None);
    }

    static BattleResultData? MakeResult(ZVCGameClient game, ReplayData replay)
    {
        // Any result other than a win or a loss is shown as a draw.
        var outcome = replay.pvpResult switch
        {
            PVP_RESULT.WIN => BATTLE_RESULT_TYPE.BRT_WIN,
            PVP_RESULT.LOSE => BATTLE_RESULT_TYPE.BRT_LOSE,
            _ => BATTLE_RESULT_TYPE.BRT_DRAW,
        };
        var type = game.GetGameData()!.m_ZVM_GAME_TYPE;
        return MakePvPResultData(outcome, null, ZVCUIBattleStatistics.MakeBattleData(game, replay.gameRecord, type), type);
    }

    static void NoteStates(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT notice, PVP_RESULT result, ZVMGameRuntimeData runtime)
    {
        // A notice without a data pack counts as one with no entries.
        foreach (var datum in notice.gameSyncDataPack?.m_listGameSyncData ?? [])
        {
            foreach (var entry in datum.m_ZVMGameSyncData_GameState)
            {
                Tell($"SyncGameState [{entry.m_ZVM_GAME_STATE}]");
                if (entry.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_FINISH)
                {
                    // Holds until the entry is applied, which names the winner itself.
                    runtime.m_WinTeam = result switch
                    {
                        PVP_RESULT.WIN => ZVM_TEAM_TYPE.NTT_A1,
                        PVP_RESULT.LOSE => ZVM_TEAM_TYPE.NTT_B1,
                        _ => ZVM_TEAM_TYPE.NTT_DRAW,
                    };
                }
            }
        }
    }
}
