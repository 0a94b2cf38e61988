/*
 * Acknowledges the cancelling of a match search with a result code.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_GAME_MATCH_CANCEL_ACK)]
public sealed partial class ZVMPacket_PVP_GAME_MATCH_CANCEL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
