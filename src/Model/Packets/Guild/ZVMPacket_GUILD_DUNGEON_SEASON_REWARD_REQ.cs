/*
 * Claims one season reward, picked by its category together with the count value.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_SEASON_REWARD_REQ)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_REQ : ISerializable
{
    public GuildDungeonRewardCategory rewardCategory;
    public int rewardCountValue;
}
