/*
 * Holds progress in one shadow palace, with a time record for each listed dungeon.
 */
namespace ClientPacket.Mode;

public sealed partial class ZVMPalaceData : ISerializable
{
    public int palaceId;
    public int currentDungeonId;
    public List<ZVMPalaceDungeonData> dungeonDataList = [];
}
