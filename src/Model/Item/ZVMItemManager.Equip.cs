/*
 * Answers questions about owned pieces of equipment: whether one may be given up, what breaking it
 * down yields, where it is worn and whether it can be upgraded. The methods combine the piece's
 * own record with its templet, and with the army or inventory where the answer depends on them.
 * None of them changes the data passed in. GetSetUpgradeSlotState builds on
 * CanUpgradeEquipByCoreID, asking it about each candidate for a recipe until one is ready.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

// What may be done with one owned piece of equipment.
public static partial class ZVMItemManager
{
    /// <summary>Whether it may be broken down or used up.</summary>
    public static ZVM_ERROR_CODE CanRemoveItem(ZVMEquipItemData equip_item_data) =>
        equip_item_data.m_bLock ? NEC_FAIL_ITEM_LOCKED
        : equip_item_data.m_OwnerUnitUID > 0 ? NEC_FAIL_UNIT_EQUIP_ITEM
        : NEC_OK;

    /// <summary>What breaking these down gives, summed by item.</summary>
    public static List<ZVMItemMiscData> GetRemoveRewards(IEnumerable<ZVMEquipItemData> pieces) =>
        [
            .. pieces
                .SelectMany(static piece => GetEquipTemplet(piece.m_ItemEquipID)?.m_OnRemoveItemList ?? [])
                .GroupBy(static part => part.m_ItemID, static part => (long)part.m_ItemCount)
                .Select(static counts => new ZVMItemMiscData(counts.Key, counts.Sum(), 0)),
        ];

    /// <summary>A unit wears one exclusive piece at most.</summary>
    public static bool HasSeveralExclusives(IEnumerable<long> uids, ZVMInventoryData inventory) =>
        uids.Distinct()
            .Count(uid => inventory.GetItemEquip(uid) is { } piece && GetEquipTemplet(piece.m_ItemEquipID)?.IsPrivateEquip() == true) > 1;

    /// <summary>
    /// The piece knows its owner but not its slot, so the slot is found by comparing uids on the
    /// owner's side.
    /// </summary>
    public static ITEM_EQUIP_POSITION GetItemEquipPosition(ZVMEquipItemData? eqipItem, ZVMArmyData? army)
    {
        // The pattern also fails for a null piece, and an owner uid of 0 or below counts as not
        // worn. A missing army or an unknown unit gives the same answer.
        if (eqipItem is not { m_OwnerUnitUID: > 0 } || army?.GetUnitFromUID(eqipItem.m_OwnerUnitUID) is not { } owner)
        {
            return ITEM_EQUIP_POSITION.IEP_NONE;
        }

        // Walks the enum by value, so the slots must lie without gaps from IEP_WEAPON up to
        // IEP_MAX, which is itself left out.
        for (var position = ITEM_EQUIP_POSITION.IEP_WEAPON; position < ITEM_EQUIP_POSITION.IEP_MAX; position++)
        {
            if (owner.GetEquipUid(position) == eqipItem.m_ItemUid)
            {
                return position;
            }
        }

        // The owner was found, but none of its slots holds this uid.
        return ITEM_EQUIP_POSITION.IEP_NONE;
    }

    /// <summary>Whether the piece is ready to be the core of an upgrade.</summary>
    public static ZVC_EQUIP_UPGRADE_STATE CanUpgradeEquipByCoreID(ZVMEquipItemData? coreEquipData)
    {
        if (coreEquipData is null)
        {
            return ZVC_EQUIP_UPGRADE_STATE.NOT_HAVE;
        }

        if (GetEquipTemplet(coreEquipData.m_ItemEquipID) is not { } templet)
        {
            return ZVC_EQUIP_UPGRADE_STATE.NONE;
        }

        // The level is tested before the precision, so a piece that lacks both reports
        // NEED_ENHANCE.
        if (coreEquipData.m_EnchantLevel < templet.m_MaxEnchantLevel)
        {
            return ZVC_EQUIP_UPGRADE_STATE.NEED_ENHANCE;
        }

        // Both sub stats must be at full precision; one that falls short is enough for
        // NEED_PRECISION.
        return
            coreEquipData.m_Precision < ZVMEquipTuningManager.MAX_PRECISION
            || coreEquipData.m_Precision2 < ZVMEquipTuningManager.MAX_PRECISION
            ? ZVC_EQUIP_UPGRADE_STATE.NEED_PRECISION
            : ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE;
    }

    /// <summary>All pieces that could be the core of the recipe, and whether one of them is ready.</summary>
    public static ZVC_EQUIP_UPGRADE_STATE GetSetUpgradeSlotState(
        ZVMItemEquipUpgradeTemplet upgradeTemplet,
        ZVMInventoryData inventory,
        out List<ZVMEquipItemData> lstCoreEquipData
    )
    {
        // A recipe without a core templet compares each id with null, which matches nothing, and
        // so ends as NOT_HAVE. The list is filled whether or not a piece is ready.
        lstCoreEquipData =
        [
            .. inventory.EquipItems.Values.Where(item => item.m_ItemEquipID == upgradeTemplet.CoreEquipTemplet?.m_ItemEquipID),
        ];
        if (lstCoreEquipData.Count == 0)
        {
            return ZVC_EQUIP_UPGRADE_STATE.NOT_HAVE;
        }

        // One ready piece is enough. Otherwise the answer is NEED_ENHANCE, even when precision is
        // all that is lacking; CanUpgradeEquipByCoreID gives the state of a single piece.
        return lstCoreEquipData.Exists(item => CanUpgradeEquipByCoreID(item) == ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE)
            ? ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE
            : ZVC_EQUIP_UPGRADE_STATE.NEED_ENHANCE;
    }
}
