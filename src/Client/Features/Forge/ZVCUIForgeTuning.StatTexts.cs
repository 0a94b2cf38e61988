/*
 * Turns a random option into text with its stat name and its value at the piece's enchant level.
 * The overload taking an index finds the line and its stat group, decides between percent and
 * plain number, and passes both to the other overload.
 */
namespace Veltrane.Client;

// How a random option of a piece is written, here and on every card.
public sealed partial class ZVCUIForgeTuning
{
    /// <summary>
    /// A multipliable stat with a positive minimum rate is also a percentage, even if its type
    /// alone is not.
    /// </summary>
    public static bool IsPercentStat(ZVMEquipRandomStatTemplet? stat) =>
        stat is not null
        && (ZVMUnitStatManager.IsPercentStat(stat.m_StatType) || stat is { ApplyType: StatApplyType.Multipliable, m_MinStatRate: > 0 });

    /// <param name="index">1 or 2: the first or the second option.</param>
    public static string GetTuningOptionStatString(ZVMEquipItemData? item, int index)
    {
        if (item?.m_Stat.ElementAtOrDefault(index) is not { } line)
        {
            return "";
        }

        var templet = ZVMEquipTemplet.Find(item.m_ItemEquipID);
        var group = ZVMEquipTuningManager.GetEquipRandomStatGroupList(
            (index == 1 ? templet?.m_StatGroupID : templet?.m_StatGroupID_2) ?? 0
        );
        return GetTuningOptionStatString(line, item, IsPercentStat(group?.LastOrDefault(stat => stat.m_StatType == line.type)));
    }

    public static string GetTuningOptionStatString(EQUIP_ITEM_STAT line, ZVMEquipItemData item, bool bPercent)
    {
        // With a base of 10, 2 per level and enchant level 3 the value is 16, written +16. In
        // percent form a positive stat_factor replaces this value altogether.
        var value = line.stat_value + (line.stat_level_value * item.m_EnchantLevel);
        return bPercent
            ? ZVCUtilString.GetStatShortString(
                "{0} {1:0.0%}",
                line.type,
                ZVCUtilString.ThreeDecimals(line.stat_factor > 0 ? line.stat_factor : value)
            )
            : ZVCUtilString.GetStatShortString("{0} {1:+#;-#;''}", line.type, value);
    }
}
