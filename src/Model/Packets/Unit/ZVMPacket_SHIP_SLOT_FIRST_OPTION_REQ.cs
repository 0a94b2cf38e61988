/*
 * Asks for the first options of one module on one ship.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ)]
public sealed partial class ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ : ISerializable
{
    public long shipUid;
    public int moduleId;
}
