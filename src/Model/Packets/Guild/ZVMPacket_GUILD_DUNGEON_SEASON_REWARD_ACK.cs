/*
 * Answers a season reward claim, repeating the category and count value that pick the reward;
 * rewardData may be null.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_SEASON_REWARD_ACK)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public GuildDungeonRewardCategory rewardCategory;
    public int rewardCountValue;
    public ZVMRewardData? rewardData;
}
