/*
 * Answers a building's level-up with its city, the building's data as a whole and the items paid.
 */
namespace ClientPacket.WorldMap;

[PacketId(ClientPacketId.kZVMPacket_WORLDMAP_BUILD_LEVELUP_ACK)]
public sealed partial class ZVMPacket_WORLDMAP_BUILD_LEVELUP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int cityID;
    public ZVMWorldmapCityBuildingData worldMapCityBuildingData = new();
    public List<ZVMItemMiscData> costItemDataList = [];
}
