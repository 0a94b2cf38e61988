/*
 * Carries the server's answers on equipping, locking and removing items into the local army and
 * inventory. Each handler leaves local data alone if Check rejects the error code. Otherwise it
 * changes the item or unit first, then reports the change through the Update methods and closes or
 * opens the windows concerned. TakeOff and PutOn do the two halves of an equip answer.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EQUIP_ITEM_EQUIP_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        if (user.m_ArmyData.GetUnitFromUID(sPacket.unitUID) is { } unit)
        {
            // One answer may carry both uids, as in a swap: with 11 to remove and 12 to equip, 11
            // leaves the position before 12 takes it. A uid of 0 skips its half.
            if (sPacket.unequipItemUID > 0)
            {
                TakeOff(user, unit, sPacket.unequipItemUID, sPacket.equipPosition);
            }

            if (sPacket.equipItemUID > 0)
            {
                PutOn(user, unit, sPacket.equipItemUID, sPacket.equipPosition);
            }

            user.m_ArmyData.UpdateUnitData(unit);
        }

        // Reached also when the unit is not found, so the item box does not stay open.
        ZVCPopupItemEquipBox.CloseItemBox();
        ZVCRecallManager.OnUnequipComplete();
    }

    public static void OnRecv(ZVMPacket_LOCK_EQUIP_ITEM_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && Holdings.Equip(sPacket.equipItemUID) is { } item)
        {
            item.m_bLock = sPacket.isLock;
            ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemEquip(item);
        }
    }

    public static void OnRecv(ZVMPacket_REMOVE_EQUIP_ITEM_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData()?.m_InventoryData is not { } inventory)
        {
            return;
        }

        inventory.RemoveItemEquip(sPacket.removeEquipItemUIDList);
        ZVCUINPCBase.PlayVoice(NPC_TYPE.FACTORY_RURIDEDIV, NPC_ACTION_TYPE.ITEM_RECYCLE, false);
        // Without rewards the items are still gone from the inventory, but no window is closed and
        // no result shown.
        if (sPacket.rewardItemDataList.Count == 0)
        {
            return;
        }

        inventory.AddItemMisc(sPacket.rewardItemDataList);
        if (ZVCScenManager.GetScenManager() is { } scenes && scenes.GetNowScenID() is ZVM_SCEN_ID.NSI_INVENTORY or ZVM_SCEN_ID.NSI_OFFICE)
        {
            ZVC_SCEN_INVENTORY.OnRemoveEquipItemAck();
        }
        else
        {
            ZVCUIInventory.CheckInstanceAndClose();
        }

        ZVCUIResult.Instance?.OpenItemGain(sPacket.rewardItemDataList, ZVCUtilString.GET_STRING_ITEM_GAIN);
    }

    static void TakeOff(ZVMUserData user, ZVMUnitData unit, long uid, ITEM_EQUIP_POSITION position)
    {
        // A failure is only logged; the item is still refreshed and the picker still handled.
        if (!unit.UnEquipItem(user.m_InventoryData, uid, position))
        {
            Log.Error("UnitData.UnEquipItem failed");
        }

        user.m_InventoryData.UpdateItemEquip(Holdings.Equip(uid));
        // Closes the open inventory only if its options hold a callback for the empty slot; other
        // uses of that window stay open.
        if (ZVCUIInventory.OpenedInstance is { } picker && picker.GetZVCUIInventoryOption().m_dOnClickEmptySlot is not null)
        {
            picker.Close();
        }
    }

    static void PutOn(ZVMUserData user, ZVMUnitData unit, long uid, ITEM_EQUIP_POSITION position)
    {
        if (!unit.EquipItem(user.m_InventoryData, uid, out _, position))
        {
            Log.Error("UnitData.EquipItem failed");
        }

        user.m_InventoryData.UpdateItemEquip(Holdings.Equip(uid));
        EquipChange.ClosePicker();
        ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_GROWTH_EQUIP, unit);
    }
}
