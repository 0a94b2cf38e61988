/*
 * Announces the fierce season by its id alone, without rank or bosses.
 */
namespace ClientPacket.Game;

[PacketId(ClientPacketId.kZVMPacket_FIERCE_SEASON_NOT)]
public sealed partial class ZVMPacket_FIERCE_SEASON_NOT : ISerializable
{
    public int fierceId;
}
