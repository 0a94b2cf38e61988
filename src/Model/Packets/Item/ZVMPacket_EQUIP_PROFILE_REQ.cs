/*
 * Asks for the equip profiles of the one unit named by uid.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_EQUIP_PROFILE_REQ)]
public sealed partial class ZVMPacket_EQUIP_PROFILE_REQ : ISerializable
{
    public long unitUid;
}
