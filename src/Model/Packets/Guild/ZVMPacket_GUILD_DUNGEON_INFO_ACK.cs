/*
 * Answers with the guild dungeon's current state: season and session, boss, arenas and last
 * season's rewards. Play notifications carry later changes of the same kind.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_DUNGEON_INFO_ACK)]
public sealed partial class ZVMPacket_GUILD_DUNGEON_INFO_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public GuildDungeonState guildDungeonState;
    public int seasonId;
    public int sessionId;

    /// <summary>Service time, not UTC.</summary>
    public DateTime currentSessionEndDate;

    /// <summary>Service time, not UTC.</summary>
    public DateTime NextSessionStartDate;

    /// <summary>
    /// Boss health is a float here and in the play-end notice, but a long in the session reward.
    /// </summary>
    public int bossStageId;
    public int bossPlayCount;
    public float bossRemainHp;
    public long bossPlayUserUid;

    /// <summary>Extra plays bought in this session.</summary>
    public int arenaTicketBuyCount;

    public List<GuildDungeonArena> arenaList = [];
    public List<GuildDungeonSeasonRewardData> lastSeasonRewardData = [];
    public bool canReward;
}
