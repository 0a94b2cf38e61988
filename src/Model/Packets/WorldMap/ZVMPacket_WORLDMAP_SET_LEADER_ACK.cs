/*
 * Answers the change of a city's leader with the city and the leader's UID.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_SET_LEADER_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_SET_LEADER_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
    public long leaderUID;
}
