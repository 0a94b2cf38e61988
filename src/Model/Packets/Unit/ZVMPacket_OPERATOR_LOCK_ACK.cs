/*
 * Answers an operator lock change with the operator's UID, held in unitUID, and its lock flag.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_LOCK_ACK)]
public sealed partial class ZVMPacket_OPERATOR_LOCK_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public bool locked;
}
