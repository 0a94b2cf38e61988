/*
 * Answers the opening of a city with its full data and a cost that may be null.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_SET_CITY_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_SET_CITY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMWorldMapCityData worldMapCityData = new();
    public ZVMItemMiscData? costItemData;
}
