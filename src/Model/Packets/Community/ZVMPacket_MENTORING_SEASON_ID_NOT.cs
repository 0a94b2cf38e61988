/*
 * Pushes the mentoring season id in the same shape as the reply.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_SEASON_ID_NOT)]
public sealed partial class ZVMPacket_MENTORING_SEASON_ID_NOT : ISerializable
{
    public int seasonId;
}
