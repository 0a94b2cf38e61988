/*
 * Asks for an explicit lock state, not a toggle: true locks, false unlocks.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_LOCK_EQUIP_ITEM_REQ)]
public sealed partial class ZVMPacket_LOCK_EQUIP_ITEM_REQ : ISerializable
{
    public long equipItemUID;
    public bool isLock;
}
