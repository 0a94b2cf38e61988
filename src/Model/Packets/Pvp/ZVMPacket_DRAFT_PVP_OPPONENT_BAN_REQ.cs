/*
 * Asks to ban an opponent's unit by index rather than by uid.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_OPPONENT_BAN_REQ)]
public sealed partial class ZVMPacket_DRAFT_PVP_OPPONENT_BAN_REQ : ISerializable
{
    public int unitIndex;
}
