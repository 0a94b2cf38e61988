/*
 * Asks to complete a city's mission, naming the city alone.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ : ISerializable
{
    public int cityID;
}
