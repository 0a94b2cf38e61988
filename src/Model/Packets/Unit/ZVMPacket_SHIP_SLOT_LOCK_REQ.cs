/*
 * Locks or unlocks one slot, addressed by ship, then module, then slot.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_LOCK_REQ)]
public sealed partial class ZVMPacket_SHIP_SLOT_LOCK_REQ : ISerializable
{
    public long shipUid;
    public int moduleId;
    public int slotId;
    public bool locked;
}
