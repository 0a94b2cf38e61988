/*
 * Asks to give targetUserUid a new grade; Master is the default value 0.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_SET_MEMBER_GRADE_REQ)]
public sealed partial class ZVMPacket_GUILD_SET_MEMBER_GRADE_REQ : ISerializable
{
    public long guildUid;
    public long targetUserUid;
    public GuildMemberGrade grade;
}
