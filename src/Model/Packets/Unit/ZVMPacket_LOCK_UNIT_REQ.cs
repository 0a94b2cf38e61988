/*
 * Locks or unlocks a unit; it carries the wanted state, not a toggle.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_LOCK_UNIT_REQ)]
public sealed partial class ZVMPacket_LOCK_UNIT_REQ : ISerializable
{
    public long unitUID;
    public bool isLock;
}
