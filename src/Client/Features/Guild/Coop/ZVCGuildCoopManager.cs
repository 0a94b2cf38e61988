namespace Veltrane.Client;

/// <summary>What the server last said of the guild's co-op session: its arenas, its boss, and the player's share.</summary>
public static partial class ZVCGuildCoopManager
{
    static List<GuildDungeonMemberInfo> m_lstGuildDungeonMemberInfo = [];

    public static GuildDungeonState m_GuildDungeonState { get; private set; }

    public static int m_SeasonId { get; private set; }

    public static int m_SessionId { get; private set; }

    public static DateTime m_SessionEndDateUTC { get; private set; }

    public static DateTime m_NextSessionStartDateUTC { get; private set; }

    /// <summary>
    /// The server has something new to tell: the session is over, what was fought for is counted, or the next one begins. A moment later
    /// than by the clock, which may be a little fast here.
    /// </summary>
    public static bool IsStateOld =>
        ZVCSynchronizedTime.IsFinished(
            m_GuildDungeonState switch
            {
                GuildDungeonState.PlayableGuildDungeon => m_SessionEndDateUTC.AddSeconds(1),
                GuildDungeonState.Adjust => m_SessionEndDateUTC.AddMinutes(Rules.AdjustTime).AddSeconds(1),
                _ => m_NextSessionStartDateUTC,
            }
        );

    public static List<GuildDungeonArena> m_lstGuildDungeonArena { get; private set; } = [];

    /// <summary>The session's dungeons, by arena.</summary>
    public static Dictionary<int, GuildDungeonInfoTemplet> m_dicGuildDungeonInfoTemplet { get; } = [];

    public static int m_ArenaTicketBuyCount { get; private set; }

    public static int m_ArenaPlayableCount { get; private set; }

    public static GuildRaidTemplet? m_cGuildRaidTemplet { get; private set; }

    public static float m_BossRemainHp { get; private set; }

    public static float m_BossMaxHp { get; private set; }

    /// <summary>The member who fights the boss now, or 0.</summary>
    public static long m_BossPlayUserUid { get; private set; }

    public static int m_BossPlayableCount { get; private set; }

    /// <summary>A session's reward waits.</summary>
    public static bool m_bCanReward { get; private set; }

    public static bool m_bGuildCoopDataRecved { get; private set; }

    public static bool m_bGuildCoopMemberDataRecved { get; private set; }

    static GuildDungeonConstTemplet Rules => ZVMCommonConst.GuildDungeonConstTemplet;

    static GuildDungeonMemberInfo? Me => FindMember(ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0);

    public static List<GuildDungeonMemberInfo> GetGuildMemberInfo() => m_lstGuildDungeonMemberInfo;

    [DropsPlayer]
    public static void Initialize()
    {
        ResetGuildCoopState();
        ResetGuildCoopSessionData();
        (m_SeasonId, m_SessionId, m_SessionEndDateUTC, m_NextSessionStartDateUTC) = (0, 0, default, default);
        (m_BossRemainHp, m_BossMaxHp, m_BossPlayUserUid) = (0, 0, 0);
        m_lstGuildDungeonArena = [];
        SetRewards([], canReward: false);
    }

    /// <summary>Marks all data as outdated, so that the screens ask the server anew.</summary>
    public static void ResetGuildCoopState() =>
        (m_bGuildCoopDataRecved, m_bGuildCoopMemberDataRecved, m_GuildDungeonState) = (false, false, GuildDungeonState.Invalid);

    public static void ResetGuildCoopSessionData()
    {
        m_dicGuildDungeonInfoTemplet.Clear();
        m_lstGuildDungeonMemberInfo = [];
        (m_ArenaTicketBuyCount, m_ArenaPlayableCount, m_BossPlayableCount) = (0, 0, 0);
        (m_cGuildRaidTemplet, m_bGuildCoopMemberDataRecved) = (null, false);
    }

    /// <summary>Called at sign-in.</summary>
    public static void SetMyData(GuildDungeonRewardInfo? info)
    {
        Initialize();
        if (info is null || !ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON))
        {
            return;
        }

        m_SeasonId = info.currentSeasonId;
        if (m_SeasonId < 0)
        {
            if (GetFirstSeasonTemplet() is not { } first)
            {
                return;
            }

            (m_SeasonId, m_NextSessionStartDateUTC) = (first.SeasonId, ZVMTime.LocalToUTC(first.SeasonStartDate));
        }

        SetRewards(info.lastSeasonRewardData, info.canReward);
    }

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_INFO_ACK sPacket)
    {
        m_GuildDungeonState = sPacket.guildDungeonState;
        if (m_GuildDungeonState != GuildDungeonState.Invalid)
        {
            ResetGuildCoopSessionData();
            if (ZVMDungeonManager.GetDungeonTempletBase(sPacket.bossStageId) is not { } boss)
            {
                Log.Error($"ZVMDungeonTempletBase is null - id : {sPacket.bossStageId}");
                return;
            }

            SetBoss(boss, sPacket.bossRemainHp, sPacket.bossPlayUserUid);
            SetSession(sPacket);
        }

        // The least date says that no session follows, in every time zone.
        m_NextSessionStartDateUTC = sPacket.NextSessionStartDate == default ? default : ZVMTime.LocalToUTC(sPacket.NextSessionStartDate);
        m_bGuildCoopDataRecved = true;
    }

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK sPacket)
    {
        m_lstGuildDungeonMemberInfo = sPacket.memberInfoList ?? m_lstGuildDungeonMemberInfo;
        m_bGuildCoopMemberDataRecved = true;
        SetArenaPlayableCount(Me is { } me ? Rules.ArenaPlayCountBasic + m_ArenaTicketBuyCount - me.arenaList.Count : 0);
    }

    /// <summary>Each new ticket is one more fight.</summary>
    public static void SetArenaTicketBuyCount(int count)
    {
        m_ArenaPlayableCount += count - m_ArenaTicketBuyCount;
        m_ArenaTicketBuyCount = count;
    }

    public static void SetArenaPlayableCount(int count)
    {
        m_ArenaPlayableCount = Math.Max(count, 0);
        RefreshScene();
    }

    public static void SetBossPlayableCount(int count)
    {
        m_BossPlayableCount = count;
        RefreshScene();
    }

    /// <summary>By points against the boss, then grade, then name. Who has left the guild comes last among equals.</summary>
    public static int CompMember(GuildDungeonMemberInfo left, GuildDungeonMemberInfo right)
    {
        var (one, other) = (ZVCGuildManager.FindMember(left.profile.userUid), ZVCGuildManager.FindMember(right.profile.userUid));
        var order = (right.bossPoint, one is null, one?.grade).CompareTo((left.bossPoint, other is null, other?.grade));
        var (name, otherName) = ((one?.commonProfile ?? left.profile).nickname, (other?.commonProfile ?? right.profile).nickname);
        return order != 0 ? order : StringComparer.CurrentCulture.Compare(name, otherName);
    }

    static void SetSession(ZVMPacket_GUILD_DUNGEON_INFO_ACK sPacket)
    {
        (m_SeasonId, m_SessionId, m_lstGuildDungeonArena) = (sPacket.seasonId, sPacket.sessionId, sPacket.arenaList);
        (m_BossPlayableCount, m_ArenaTicketBuyCount) = (sPacket.bossPlayCount, sPacket.arenaTicketBuyCount);
        m_SessionEndDateUTC = ZVMTime.LocalToUTC(sPacket.currentSessionEndDate);
        SetRewards(sPacket.lastSeasonRewardData, sPacket.canReward);
        if (GuildSeasonTemplet.Find(m_SeasonId) is not { } season)
        {
            return;
        }

        foreach (var stage in GuildDungeonTempletManager.GetSessionStages(season.SeasonDungeonGroup, m_SessionId))
        {
            m_dicGuildDungeonInfoTemplet[stage.StageArenaIndex] = stage;
        }

        m_cGuildRaidTemplet = GuildDungeonTempletManager.GetGuildRaidTemplet(season.SeasonRaidGroup, sPacket.bossStageId);
    }

    static void SetBoss(ZVMDungeonTempletBase dungeon, float remainHp, long playUserUid) =>
        (m_BossMaxHp, m_BossRemainHp, m_BossPlayUserUid) = (
            ZVMDungeonManager.GetBossHp(dungeon.m_DungeonID, dungeon.m_DungeonLevel),
            remainHp,
            playUserUid
        );

    /// <summary>While the scene still loads, it opens by itself when all is there.</summary>
    static void RefreshScene()
    {
        if (ZVC_SCEN_GUILD_COOP.Current is { } scene && ZVCUIGuildCoop.IsInstanceOpen)
        {
            scene.Refresh();
        }
    }

    static GuildDungeonMemberInfo? FindMember(long userUid) =>
        m_lstGuildDungeonMemberInfo.Find(member => member.profile.userUid == userUid);

    static GuildDungeonArena? FindArena(int arenaIdx) => m_lstGuildDungeonArena.Find(arena => arena.arenaIndex == arenaIdx);
}
