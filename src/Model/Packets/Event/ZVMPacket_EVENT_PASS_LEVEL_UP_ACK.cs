/*
 * Answers a pass level-up with the total exp, not a level, and the items charged.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_LEVEL_UP_ACK)]
public sealed partial class ZVMPacket_EVENT_PASS_LEVEL_UP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int totalExp;
    public List<ZVMItemMiscData> costItemList = [];
}
