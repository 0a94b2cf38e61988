/*
 * Acknowledges an opponent ban with a result code only, not the room state.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK)]
public sealed partial class ZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
