/*
 * Turns a boss fight's outcome into the data of the result page; without a boss result or a known
 * dungeon the caller gets an empty object, never null.
 */
using static Veltrane.Client.ZVCUIBattleStatistics;

namespace Veltrane.Client;

// A guild's boss too is fought in turns, for the damage.
public sealed partial class ZVCUIResult
{
    public static BattleResultData MakeRaidResultData(int dungeonID, ZVMRaidBossResultData? cZVMRaidBossResultData, BattleData? battleData)
    {
        if (cZVMRaidBossResultData is null)
        {
            Log.Error("BossResultData is null!! When make Raid Result Data");
            return new();
        }

        if (FindDungeon(dungeonID) is not { } dungeon)
        {
            return new();
        }

        // The boss must be down to 0 or below; 0.5 left does not count as beaten.
        var data = NewResult(cZVMRaidBossResultData.curHP <= 0, battleData);
        (data.m_RaidBossResultData, data.m_bShowMedal, data.m_bShowBonus) = (cZVMRaidBossResultData, true, dungeon.m_bBonus_Resource);
        return data;
    }
}
