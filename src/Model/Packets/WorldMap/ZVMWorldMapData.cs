/*
 * Holds the cities of a world map and the last collection reset.
 */
namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldMapData : ISerializable
{
    /// <summary>By city.</summary>
    public Dictionary<int, ZVMWorldMapCityData> worldMapCityDataMap = [];

    public DateTime collectLastResetDate;
}
