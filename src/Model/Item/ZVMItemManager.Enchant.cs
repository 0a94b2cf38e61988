/*
 * Works out the experience that equipment needs and gives, and whether an enchant may go ahead.
 * LoadFromLUA_EquipEnchantExp fills a static table keyed by tier and level, and must run before
 * the other methods, which find no level in an empty table. The experience methods join a row of
 * that table with the tier and grade from the piece's templet. CanEnchantItem checks a request and
 * changes nothing: it neither takes materials or credits nor raises the level.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// Enchanting: a piece of equipment grows by using up others.
public static partial class ZVMItemManager
{
    /// <summary>Credits for each point of experience.</summary>
    public const int ZVM_ENCHANT_CREDIT_MULTI_VALUE = 8;

    static Dictionary<(int Tier, int Level), ZVMEquipEnchantExpTemplet> enchantExp = [];

    public static bool LoadFromLUA_EquipEnchantExp(string filename)
    {
        // A fresh dictionary, so that a second load does not meet the rows of the first and report
        // them as repeated.
        enchantExp = [];
        var rows = ZVMTempletLoader.LoadCommonPath(ItemScripts, filename, "EQUIP_ENCHANT_EXP_TABLE", ZVMEquipEnchantExpTemplet.LoadFromLUA);
        foreach (var row in rows)
        {
            if (!enchantExp.TryAdd(row.Key, row))
            {
                Log.ErrorAndExit(
                    $"[EquipEnchantExp] the level repeats. tier:{row.m_EquipTier} level:{row.m_EquipEnchantLevel} filename:{filename}"
                );
            }
        }

        // False when the table yielded no rows.
        return enchantExp.Count > 0;
    }

    /// <summary>
    /// Null when the tier has no such level; the methods built on it turn that into -1.
    /// </summary>
    public static ZVMEquipEnchantExpTemplet? GetEquipEnchantExpTemplet(int tierId, int equipEnchantLevel) =>
        enchantExp.GetValueOrDefault((tierId, equipEnchantLevel));

    /// <summary>From that level to the next; -1 when there is no such level.</summary>
    public static int GetEnchantRequireExp(int target_tier, int target_level, ZVM_ITEM_GRADE target_grade) =>
        GetEquipEnchantExpTemplet(target_tier, target_level)?.GetRequiredExp(target_grade) ?? -1;

    /// <inheritdoc cref="GetEnchantRequireExp(int, int, ZVM_ITEM_GRADE)"/>
    public static int GetEnchantRequireExp(ZVMEquipItemData equipItemData)
    {
        if (GetEquipTemplet(equipItemData.m_ItemEquipID) is { } templet)
        {
            return GetEnchantRequireExp(templet.m_ZVM_ITEM_TIER, equipItemData.m_EnchantLevel, templet.m_ZVM_ITEM_GRADE);
        }

        Log.ErrorAndExit($"[ZVMEquipTemplet] Fail - Item Equip ID : {equipItemData.m_ItemEquipID}");
        return -1;
    }

    /// <summary>What the piece gives as material; -1 when it is none.</summary>
    public static int GetEquipEnchantFeedExp(ZVMEquipItemData equipItemData) =>
        GetEquipTemplet(equipItemData.m_ItemEquipID) is { } templet
        && GetEquipEnchantExpTemplet(templet.m_ZVM_ITEM_TIER, equipItemData.m_EnchantLevel) is { } row
            ? (int)(row.m_ReqEnchantFeedEXPBonusRate * templet.m_FeedEXP)
            : -1;

    /// <summary>The last level before the first gap; -1 for an unknown tier.</summary>
    public static int GetMaxEquipEnchantLevel(int equipTier)
    {
        // Counts up from level 0. With rows for 0, 1, 2 and 4 the loop stops at 3 and the result
        // is 2; without a row for 0 it is -1.
        var level = 0;
        while (enchantExp.ContainsKey((equipTier, level)))
        {
            level++;
        }

        return level - 1;
    }

    /// <summary>
    /// Adds up the requirements of all levels from 0 to the last, the last included. An unknown
    /// tier has a last level of -1, which makes the range empty and the sum 0.
    /// </summary>
    public static int GetMaxEquipEnchantExp(int equipID) =>
        GetEquipTemplet(equipID) is { } templet
            ? Enumerable
                .Range(0, GetMaxEquipEnchantLevel(templet.m_ZVM_ITEM_TIER) + 1)
                .Sum(level => Math.Max(0, GetEnchantRequireExp(templet.m_ZVM_ITEM_TIER, level, templet.m_ZVM_ITEM_GRADE)))
            : 0;

    public static int GetNeedExpToMaxLevel(ZVMEquipItemData equipData)
    {
        if (GetEquipTemplet(equipData.m_ItemEquipID) is not { } templet)
        {
            return 0;
        }

        // What is left of the current level comes first, then the full levels after it. At level 2
        // with 30 points, a last level of 5 and 100 points per level, that is 70 + 100 + 100 =
        // 270.
        var need = GetEnchantRequireExp(equipData) - equipData.m_EnchantExp;
        var lastLevel = GetMaxEquipEnchantLevel(templet.m_ZVM_ITEM_TIER);
        // The last level is left out, since its row would lead beyond the top.
        for (var level = equipData.m_EnchantLevel + 1; level < lastLevel; level++)
        {
            need += GetEnchantRequireExp(templet.m_ZVM_ITEM_TIER, level, templet.m_ZVM_ITEM_GRADE);
        }

        return need;
    }

    /// <summary>
    /// Asks only about the deck of the unit that wears the piece; the level reached and the
    /// materials play no part.
    /// </summary>
    public static ZVM_ERROR_CODE CanEnchantItem(ZVMUserData userdata, ZVMEquipItemData target_equip_item) =>
        ZVMEquipTemplet.CheckAway(userdata.m_ArmyData.GetDeckDataByUnitUID(target_equip_item.m_OwnerUnitUID));

    public static ZVM_ERROR_CODE CanEnchantItem(ZVMUserData userdata, long itemUID) =>
        userdata.m_InventoryData.GetItemEquip(itemUID) is { } item ? CanEnchantItem(userdata, item) : NEC_FAIL_INVALID_ITEM_UID;

    /// <summary>
    /// Checks the list, the target, each material and last the credits, and returns the first
    /// failure. An empty or missing list is refused.
    /// </summary>
    public static ZVM_ERROR_CODE CanEnchantItem(
        ZVMUserData userdata,
        ZVMEquipItemData target_equip_item,
        IReadOnlyCollection<long>? material_item_list
    )
    {
        if (material_item_list is null or { Count: 0 })
        {
            return NEC_FAIL_INVALID_ITEM_UID;
        }

        if (CanEnchantItem(userdata, target_equip_item) is not NEC_OK and var away)
        {
            return away;
        }

        // A long, so that the sum and its product with the credit rate are not computed in int.
        var exp = 0L;
        // No piece is used up twice, and none for itself.
        var used = new HashSet<long> { target_equip_item.m_ItemUid };
        foreach (var uid in material_item_list)
        {
            if (!used.Add(uid) || userdata.m_InventoryData.GetItemEquip(uid) is not { } material)
            {
                return NEC_FAIL_INVALID_ITEM_UID;
            }

            // A locked or worn piece cannot serve as material.
            if (CanRemoveItem(material) is not NEC_OK and var kept)
            {
                return kept;
            }

            // -1 marks a piece without a templet or a table row. It must not reach the sum, where
            // it would lower the price; a feed of 0 is accepted.
            if (GetEquipEnchantFeedExp(material) is not -1 and var feed)
            {
                exp += feed;
            }
            else
            {
                return NEC_FAIL_INVALID_EQUIP_ITEM;
            }
        }

        // Materials worth 100 and 250 cost 350 * 8 = 2800 credits, and holding exactly 2800 is
        // enough.
        return userdata.GetCredit() < exp * ZVM_ENCHANT_CREDIT_MULTI_VALUE ? NEC_FAIL_INSUFFICIENT_CREDIT : NEC_OK;
    }
}
