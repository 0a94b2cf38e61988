/*
 * Wraps the requests on ships and their module slots. A ship is named by its UID, a module and a
 * slot by int ids within the request; only the option change picks its own wait box.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    /// <summary>
    /// Both arguments are longs, so the compiler won't notice a swap: the first ship is the one to
    /// improve, the second is consumed.
    /// </summary>
    public static void Send_ZVMPacket_LIMIT_BREAK_SHIP_REQ(long shipUid, long consumeShipUid) =>
        Send(new ZVMPacket_LIMIT_BREAK_SHIP_REQ { shipUid = shipUid, consumeShipUid = consumeShipUid });

    public static void Send_ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ(long shipUid, int moduleId) =>
        Send(new ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ { shipUid = shipUid, moduleId = moduleId });

    public static void Send_ZVMPacket_SHIP_SLOT_LOCK_REQ(long shipUid, int moduleId, int slotId, bool locked) =>
        Send(new ZVMPacket_SHIP_SLOT_LOCK_REQ { shipUid = shipUid, moduleId = moduleId, slotId = slotId, locked = locked });

    public static void Send_ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ(long shipUid, int moduleId) =>
        Send(new ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ { shipUid = shipUid, moduleId = moduleId });

    /// <summary>
    /// Names no ship or module, unlike the confirmation.
    /// </summary>
    public static void Send_ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ() =>
        Send(new ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ());

    public static void Send_ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ(long shipUid, int moduleId) =>
        Send(new ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ { shipUid = shipUid, moduleId = moduleId }, NOWBT_SMALL);
}
