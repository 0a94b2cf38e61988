using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Model.DUNGEON_GAME_MISSION_TYPE;

namespace Veltrane.Client;

/// <remarks>What a dungeon gives its medals for.</remarks>
public static partial class ZVCUtilString
{
    const string DungeonMissionKey = "SI_DP_DG_MISSION_TEXT_GAME_MISSION_TYPE_";

    public static string GET_STRING_INGAME_USER_B_LEVEL_ONE_PARAM => GET_STRING_LEVEL_ONE_PARAM;

    public static string GetDGMissionText(DUNGEON_GAME_MISSION_TYPE missionType, int missionValue) =>
        missionType switch
        {
            DGMT_TIME when missionValue % 60 < 1 => GetString($"{DungeonMissionKey}DGMT_TIME_ELSE", missionValue / 60),
            DGMT_TIME => GetString($"{DungeonMissionKey}DGMT_TIME_HAVE_SEC", missionValue / 60, missionValue % 60),
            >= DGMT_CLEAR and <= DGMT_DECKCOUNT_SUPPORTER => GetString($"{DungeonMissionKey}{missionType}", missionValue),
            _ => "",
        };

    public static string GetDGMissionTextWithProgress(ZVMGame game, DUNGEON_GAME_MISSION_TYPE missionType, int missionValue)
    {
        if (missionType == DGMT_NONE)
        {
            return "";
        }

        var (now, unit) = (GetDGMissionProgress(game, missionType), missionType == DGMT_SHIP_HP_DAMAGE ? " %" : "");
        var progress = $"{GetDGMissionAmount(missionType, now)}/{GetDGMissionAmount(missionType, missionValue)}{unit}";
        return $"{GetDGMissionText(missionType, missionValue)} ({progress})";
    }

    /// <summary>Several battles in a row are timed as one.</summary>
    public static int GetDGMissionProgress(ZVMGame game, DUNGEON_GAME_MISSION_TYPE missionType)
    {
        var earlier = game.GetGameData() is { m_ZVM_GAME_TYPE: ZVM_GAME_TYPE.NGT_PHASE } ? ZVCPhaseManager.PhaseModeState : null;
        return ZVMDungeonManager.GetCurrentMissionValue(game, missionType)
            + (missionType == DGMT_TIME ? (int)(earlier?.totalPlayTime ?? 0) : 0);
    }

    /// <summary>Time reads as it does in the mission's own text.</summary>
    public static string GetDGMissionAmount(DUNGEON_GAME_MISSION_TYPE missionType, int amount) =>
        missionType == DGMT_TIME ? $"{amount / 60}:{amount % 60:00}" : $"{amount}";
}
