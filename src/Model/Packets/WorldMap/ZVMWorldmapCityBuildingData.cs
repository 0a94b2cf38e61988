/*
 * Describes one building of a city by UID, ID and level.
 */
namespace ClientPacket.WorldMap;

public sealed partial class ZVMWorldmapCityBuildingData : ISerializable
{
    public long buildUID;
    public int id;
    public int level;
}
