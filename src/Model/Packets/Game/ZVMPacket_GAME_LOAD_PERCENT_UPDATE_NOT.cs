/*
 * Sends a loading percent without a uid, unlike the INFO packet, which names the user.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_GAME_LOAD_PERCENT_UPDATE_NOT)]
public sealed partial class ZVMPacket_GAME_LOAD_PERCENT_UPDATE_NOT : ISerializable
{
    public int percent;
}
