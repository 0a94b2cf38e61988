namespace Veltrane.Client;

// TODO(ZVCReplayMgr): a stub of what the battle calls; nothing is recorded or played
public class ZVCReplayMgr
{
    public static ZVCReplayMgr? Instance => null;

    /// <summary>The viewer's choice.</summary>
    public ZVM_GAME_SPEED_TYPE m_ZVM_GAME_SPEED_TYPE { get; set; }

    public static bool IsPlayingReplay() => false;

    public static bool IsRecording() => false;

    public static bool IsReplayRecordingOpened() => false;

    public virtual void CreateNewReplayData(ZVMGameData gameData, ZVMGameRuntimeData? gameRuntimeData) { }

    public virtual void FillReplayData(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT packet) { }

    public virtual void FillReplayData(ZVMPacket_GAME_END_NOT packet) { }

    public virtual void FillReplayData(ZVMPacket_GAME_EMOTICON_NOT packet) { }

    public virtual void Update(ZVMGameRuntimeData gameRuntimeData) { }

    public virtual void OnGameScenEnd() { }
}
