/*
 * Gathers one member's dungeon record: profile, arena results and boss points.
 */
namespace ClientPacket.Guild;

public sealed partial class GuildDungeonMemberInfo : ISerializable
{
    public ZVMCommonProfile profile = new();
    public List<GuildDungeonMemberArena> arenaList = [];
    public int bossPoint;
}
