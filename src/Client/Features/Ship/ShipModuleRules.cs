/*
 * Answers two questions about a ship's command modules: whether an option may be changed, judged
 * with the current user's army data, and whether a slot already holds the best stat of its group.
 * IsMaxStat finds the passive row that fits the slot, then lets IsBest compare the slot with that
 * row's stats.
 */
namespace Veltrane.Client;

public static class ShipModuleRules
{
    extension(ZVMShipManager)
    {
        public static ZVM_ERROR_CODE CanModuleOptionChange(ZVMUnitData ship) =>
            ZVMShipManager.CanModuleOptionChange(ship, ZVCScenManager.CurrentUserData()?.m_ArmyData);

        /// <summary>Whether no draw of the group could give the slot a better stat.</summary>
        public static bool IsMaxStat(int passiveGroupId, ZVMShipCmdSlot? slot)
        {
            // Turns away a null slot as well as one whose stat is still NST_RANDOM.
            if (slot is not { statType: not ZVM_STAT_TYPE.NST_RANDOM })
            {
                return false;
            }

            // Roles and styles must match as whole sets, in whatever order; where several rows
            // fit, the last one counts.
            var passive = ZVMShipModuleGroupTemplet
                .GetPassiveListsByGroupId(passiveGroupId)
                ?.LastOrDefault(row => row.RoleTypes.SetEquals(slot.targetRoleType) && row.StyleTypes.SetEquals(slot.targetStyleType));
            var stats = ZVMShipModuleGroupTemplet.GetStatListsByGroupId(passive?.StatGroupId ?? 0) ?? [];
            return stats.Any(stat => stat.StatType == slot.statType && IsBest(slot, stat));
        }
    }

    /// <summary>
    /// Value and factor must both reach their limit. A stat whose name is reversed when negative is
    /// best at its lowest, so it is held against the minimum.
    /// </summary>
    static bool IsBest(ZVMShipCmdSlot slot, ZVMCommandModuleRandomStatTemplet stat) =>
        ZVCUtilString.IsNameReversedIfNegative(slot.statType)
            ? slot.statValue <= stat.MinStatValue && slot.statFactor <= stat.MinStatFactor
            : slot.statValue >= stat.MaxStatValue && slot.statFactor >= stat.MaxStatFactor;
}
