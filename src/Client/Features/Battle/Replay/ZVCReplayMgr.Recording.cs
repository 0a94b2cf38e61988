/*
 * Records a battle while it is being played. CreateNewReplayData makes a ReplayRecorder, the
 * FillReplayData overloads add sync notices, emoticons and the result to it, and StopRecording
 * saves or drops it. Without a recorder the fill calls do nothing, so callers need not ask whether
 * a recording is running.
 */
using static Veltrane.Client.ZVCReplayMgr.ReplayMgrState;

namespace Veltrane.Client;

// Messages go back to their pool once they are handled, so the recorder gets copies.
public sealed partial class ZVCReplayMgr
{
    ReplayRecorder? m_replayRecorder;

    static float GameTime => BattleStage.Game?.GetGameRuntimeData().m_GameTime ?? 0;

    public void CreateNewReplayData(ZVMGameData? gameData, ZVMGameRuntimeData? gameRuntimeData)
    {
        if (m_currentRMS == RMS_Recording)
        {
            // The last match never came to its result.
            StopRecording(saveData: false);
        }

        // A recording left over was cleared above and does not stop a new one, but a replay that
        // is playing does.
        if (!IsReplayRecordingOpened() || gameData is null || gameRuntimeData is null || m_currentRMS != RMS_None)
        {
            return;
        }

        var name = MakeReplayDataFileName(gameData.m_GameUID);
        try
        {
            // ResetLoadingData gets the copy, so the running match keeps its own data.
            var setup = gameData.DeepCopy();
            ResetLoadingData(setup);
            m_replayRecorder = new ReplayRecorder(name, setup, gameRuntimeData);
            // Set only once the recorder exists: if its constructor throws, the state stays at
            // RMS_None and a later match can still be recorded.
            m_currentRMS = RMS_Recording;
            Tell($"Create New ReplayData [{name}] GameType[{gameData.m_ZVM_GAME_TYPE}]");
        }
        // The match matters more than its recording.
        catch (Exception exception)
        {
            Tell("Create New ReplayData Failed ");
            Log.Warn($"[Replay] {exception}");
        }
    }

    public void FillReplayData(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT packet) => m_replayRecorder?.AddSyncData(packet.DeepCopy());

    /// <summary>
    /// An emoticon is stamped with the battle's clock here, as playback hands it out by that time.
    /// A sync notice brings a gameTime of its own.
    /// </summary>
    public void FillReplayData(ZVMPacket_GAME_EMOTICON_NOT packet) =>
        m_replayRecorder?.AddEmoticonData(new() { time = GameTime, not = packet.DeepCopy() });

    /// <summary>
    /// Without pvpResultData only win decides, so a draw can come only from that data.
    /// </summary>
    public void FillReplayData(ZVMPacket_GAME_END_NOT packet) =>
        FillResult(packet.pvpResultData?.result ?? (packet.win ? PVP_RESULT.WIN : PVP_RESULT.LOSE), packet.gameRecord);

    public void FillReplayData(ZVMPacket_ASYNC_PVP_GAME_END_NOT packet) => FillResult(packet.result, packet.gameRecord);

    public void StopRecording(bool saveData)
    {
        Tell("- StopRecording");
        if (saveData)
        {
            SaveReplayData();
        }

        // After a save the field is already null, so this closes only a recording that is being
        // dropped.
        m_replayRecorder?.CloseSyncNotPackets();
        (m_replayRecorder, m_currentRMS) = (null, RMS_None);
    }

    /// <summary>The recorder belongs to its writing thread from here on.</summary>
    void SaveReplayData()
    {
        if (m_replayRecorder is { } recorder)
        {
            // The folder's name is read before the write begins, so a later change of user does
            // not redirect the file. Nobody awaits the task, which is why Write logs its own
            // exceptions.
            _ = Write(recorder, UserFolderName);
        }

        m_replayRecorder = null;

        static async Task Write(ReplayRecorder recorder, string folder)
        {
            try
            {
                await recorder.FinishAsync(folder);
            }
            catch (Exception exception)
            {
                Log.Error($"[Replay] {exception}");
            }
        }
    }

    void FillResult(PVP_RESULT result, ZVMGameRecord? gameRecord)
    {
        if (m_replayRecorder is { } recorder)
        {
            // Without a game record an empty one is stored, so the recorder gets no null.
            recorder.SetGameResult(result, GameTime, gameRecord?.DeepCopy() ?? new());
            Tell("- GAME_END_NOT");
        }
    }
}
