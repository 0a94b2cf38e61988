/*
 * Describes one guild's leaderboard row; a single rankValue holds the score, and both the guild
 * and master names may be null.
 */
namespace ClientPacket.LeaderBoard;

public sealed partial class ZVMGuildRankData : ISerializable
{
    public long guildUid;
    public long badgeId;
    public string? guildName;
    public string? masterNickname;
    public int guildLevel;
    public int memberCount;
    public long rankValue;
}
