/*
 * Describes one member inside ZVMGuildData.members, with weekly and total contribution held as
 * separate numbers rather than one derived from the other.
 */
namespace ClientPacket.Guild;

public sealed partial class ZVMGuildMemberData : ISerializable
{
    public ZVMCommonProfile commonProfile = new();
    public DateTime createdAt;
    public GuildMemberGrade grade;
    public DateTime lastOnlineTime;
    public string? greeting;
    public DateTime lastAttendanceDate;
    public long weeklyContributionPoint;
    public long totalContributionPoint;
    public bool hasOffice;
}
