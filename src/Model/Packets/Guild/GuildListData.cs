namespace ClientPacket.Guild;

public sealed partial class GuildListData : ISerializable
{
    public long guildUid;
    public string? name;

    /// <summary>Frame, frame colour, mark and mark colour, three decimal digits each.</summary>
    public long badgeId;

    public int guildLevel;
    public GuildJoinType guildJoinType;
    public string? masterNickname;
    public int memberCount;
    public string? greeting;
}
