using static Veltrane.Client.ZVCUIBattleStatistics;

namespace Veltrane.Client;

public sealed partial class ZVCUIResult
{
    public static BattleResultData MakeGuildCoopArenaResultData(
        ZVMArmyData armyData,
        int dungeonID,
        bool bWin,
        ZVMDungeonClearData? dungeonClearData,
        ZVMDeckIndex deckIndex,
        BattleData? battleData
    )
    {
        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        var data = NewResult(bWin, battleData);
        (data.m_bShowMedal, data.m_bShowBonus, data.m_bShowClearPoint) = (true, bWin && dungeon.m_bBonus_Resource, true);
        (data.m_lstMissionData, data.m_RewardData) = (
            MissionsOf(dungeon, bWin, dungeonClearData),
            dungeonClearData?.rewardData?.DeepCopy()
        );
        if (dungeonClearData is null)
        {
            TakeUnitExp(data, armyData, deckIndex, null);
        }

        var arena = ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet.Values.FirstOrDefault(one => one.SeasonDungeonId == dungeonID);
        data.m_fArenaClearPoint = arena is null ? 0 : ZVCGuildCoopManager.GetClearPointPercentage(arena.StageArenaIndex);
        return data;
    }
}
