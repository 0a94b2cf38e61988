namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldMapData : ISerializable
{
    public Dictionary<int, ZVMWorldMapCityData> worldMapCityDataMap = [];
    public DateTime collectLastResetDate;
}
