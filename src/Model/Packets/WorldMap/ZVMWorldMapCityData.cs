namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldMapCityData : ISerializable
{
    public int cityID;
    public long leaderUnitUID;

    /// <summary>The deck that is away on the mission.</summary>
    public ZVMDeckIndex missionDeckIndex;

    public int exp;
    public int level;
    public ZVMWorldMapMission worldMapMission = new();
    public ZVMWorldMapEventGroup worldMapEventGroup = new();

    /// <summary>By building.</summary>
    public Dictionary<int, ZVMWorldmapCityBuildingData> worldMapCityBuildingDataMap = [];
}
