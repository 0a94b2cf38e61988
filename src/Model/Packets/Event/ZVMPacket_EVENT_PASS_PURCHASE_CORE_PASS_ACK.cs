/*
 * Answers a core pass purchase with the error code and the items charged, an empty list by
 * default.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_ACK)]
public sealed partial class ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<ZVMItemMiscData> costItemList = [];
}
