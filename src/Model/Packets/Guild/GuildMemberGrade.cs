namespace ClientPacket.Guild;

/// <summary>The lower value is the higher grade.</summary>
public enum GuildMemberGrade
{
    Master,
    Staff,
    Member,
}
