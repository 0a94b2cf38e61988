/*
 * Asks to pick a ship for the draft by its uid.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_PICK_SHIP_REQ)]
public sealed partial class ZVMPacket_DRAFT_PVP_PICK_SHIP_REQ : ISerializable
{
    public long shipUid;
}
