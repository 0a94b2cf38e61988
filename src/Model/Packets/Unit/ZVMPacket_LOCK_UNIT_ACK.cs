/*
 * Answers a unit lock change with the unit and its lock flag, so it can be applied without the
 * request.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_LOCK_UNIT_ACK)]
public sealed partial class ZVMPacket_LOCK_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public bool isLock;
}
