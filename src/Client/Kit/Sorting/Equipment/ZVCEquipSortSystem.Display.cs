/*
 * Builds equipment pieces from an equipment id alone, without a player's inventory.
 * MakeTempEquipData looks up the templet, raises level and precision if maxima are wanted, and
 * appends the sub stats that MakeSubStat makes. MakeTempEquipDataWithAllSet calls it for each set
 * and then renumbers the pieces.
 */
namespace Veltrane.Client;

// Pieces that stand for kinds of equipment, which no inventory holds.
public sealed partial class ZVCEquipSortSystem
{
    /// <summary>Its uid is the equipment's id. A sub stat that could be one of several is NST_RANDOM. Blank for an unknown id.</summary>
    public static ZVMEquipItemData MakeTempEquipData(int equipID, int setOptionID = 0, bool bMaxValue = false)
    {
        if (ZVMItemManager.GetEquipTemplet(equipID) is not { } templet)
        {
            return new();
        }

        var piece = new ZVMEquipItemData(equipID, templet) { m_SetOptionId = setOptionID };
        if (bMaxValue)
        {
            piece.m_EnchantLevel = templet.m_MaxEnchantLevel;
            piece.m_Precision = piece.m_Precision2 = ZVMEquipTuningManager.MAX_PRECISION;
        }

        // Enchant pieces get no sub stats. Group ids of 0 or less are dropped, so groups 12 and 0
        // append a single line.
        if (templet.m_ItemEquipPosition != ITEM_EQUIP_POSITION.IEP_ENCHANT)
        {
            int[] groups = [templet.m_StatGroupID, templet.m_StatGroupID_2];
            piece.m_Stat.AddRange(groups.Where(static group => group > 0).Select(group => MakeSubStat(group, bMaxValue)));
        }

        return piece;
    }

    /// <summary>One piece for each set that the equipment can have.</summary>
    public static List<ZVMEquipItemData> MakeTempEquipDataWithAllSet(int equipID)
    {
        var pieces = new List<ZVMEquipItemData>();
        foreach (var (place, setID) in (ZVMItemManager.GetEquipTemplet(equipID)?.SetGroupList ?? []).Index())
        {
            var piece = MakeTempEquipData(equipID, setID);
            // Without this the pieces would share the equipment id as uid, and the sort caches are
            // keyed by uid. Equipment 1203 at place 2 becomes 120302; 100L keeps the product in
            // long.
            piece.m_ItemUid = (equipID * 100L) + place;
            pieces.Add(piece);
        }

        return pieces;
    }

    public static void SetMaximumStatValue(EQUIP_ITEM_STAT stat, ZVMEquipRandomStatTemplet randomStatTemplet)
    {
        // A fixed value takes precedence over a rate. With neither above 0 the stat stays as it
        // was.
        if (randomStatTemplet.m_MaxStatValue > 0)
        {
            stat.stat_value = randomStatTemplet.m_MaxStatValue;
        }
        else if (randomStatTemplet.m_MaxStatRate > 0)
        {
            stat.stat_factor = randomStatTemplet.m_MaxStatRate;
        }
    }

    static EQUIP_ITEM_STAT MakeSubStat(int groupID, bool atMaximum)
    {
        var stat = new EQUIP_ITEM_STAT();
        // The pattern matches a group of exactly one entry; otherwise the stat keeps the type it
        // was created with.
        if (ZVMEquipTuningManager.GetEquipRandomStatGroupList(groupID) is [var only])
        {
            stat.type = only.m_StatType;
            if (atMaximum)
            {
                SetMaximumStatValue(stat, only);
            }
        }

        return stat;
    }
}
