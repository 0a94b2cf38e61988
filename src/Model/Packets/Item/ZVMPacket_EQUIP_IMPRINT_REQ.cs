/*
 * Asks to imprint a piece of equipment to the given unit.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_IMPRINT_REQ)]
public sealed partial class ZVMPacket_EQUIP_IMPRINT_REQ : ISerializable
{
    public long equipUid;
    public int unitId;
}
