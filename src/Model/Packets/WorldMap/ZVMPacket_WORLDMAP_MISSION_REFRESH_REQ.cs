/*
 * Asks for a new list of missions for one city.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_MISSION_REFRESH_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_MISSION_REFRESH_REQ : ISerializable
{
    public int cityID;
}
