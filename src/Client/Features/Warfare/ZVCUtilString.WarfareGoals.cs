using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.WARFARE_GAME_CONDITION;

namespace Veltrane.Client;

/// <remarks>Where a warfare stands, and what wins it.</remarks>
public static partial class ZVCUtilString
{
    public static string GET_STRING_WARFARE_RESULT_GAME_TIP => NumberedTips("SI_DP_WARFARE_RESULT_GAME_TIP", 4);

    public static string GetWFEpisodeNumber(ZVMWarfareTemplet? warfare) =>
        ZVMEpisodeMgr.FindStageTempletByBattleStrID(warfare?.m_WarfareStrID) is { } stage
            ? $"{stage.EpisodeTemplet.GetEpisodeTitle()} {GetEpisodeNumber(stage.EpisodeTemplet, stage)}"
            : "";

    public static string GetPlayingWarfare(string episodeTitle, int stageActID, int stageUINum) =>
        GetString("SI_DP_PLAYING_WARFARE", episodeTitle, stageActID, stageUINum);

    public static string GetWFMissionText(WARFARE_GAME_MISSION_TYPE missionType, int missionValue) =>
        missionType != WARFARE_GAME_MISSION_TYPE.WFMT_NONE && Enum.IsDefined(missionType)
            ? GetString($"SI_DP_WF_MISSION_TEXT_{missionType}", missionValue)
            : "";

    /// <summary>A mission that names no number, such as losing no ship, has no progress to show.</summary>
    public static string GetWFMissionTextWithProgress(WarfareGameData? run, WARFARE_GAME_MISSION_TYPE missionType, int missionValue)
    {
        var text = GetWFMissionText(missionType, missionValue);
        return text.Length == 0 || missionValue == 0
            ? text
            : text + GetCurrentProgress(ZVCWarfareManager.GetCurrentMissionValue(run, missionType), missionValue);
    }

    public static string GetCurrentProgress(int turnCount, int value) => $" ({turnCount}/{value})";

    public static string GetWFWinContionText(WARFARE_GAME_CONDITION winCondition) =>
        winCondition is WFC_KILL_BOSS or WFC_KILL_ALL or WFC_KILL_TARGET or WFC_TILE_ENTER or WFC_PHASE_TILE_HOLD
            ? GetString($"SI_DP_WF_WIN_CONDITION_TEXT_{winCondition}")
            : "";

    public static string GetWFLoseConditionText(WARFARE_GAME_CONDITION loseCondition) =>
        loseCondition is WFC_KILL_BOSS or WFC_KILL_ALL or WFC_KILL_COUNT or WFC_TILE_ENTER or WFC_PHASE
            ? GetString($"SI_DP_WF_LOSE_CONDITION_TEXT_{loseCondition}")
            : "";

    static string NumberedTips(string key, int count) =>
        string.Concat(Enumerable.Range(1, count).Select(number => GetString($"{key}{number}")));
}
