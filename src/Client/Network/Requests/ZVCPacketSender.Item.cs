/*
 * Wraps the requests on equipment. Upgrading and opening a socket leave the wait box to Send's
 * default, while locking and cancelling a tuning choose their own type.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_EQUIP_UPGRADE_REQ(long equipUID, List<long> consumeEquipItemUidList) =>
        Send(new ZVMPacket_EQUIP_UPGRADE_REQ { equipUid = equipUID, consumeEquipItemUidList = consumeEquipItemUidList });

    public static void Send_ZVMPacket_EQUIP_OPEN_SOCKET_REQ(long equipUId, int socketIndex) =>
        Send(new ZVMPacket_EQUIP_OPEN_SOCKET_REQ { equipUid = equipUId, socketIndex = socketIndex });

    /// <summary>
    /// Despite the general name it sends the packet for equipment, so the UID must be that of a
    /// piece of equipment.
    /// </summary>
    public static void Send_ZVMPacket_LOCK_ITEM_REQ(long targetItemUID, bool bLock) =>
        Send(new ZVMPacket_LOCK_EQUIP_ITEM_REQ { equipItemUID = targetItemUID, isLock = bLock }, NOWBT_SMALL);

    public static void Send_ZVMPacket_Equip_Tuning_Cancel_REQ() =>
        Send(new ZVMPacket_EQUIP_TUNING_CANCEL_REQ(), NOWBT_INVALID);
}
