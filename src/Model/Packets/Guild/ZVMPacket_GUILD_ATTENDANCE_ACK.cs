/*
 * Answers an attendance check with the new attendance date, the rewards and the head counts of
 * yesterday and today. rewardData starts null, additionalReward does not.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_ATTENDANCE_ACK)]
public sealed partial class ZVMPacket_GUILD_ATTENDANCE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public DateTime lastAttendanceDate;
    public DateTime memberJoinDate;
    public ZVMRewardData? rewardData;
    public ZVMAdditionalReward additionalReward = new();
    public int yesterdayAttendanceCount;
    public int todayAttendanceCount;
}
