/*
 * Answers the cancelling of a city's mission, naming the city but not the mission.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_CITY_MISSION_CANCEL_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
}
