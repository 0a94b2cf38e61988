/*
 * Notifies that league matchmaking failed, with the reason as an error code.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_LEAGUE_PVP_MATCH_FAIL_NOT)]
public sealed partial class ZVMPacket_LEAGUE_PVP_MATCH_FAIL_NOT : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
