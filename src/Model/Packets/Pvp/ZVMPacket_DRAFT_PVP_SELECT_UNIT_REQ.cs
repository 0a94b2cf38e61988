/*
 * Asks to select a unit in the draft by its uid.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_SELECT_UNIT_REQ)]
public sealed partial class ZVMPacket_DRAFT_PVP_SELECT_UNIT_REQ : ISerializable
{
    public long unitUid;
}
