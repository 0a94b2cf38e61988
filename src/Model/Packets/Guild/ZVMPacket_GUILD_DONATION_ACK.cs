/*
 * Answers a donation with its cost, rewards, donation count and daily reset date. It repeats
 * donationId but not the request's guildUid.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DONATION_ACK)]
public sealed partial class ZVMPacket_GUILD_DONATION_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public int donationId;
    public List<ZVMItemMiscData> costItemDataList = [];
    public ZVMRewardData? rewardData;
    public ZVMAdditionalReward additionalReward = new();
    public int donationCount;
    public DateTime lastDailyResetDate;
}
