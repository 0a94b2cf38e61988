/*
 * Keeps what the unit wears as an array of item UIDs indexed by ITEM_EQUIP_POSITION, where 0 is an
 * empty slot. Wearing a piece is recorded twice, in the slot and in the item's m_OwnerUnitUID, and
 * a successful EquipItem or UnEquipItem changes both. InitEquipItemFromDb and ResetEquipment write
 * the slots alone.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitData
{
    /// <summary>Limit break level from which the second accessory slot is open.</summary>
    public const int ACC_2_UNLOCK_LEVEL = 3;

    /// <summary>
    /// This is the live array and no copy: later changes to the slots show through it, until
    /// InitEquipItemFromDb puts a new array in place.
    /// </summary>
    public IReadOnlyList<long> EquipItemUids => m_EquipItemList;

    public long GetEquipItemWeaponUid() => GetEquipUid(ITEM_EQUIP_POSITION.IEP_WEAPON);

    public long GetEquipItemDefenceUid() => GetEquipUid(ITEM_EQUIP_POSITION.IEP_DEFENCE);

    public long GetEquipItemAccessoryUid() => GetEquipUid(ITEM_EQUIP_POSITION.IEP_ACC);

    public long GetEquipItemAccessory2Uid() => GetEquipUid(ITEM_EQUIP_POSITION.IEP_ACC2);

    /// <summary>
    /// The position must be a valid index of the array. The equip methods turn IEP_NONE away before
    /// they come here.
    /// </summary>
    public long GetEquipUid(ITEM_EQUIP_POSITION eITEM_EQUIP_POSITION) => m_EquipItemList[(int)eITEM_EQUIP_POSITION];

    /// <summary>
    /// The order of the four values fixes the slot indices 0 to 3 and has to agree with the numbers
    /// of ITEM_EQUIP_POSITION.
    /// </summary>
    public void InitEquipItemFromDb(long weaponUid, long defenceUid, long accessoryUid, long accessroy2Uid) =>
        m_EquipItemList = [weaponUid, defenceUid, accessoryUid, accessroy2Uid];

    /// <summary>The pieces keep their owner.</summary>
    public void ResetEquipment() => Array.Clear(m_EquipItemList);

    public IEnumerable<long> GetValidEquipUids() => m_EquipItemList.Where(uid => uid > 0);

    public bool IsUnlockAccessory2() => m_LimitBreakLevel >= ACC_2_UNLOCK_LEVEL;

    /// <summary>
    /// Without an inventory there is no set, which the power calculation counts as 0.
    /// </summary>
    public ZVMEquipmentSet? GetEquipmentSet(ZVMInventoryData? inventoryData) =>
        inventoryData is null
            ? null
            : new(
                inventoryData.GetItemEquip(GetEquipItemWeaponUid()),
                inventoryData.GetItemEquip(GetEquipItemDefenceUid()),
                inventoryData.GetItemEquip(GetEquipItemAccessoryUid()),
                inventoryData.GetItemEquip(GetEquipItemAccessory2Uid())
            );

    /// <summary>Does not ask whether another unit wears the piece.</summary>
    public bool EquipItem(ZVMInventoryData InventoryData, long equip_item_uid, out long unequip_item_uid, ITEM_EQUIP_POSITION equipPosition)
    {
        unequip_item_uid = 0;
        if (equip_item_uid == 0 || equipPosition == ITEM_EQUIP_POSITION.IEP_NONE)
        {
            return false;
        }

        unequip_item_uid = GetEquipUid(equipPosition);
        // The old piece comes off first so that it loses its owner. Overwriting the slot alone
        // would leave that piece pointing to this unit.
        if (unequip_item_uid != 0 && !UnEquipItem(InventoryData, unequip_item_uid, equipPosition))
        {
            return false;
        }

        if (InventoryData.GetItemEquip(equip_item_uid) is not { } item)
        {
            return false;
        }

        item.m_OwnerUnitUID = m_UnitUID;
        m_EquipItemList[(int)equipPosition] = equip_item_uid;
        return true;
    }

    /// <summary>
    /// Expects the UID that sits in the given slot, since the item is found by UID and the slot is
    /// cleared by position. An already empty slot counts as a failure.
    /// </summary>
    public bool UnEquipItem(ZVMInventoryData InventoryData, long unequip_item_uid, ITEM_EQUIP_POSITION equipPisition)
    {
        if (equipPisition == ITEM_EQUIP_POSITION.IEP_NONE || GetEquipUid(equipPisition) == 0)
        {
            return false;
        }

        if (InventoryData.GetItemEquip(unequip_item_uid) is not { } item)
        {
            return false;
        }

        item.m_OwnerUnitUID = ZVMEquipItemData.NoOwner;
        m_EquipItemList[(int)equipPisition] = 0;
        return true;
    }

    public bool UnEquipItem(ZVMInventoryData InventoryData, long equipUid)
    {
        // The index found doubles as the position. A UID that is not worn gives -1 and so false;
        // UID 0 may find an empty slot, which the other overload then refuses.
        var slot = Array.IndexOf(m_EquipItemList, equipUid);
        return slot >= 0 && UnEquipItem(InventoryData, equipUid, (ITEM_EQUIP_POSITION)slot);
    }
}
