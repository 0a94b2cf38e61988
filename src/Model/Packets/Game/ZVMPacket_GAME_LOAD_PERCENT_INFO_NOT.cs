/*
 * Announces one user's loading progress, naming that user by uid.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_LOAD_PERCENT_INFO_NOT)]
public sealed partial class ZVMPacket_GAME_LOAD_PERCENT_INFO_NOT : ISerializable
{
    public long userUID;
    public int percent;
}
