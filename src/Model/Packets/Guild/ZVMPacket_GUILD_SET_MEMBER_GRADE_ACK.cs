/*
 * Answers a grade change by repeating the guild, the member and the grade now held.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_SET_MEMBER_GRADE_ACK)]
public sealed partial class ZVMPacket_GUILD_SET_MEMBER_GRADE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long guildUid;
    public long targetUserUid;
    public GuildMemberGrade grade;
}
