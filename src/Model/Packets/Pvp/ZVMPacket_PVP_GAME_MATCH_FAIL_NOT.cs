/*
 * Notifies that matchmaking failed, with the reason as an error code.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_GAME_MATCH_FAIL_NOT)]
public sealed partial class ZVMPacket_PVP_GAME_MATCH_FAIL_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
