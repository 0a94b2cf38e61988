/*
 * Builds the result data of a boss battle: the common part comes from NewResult, then game type,
 * missions and scores are added.
 */
using static Veltrane.Client.ZVCUIBattleStatistics;

namespace Veltrane.Client;

public sealed partial class ZVCUIResult
{
    public static BattleResultData MakeFierceResultData(
        int dungeonID,
        bool bWin,
        ZVMDungeonClearData? dungeonClearData,
        ZVMFierceResultData? fierceResult,
        BattleData? battleData
    )
    {
        // An unknown dungeon gives an empty result instead of null.
        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        var data = NewResult(bWin, battleData);
        (data.m_ZVM_GAME_TYPE, data.m_lstMissionData) = (ZVM_GAME_TYPE.NGT_FIERCE, MissionsOf(dungeon, bWin, dungeonClearData));
        // Without a boss result the score, health and time fields keep what NewResult gave them.
        if (fierceResult is not null)
        {
            (data.m_iFierceScore, data.m_iFierceBestScore) = (fierceResult.accquirePoint, fierceResult.bestPoint);
            (data.m_fFierceLastBossHPPercent, data.m_fFierceRestTime) = (fierceResult.hpPercent, fierceResult.restTime);
        }

        return data;
    }
}
