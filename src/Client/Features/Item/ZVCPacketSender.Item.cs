/*
 * Builds the requests that change equipment and open or use item boxes, and hands them to the
 * shared Send methods. The equipment requests go out as the caller filled them. The two box
 * requests first ask HeldItem for the item and send nothing if there is none.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_EQUIP_UPGRADE_REQ(long equipUID, List<long> consumeEquipItemUidList) =>
        Send(new ZVMPacket_EQUIP_UPGRADE_REQ { equipUid = equipUID, consumeEquipItemUidList = consumeEquipItemUidList });

    public static void Send_ZVMPacket_EQUIP_OPEN_SOCKET_REQ(long equipUId, int socketIndex) =>
        Send(new ZVMPacket_EQUIP_OPEN_SOCKET_REQ { equipUid = equipUId, socketIndex = socketIndex });

    public static void Send_ZVMPacket_LOCK_ITEM_REQ(long targetItemUID, bool bLock) =>
        Send(new ZVMPacket_LOCK_EQUIP_ITEM_REQ { equipItemUID = targetItemUID, isLock = bLock }, NOWBT_SMALL);

    public static void Send_ZVMPacket_Equip_Tuning_Cancel_REQ() => Send(new ZVMPacket_EQUIP_TUNING_CANCEL_REQ(), NOWBT_INVALID);

    public static void Send_ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ(int id, int count)
    {
        // HeldItem has already told the player, so there is nothing left to do but stop.
        if (HeldItem(id) is not { } item)
        {
            return;
        }

        // Holding exactly the number asked for is enough: 5 held and 5 asked gives NEC_OK, 4 held
        // gives the shortage code. SendIf gets this verdict together with the packet.
        var answer = item.TotalCount < count ? ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM : ZVM_ERROR_CODE.NEC_OK;
        SendIf(answer, new ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ { itemID = id, count = count });
    }

    public static void Send_ZVMPacket_CHOICE_ITEM_USE_REQ(int itemID, int rewardID, int count, int setOptionID)
    {
        if (HeldItem(itemID) != null)
        {
            Send(
                new ZVMPacket_CHOICE_ITEM_USE_REQ
                {
                    itemId = itemID,
                    rewardId = rewardID,
                    count = count,
                    setOptionId = setOptionID,
                }
            );
        }
    }

    /// <summary>
    /// Null means there is no current user or the inventory has no such item, and the error box is
    /// opened in both cases. Callers should not show a message of their own on null.
    /// </summary>
    static ZVMItemMiscData? HeldItem(int itemID)
    {
        var item = Host.CurrentUserData?.m_InventoryData.GetItemMisc(itemID);
        if (item == null)
        {
            Host.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_INVALID_ITEM_ID);
        }

        return item;
    }
}
