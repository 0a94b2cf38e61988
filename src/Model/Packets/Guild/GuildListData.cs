namespace ClientPacket.Guild;

public sealed partial class GuildListData : ISerializable
{
    public long guildUid;
    public string? name;
    public long badgeId;
    public int guildLevel;
    public GuildJoinType guildJoinType;
    public string? masterNickname;
    public int memberCount;
    public string? greeting;
}
