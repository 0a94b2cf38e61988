/*
 * Groups dungeon clear data with episode completion data, which may be null.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMDungeonRewardSet : ISerializable
{
    public ZVMEpisodeCompleteData? episodeCompleteData;
    public ZVMDungeonClearData dungeonClearData = new();
}
