using static Veltrane.Client.ZVCReplayMgr.ReplayMgrState;

namespace Veltrane.Client;

/// <summary>Records the player's matches, and plays them back through the ordinary battle scene. It does one of the two at a time.</summary>
public sealed partial class ZVCReplayMgr
{
    ReplayMgrState m_currentRMS;

    public enum ReplayMgrState
    {
        RMS_None,
        RMS_Recording,
        RMS_Playing,

        /// <summary>The result is ready; the battle on the screen plays out.</summary>
        RMS_PlayingResult,
    }

    static ReplayMgrState State => GetZVCReplaMgr()?.m_currentRMS ?? RMS_None;

    public static ZVCReplayMgr? GetZVCReplaMgr() => ZVCScenManager.GetScenManager()?.GetZVCReplayMgr();

    public static bool IsReplayOpened() => GetZVCReplaMgr() is not null && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_REPLAY);

    public static bool IsReplayRecordingOpened() =>
        GetZVCReplaMgr() is not null
        && BattleStage.Game?.IsObserver(ZVCScenManager.CurrentUserData()) != true
        && (IsReplayOpened() || ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_REPLAY_RECORDING));

    public static bool IsReplayLobbyTabOpened() => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.FIREBASE_CRASH_TEST);

    public static bool IsRecording() => State == RMS_Recording;

    public static bool IsPlayingReplay() => State is RMS_Playing or RMS_PlayingResult && IsReplayOpened();

    /// <summary>The flags tell of the battle that the record was taken from.</summary>
    public static void ResetLoadingData(ZVMGameData gameData)
    {
        var (teamA, teamB) = (gameData.m_ZVMGameTeamDataA, gameData.m_ZVMGameTeamDataB);
        foreach (var unit in teamA.m_listDynamicRespawnUnitData.Concat(teamB.m_listDynamicRespawnUnitData))
        {
            unit.m_bLoadedServer = unit.m_bLoadedClient = false;
        }
    }

    /// <summary>The result, which comes after the battle's scene, still has to know that it was a replay.</summary>
    public void OnGameScenEnd()
    {
        if (m_currentRMS == RMS_Playing)
        {
            StopPlaying();
        }
    }

    /// <summary>A recording waits for the result, and goes on in a battle that the player rejoins. Anywhere else it is dropped.</summary>
    public void OnScenChange(ZVM_SCEN_ID next)
    {
        if (m_currentRMS == RMS_Recording && next is not (ZVM_SCEN_ID.NSI_GAME_RESULT or ZVM_SCEN_ID.NSI_GAME))
        {
            StopRecording(saveData: false);
        }
        else if (m_currentRMS == RMS_PlayingResult && next != ZVM_SCEN_ID.NSI_GAME_RESULT)
        {
            StopPlaying();
        }
    }

    public void OnResultOpened()
    {
        if (IsPlayingReplay())
        {
            StopPlaying();
        }
        else if (IsRecording())
        {
            StopRecording(saveData: true);
        }
    }

    static void Tell(string line) => Log.Info($"<color=#FFFFF0FF>[Replay] {line}</color>");
}
