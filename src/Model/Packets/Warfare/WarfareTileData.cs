/*
 * Describes one map tile by index, type and battle condition.
 */
namespace ClientPacket.Warfare;

public sealed partial class WarfareTileData : ISerializable
{
    public short index;
    public ZVM_WARFARE_MAP_TILE_TYPE tileType;
    public int battleConditionId;
}
