namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldMapCityData : ISerializable
{
    public int cityID;
    public long leaderUnitUID;
    public ZVMDeckIndex missionDeckIndex;
    public int exp;
    public int level;
    public ZVMWorldMapMission worldMapMission = new();
    public ZVMWorldMapEventGroup worldMapEventGroup = new();
    public Dictionary<int, ZVMWorldmapCityBuildingData> worldMapCityBuildingDataMap = [];
}
