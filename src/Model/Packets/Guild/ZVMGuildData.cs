/*
 * Holds the full picture of one guild, sent whole in the create, data and data-updated packets.
 * GuildListData is the shorter form used for search results.
 */
namespace ClientPacket.Guild;

public sealed partial class ZVMGuildData : ISerializable
{
    public long guildUid;
    public string? name;

    /// <summary>Frame, frame colour, mark and mark colour, three decimal digits each.</summary>
    public long badgeId;

    public int guildLevel;
    public long guildLevelExp;
    public GuildJoinType guildJoinType;
    public GuildState guildState;
    public DateTime closingTime;
    public string? greeting;
    public string? notice;
    /// <summary>
    /// Invited players are kept apart from joinWaitingList, which holds those awaiting acceptance.
    /// </summary>
    public List<FriendListData> inviteList = [];
    public List<FriendListData> joinWaitingList = [];
    public List<ZVMGuildMemberData> members = [];
    public List<ZVMGuildAttendanceData> attendanceList = [];
    public long unionPoint;
}
