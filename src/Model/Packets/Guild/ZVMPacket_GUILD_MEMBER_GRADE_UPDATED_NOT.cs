/*
 * Notifies of a grade change; a smaller gradeAfter is a promotion, as Member 2 to Staff 1.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_MEMBER_GRADE_UPDATED_NOT)]
public sealed partial class ZVMPacket_GUILD_MEMBER_GRADE_UPDATED_NOT : ISerializable
{
    public long guildUid;
    public GuildMemberGrade gradeBefore;
    public GuildMemberGrade gradeAfter;
}
