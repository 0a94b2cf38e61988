/*
 * Answers a target-list request with opponents; the list is empty, not null, by default.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_ASYNC_PVP_TARGET_LIST_ACK)]
public sealed partial class ZVMPacket_ASYNC_PVP_TARGET_LIST_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public List<AsyncPvpTarget> targetList = [];
}
