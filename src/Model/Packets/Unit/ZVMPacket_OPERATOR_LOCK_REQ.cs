/*
 * Locks or unlocks an operator, separately from ZVMPacket_LOCK_UNIT_REQ, which serves units.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_LOCK_REQ)]
public sealed partial class ZVMPacket_OPERATOR_LOCK_REQ : ISerializable
{
    public long unitUID;
    public bool locked;
}
