/*
 * Keeps the last received ranking of each board in one dictionary keyed by board id, and asks the
 * server for new ones. A caller checks NeedRefreshData, calls SendReq, and the reply later ends in
 * SaveLeaderBoardData, which replaces the board's entry. The getters read that entry and fall back
 * to empty values for a board that has none, so they can be called before a reply has come. Old
 * rows stay readable after the refresh interval; only Initialize and a fierce request outside a
 * season remove them.
 */
using static Veltrane.Client.ZVCFierceBattleSupportDataMgr.FIERCE_STATUS;
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.Client;

/// <summary>The rankings as they last came from the server, by board.</summary>
public static partial class ZVCLeaderBoardManager
{
    /// <summary>Every other guild board is that of a co-op season.</summary>
    public const int GUILD_LEVEL_RANK_CRITERIA = 1;

    static readonly TimeSpan RefreshInterval = TimeSpan.FromSeconds(10);
    static readonly Dictionary<int, Board> boards = [];

    static ZVCFierceBattleSupportDataMgr? Fierce => ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr();

    /// <summary>Also after a logout: the own rows are those of one account.</summary>
    [DropsPlayer]
    public static void Initialize() => boards.Clear();

    /// <summary>
    /// A board that came at 12:00:00 is still fresh at 12:00:09 and due at 12:00:10. One that never
    /// came counts from DateTime.MinValue and is therefore due at once.
    /// </summary>
    public static bool NeedRefreshData(ZVMLeaderBoardTemplet templet) =>
        ZVCSynchronizedTime.GetServerUTCTime() - GetLastUpdateTime(templet.m_BoardID) >= RefreshInterval;

    /// <summary>
    /// Tells whether the data is fresh, not whether there are rows: it turns false with age
    /// although GetLeaderBoardData still returns them, and is true for a fresh but empty ranking.
    /// </summary>
    public static bool HasLeaderBoardData(ZVMLeaderBoardTemplet templet) => !NeedRefreshData(templet);

    /// <summary>
    /// Hands out the stored list itself, so a change made by the caller changes the board.
    /// </summary>
    public static List<LeaderBoardSlotData> GetLeaderBoardData(int boardId) => boards.GetValueOrDefault(boardId)?.Rows ?? [];

    /// <summary>
    /// For a known board this is the stored object, which Save relies on to set IsPercent; for an
    /// unknown one it is a new object, and what is written to it is lost.
    /// </summary>
    public static LeaderBoardSlotData GetMyRankSlotData(int boardId) => boards.GetValueOrDefault(boardId)?.Mine ?? new();

    public static DateTime GetLastUpdateTime(int boardId) => boards.GetValueOrDefault(boardId)?.Came ?? DateTime.MinValue;

    public static DateTime GetNextResetTime(ZVMLeaderBoardTemplet templet) => DateTime.MaxValue;

    public static bool GetReceivedAllData(int boardId) => boards.GetValueOrDefault(boardId)?.IsWhole == true;

    /// <summary>Seconds; 0 until each of its battles has a time.</summary>
    public static int GetMyShadowPalaceTime(int palaceId) =>
        ZVCScenManager.CurrentUserData()?.m_ShadowPalace?.palaceDataList?.Find(palace => palace.palaceId == palaceId) is { } record
        && record.dungeonDataList.Count == ZVMShadowPalaceManager.GetBattleTemplets(palaceId)?.Count
            ? record.dungeonDataList.Sum(static dungeon => dungeon.bestTime)
            : 0;

    /// <summary>
    /// The criteria of a shadow palace board is its palace id, the same number as the actId under
    /// which the reply is saved.
    /// </summary>
    public static int GetMyShadowPalaceTimeByLeaderBoardTemplet(ZVMLeaderBoardTemplet templet) =>
        GetMyShadowPalaceTime(templet.m_BoardCriteria);

    /// <summary>
    /// Mixes two sources: the guild's own facts come from ZVCGuildManager as they are now, the rank
    /// and score from the last reply for this board. Without a guild the result is empty and myRank
    /// is 0; a negative score is raised to 0.
    /// </summary>
    public static ZVMGuildRankData MakeMyGuildRankData(int boardId, out int myRank)
    {
        myRank = 0;
        if (!ZVCGuildManager.HasGuild() || ZVCGuildManager.MyGuildData is not { } guild)
        {
            return new();
        }

        myRank = GetMyRankSlotData(boardId).rank;
        return new()
        {
            guildUid = guild.guildUid,
            badgeId = guild.badgeId,
            guildLevel = guild.guildLevel,
            guildName = guild.name,
            masterNickname = guild.members.Find(static member => member.grade == GuildMemberGrade.Master)?.commonProfile.nickname,
            memberCount = guild.members.Count,
            rankValue = Math.Max(boards.GetValueOrDefault(boardId)?.MyScore ?? 0, 0),
        };
    }

    /// <param name="bAllReq">The whole ranking, not only its top. Guilds always come whole.</param>
    /// <returns>False: there is nobody to ask, as for the bosses between their seasons.</returns>
    public static bool SendReq(ZVMLeaderBoardTemplet templet, bool bAllReq)
    {
        var criteria = templet.m_BoardCriteria;
        switch (templet.m_BoardTab)
        {
            case BT_ACHIEVE:
                ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ(bAllReq);
                break;
            case BT_SHADOW:
                ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_REQ(criteria, bAllReq);
                break;
            // The guard has to stand before the plain BT_FIERCE case, which takes what it refuses:
            // no manager, no templet, or a status of FS_UNUSABLE or FS_WAIT.
            case BT_FIERCE when Fierce is { FierceTemplet: not null } && Fierce.GetStatus() is not (FS_UNUSABLE or FS_WAIT):
                ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_FIERCE_LIST_REQ(bAllReq);
                break;
            case BT_FIERCE:
                // What was shown of the last season ends with it.
                boards.Remove(templet.m_BoardID);
                return false;
            // Criteria 1 asks for the guild level ranking; any other number, such as 7, goes out
            // below as the season id of a union ranking.
            case BT_GUILD when criteria == GUILD_LEVEL_RANK_CRITERIA:
                ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_GUILD_LEVEL_RANK_LIST_REQ();
                break;
            case BT_GUILD:
                ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_REQ(criteria);
                break;
            case BT_TIMEATTACK:
                ZVCPacketSender.Send_ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ(criteria, bAllReq);
                break;
            default:
                return false;
        }

        return true;
    }

    public static void SaveLeaderBoardData(
        LeaderBoardType boardType,
        int boardID,
        int userRank,
        long myScore,
        bool bIsAll,
        List<LeaderBoardSlotData> lstSlotData
    )
    {
        var score = LeaderBoardSlotData.GetScoreByBoardType(boardType, myScore);
        var mine = LeaderBoardSlotData.MakeMySlotData(boardType, userRank, score, boardType == BT_GUILD);
        // Swaps the whole entry, so rows, own row, completeness and time always belong to the same
        // reply. The time is server time, as NeedRefreshData compares it with that clock.
        boards[boardID] = new(lstSlotData, mine, myScore, bIsAll, ZVCSynchronizedTime.GetServerUTCTime());
    }

    /// <summary>
    /// MyScore stays here as a number because Mine carries the score only as text, while
    /// MakeMyGuildRankData needs the value.
    /// </summary>
    sealed record Board(List<LeaderBoardSlotData> Rows, LeaderBoardSlotData Mine, long MyScore, bool IsWhole, DateTime Came);
}
