/*
 * Reports the result of one palace dungeon: its times, the nullable reward, whether a record fell,
 * and the dungeon and life that follow.
 */
namespace ClientPacket.Mode;

public sealed partial class ZVMShadowGameResult : ISerializable
{
    public int palaceId;
    public ZVMPalaceDungeonData? dungeonData = new();
    public ZVMRewardData? rewardData;
    public bool newRecord;
    public int currentDungeonId;
    public int life;
}
