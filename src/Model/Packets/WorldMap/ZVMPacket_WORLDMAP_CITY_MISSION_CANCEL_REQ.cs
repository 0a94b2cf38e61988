/*
 * Asks to cancel a mission, named by city and mission ID.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_REQ)]
public sealed partial class ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_REQ : ISerializable
{
    public int cityID;
    public int missionID;
}
