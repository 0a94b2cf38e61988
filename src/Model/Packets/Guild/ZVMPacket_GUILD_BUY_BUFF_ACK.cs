/*
 * Answers a buff purchase with the items spent, any reward and the guild's union points;
 * rewardData is null until set.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_BUY_BUFF_ACK)]
public sealed partial class ZVMPacket_GUILD_BUY_BUFF_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public int welfareId;
    public List<ZVMItemMiscData> costItemDataList = [];
    public ZVMRewardData? rewardData;

    /// <summary>Right also when the points were too few.</summary>
    public long unionPoint;
}
