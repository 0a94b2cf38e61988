/*
 * Returns the mentoring season id; this reply carries no error code.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_MENTORING_SEASON_ID_ACK)]
public sealed partial class ZVMPacket_MENTORING_SEASON_ID_ACK : ISerializable
{
    public int seasonId;
}
