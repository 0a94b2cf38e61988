/*
 * Wraps the contract requests: opening a number of contract items, and asking for the list of
 * contract states.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_MISC_CONTRACT_OPEN_REQ(int itemID, int count) =>
        Send(new ZVMPacket_MISC_CONTRACT_OPEN_REQ { miscItemId = itemID, count = count });

    public static void Send_ZVMPacket_CONTRACT_STATE_LIST_REQ() =>
        Send(new ZVMPacket_CONTRACT_STATE_LIST_REQ());
}
