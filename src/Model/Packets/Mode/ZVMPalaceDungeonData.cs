/*
 * Pairs the latest time in one palace dungeon with the best one.
 */
namespace ClientPacket.Mode;

public sealed partial class ZVMPalaceDungeonData : ISerializable
{
    public int dungeonId;
    public int recentTime;
    public int bestTime;
}
