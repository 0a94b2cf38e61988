namespace ClientPacket.Guild;

public enum GuildMemberGrade
{
    Master,
    Staff,
    Member,
}
