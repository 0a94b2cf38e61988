/*
 * Asks to make the unit with this UID a city's leader.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_SET_LEADER_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_SET_LEADER_REQ : ISerializable
{
    public int cityID;
    public long leaderUID;
}
