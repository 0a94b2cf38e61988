/*
 * Answers a welfare point purchase; costs start as an empty list, while the reward starts null.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_BUY_WELFARE_POINT_ACK)]
public sealed partial class ZVMPacket_GUILD_BUY_WELFARE_POINT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public List<ZVMItemMiscData> costItemDataList = [];
    public ZVMRewardData? rewardData;
}
