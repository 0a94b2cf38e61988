/*
 * Builds the crafting requests and hands each one to Send. Nothing here checks the arguments or
 * returns an answer.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    /// <summary>The server opens the next one.</summary>
    public static void Send_ZVMPacket_CRAFT_UNLOCK_SLOT_REQ() => Send(new ZVMPacket_CRAFT_UNLOCK_SLOT_REQ());

    /// <summary>
    /// Index is the craft slot's number. The cast narrows it to a byte, so callers must keep it
    /// within 0 to 255.
    /// </summary>
    public static void Send_ZVMPacket_CRAFT_START_REQ(int index, int moldID, int count) =>
        Send(
            new ZVMPacket_CRAFT_START_REQ
            {
                index = (byte)index,
                moldID = moldID,
                count = count,
            }
        );

    public static void Send_ZVMPacket_CRAFT_COMPLETE_REQ(int index) => Send(new ZVMPacket_CRAFT_COMPLETE_REQ { index = (byte)index });

    public static void Send_ZVMPacket_CRAFT_INSTANT_COMPLETE_REQ(int index) =>
        Send(new ZVMPacket_CRAFT_INSTANT_COMPLETE_REQ { index = (byte)index });
}
