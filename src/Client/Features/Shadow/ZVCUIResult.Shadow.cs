/*
 * Turns the notice that ends a shadow palace battle into the data for the result screen. Win,
 * clear data and remaining life come from the notice, while multiplier, earlier life and best time
 * come from the player's palace state.
 */
using static Veltrane.Client.ZVCUIBattleStatistics;

namespace Veltrane.Client;

public sealed partial class ZVCUIResult
{
    /// <summary>
    /// Call it before the palace state takes over the new life, because the earlier life is read
    /// from that state as it stands.
    /// </summary>
    public static BattleResultData MakeShadowResultData(
        ZVMArmyData armyData,
        int dungeonID,
        ZVMPacket_GAME_END_NOT notice,
        ZVMShadowPalace shadowPalaceData,
        BattleData? battleData
    )
    {
        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        var (clear, run, data) = (notice.dungeonClearData, notice.shadowGameResult, NewResult(notice.win, battleData));
        var palace = shadowPalaceData.palaceDataList.Find(one => one.palaceId == shadowPalaceData.currentPalaceId);
        (data.m_ZVM_GAME_TYPE, data.m_multiply) = (ZVM_GAME_TYPE.NGT_SHADOW_PALACE, shadowPalaceData.rewardMultiply);
        (data.m_bShadowAllClear, data.m_bShowBonus) = (run?.rewardData is not null, notice.win && dungeon.m_bBonus_Resource);
        (data.m_ShadowPrevLife, data.m_ShadowCurrLife) = (shadowPalaceData.life, run?.life ?? 0);
        data.m_ShadowCurrClearTime = run?.dungeonData?.recentTime ?? 0;
        // Stays 0 if the current palace has no record or the record lacks this dungeon.
        data.m_ShadowBestClearTime = palace?.dungeonDataList.Find(one => one.dungeonId == dungeonID)?.bestTime ?? 0;
        data.m_lstMissionData = MissionsOf(dungeon, notice.win, clear);
        TakeRewards(data, clear is not null, clear?.rewardData, clear?.oneTimeRewards);
        TakeUnitExp(data, armyData, dungeon.IsUsingEventDeck() ? ZVMDeckIndex.None : notice.deckIndex, notice.updatedUnits);
        return data;
    }
}
