using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.LocalServer;

/// <summary>
/// What a week and a season have brought. Clients claim the season just before. The league's weekly reward is never asked for, and comes by
/// mail.
/// </summary>
sealed class ArenaRewards : Feature
{
    /// <summary>The kinds of matches that have seasons, by their names on the screen.</summary>
    public static readonly (ZVM_GAME_TYPE Type, string Title)[] Titles =
    [
        (NGT_PVP_RANK, "SI_PF_GAUNTLET_LOBBY_RANK"),
        (NGT_ASYNC_PVP, "SI_PF_GAUNTLET_LOBBY_ASYNC"),
        (NGT_PVP_LEAGUE, "SI_PF_GAUNTLET_LOBBY_LEAGUE"),
    ];

    static readonly TimeSpan mailLasts = TimeSpan.FromDays(30);

    public ArenaRewards(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_PVP_RANK_WEEK_REWARD_REQ>(ClaimRankedWeek);
        Change<ZVMPacket_PVP_RANK_SEASON_REWARD_REQ>(ClaimRankedSeason);
        Change<ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_REQ>(ClaimStrategyWeek);
        Change<ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_REQ>(ClaimStrategySeason);
        Change<ZVMPacket_LEAGUE_PVP_SEASON_REWARD_REQ>(ClaimLeagueSeason);
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        foreach (var (type, _) in Titles)
        {
            CatchUp(Standings.Held(player.User, type), type);
        }

        MailLeagueWeek(player);
    }

    /// <summary>The reward for the season in which the player has last stood. It is paid as he enters the next.</summary>
    public static List<ZVMRewardInfo> OfSeason(Player player, ZVM_GAME_TYPE type)
    {
        var state = Standings.Held(player.User, type);
        CatchUp(state, type);
        return [.. ZVMPVPManager.GetSeason(type, state.SeasonID)?.GetTier(state.LeagueTierID)?.RewardSeason ?? []];
    }

    /// <summary>Defences once left the tier behind the score, and all rewards go by the tier.</summary>
    static void CatchUp(PvpState state, ZVM_GAME_TYPE type)
    {
        if (ZVMPVPManager.GetSeason(type, state.SeasonID) is { } season)
        {
            state.Reach(season, mayFall: false);
        }
    }

    static ZVMPacket_PVP_RANK_WEEK_REWARD_ACK ClaimRankedWeek(Player player, ZVMPacket_PVP_RANK_WEEK_REWARD_REQ request)
    {
        var reward = ClaimWeek(player, NGT_PVP_RANK);
        var hasFallen = Decay(player);
        return new()
        {
            rewardData = reward,
            pvpData = player.User.m_PvpData.DeepCopy(),
            isScoreChanged = hasFallen,
        };
    }

    static ZVMPacket_PVP_RANK_SEASON_REWARD_ACK ClaimRankedSeason(Player player, ZVMPacket_PVP_RANK_SEASON_REWARD_REQ request)
    {
        var hasFallen = Decay(player);
        var last = player.User.m_PvpData.DeepCopy();
        var reward = ClaimSeason(player, NGT_PVP_RANK);
        return new()
        {
            rewardData = reward,
            pvpData = player.User.m_PvpData.DeepCopy(),
            reducedPvpData = last,
            isScoreChanged = hasFallen,
        };
    }

    static ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_ACK ClaimStrategyWeek(Player player, ZVMPacket_ASYNC_PVP_RANK_WEEK_REWARD_REQ request) =>
        new() { rewardData = ClaimWeek(player, NGT_ASYNC_PVP), weekID = player.User.m_AsyncData.WeekID };

    static ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_ACK ClaimStrategySeason(
        Player player,
        ZVMPacket_ASYNC_PVP_RANK_SEASON_REWARD_REQ request
    ) =>
        new()
        {
            rewardData = ClaimSeason(player, NGT_ASYNC_PVP),
            pvpState = player.User.m_AsyncData.DeepCopy(),
            npcPvpData = player.User.m_NpcData.DeepCopy(),
        };

    static ZVMPacket_LEAGUE_PVP_SEASON_REWARD_ACK ClaimLeagueSeason(Player player, ZVMPacket_LEAGUE_PVP_SEASON_REWARD_REQ request) =>
        new() { rewardData = ClaimSeason(player, NGT_PVP_LEAGUE), pvpData = player.User.m_LeagueData.DeepCopy() };

    static ZVMRewardData ClaimWeek(Player player, ZVM_GAME_TYPE type)
    {
        var (state, season) = (Standings.Held(player.User, type), Running(type));
        var week = Standings.Week(season);
        RefusedException.UnlessOk(ZVMPVPManager.CanRewardWeek(state, season.Key, week, ServiceTime.UtcNow));
        state.WeekID = week;
        return player.Grant(season.GetTier(state.LeagueTierID)?.RewardWeekly ?? []);
    }

    static ZVMRewardData ClaimSeason(Player player, ZVM_GAME_TYPE type)
    {
        var (state, season) = (Standings.Held(player.User, type), Running(type));
        RefusedException.UnlessOk(ZVMPVPManager.CanRewardSeason(state, season.Key, ServiceTime.UtcNow));
        var rewards = OfSeason(player, type);
        Standings.Enter(player, type);
        return player.Grant(rewards);
    }

    /// <summary>A high score falls when nobody defends it.</summary>
    static bool Decay(Player player)
    {
        var (user, rules) = (player.User, ZVMPvpCommonConst.Instance);
        var last = user.m_SyncPvpHistory.GetData(0)?.RegdateTick ?? 0;
        var isIdle = last != 0 && (ServiceTime.UtcNow.Ticks - last) / TimeSpan.TicksPerDay >= rules.RANK_PVP_ABANDON_DAY_COUNT;
        if (!isIdle || user.m_PvpData.Score <= rules.RANK_PVP_SCORE_DELAY_BASE_SCORE)
        {
            return false;
        }

        user.m_PvpData.Score = Math.Max(rules.RANK_PVP_SCORE_DELAY_BASE_SCORE, user.m_PvpData.Score - rules.RANK_PVP_SCORE_DELAY);
        return true;
    }

    static void MailLeagueWeek(Player player)
    {
        var state = player.User.m_LeagueData;
        if (Standings.Season(NGT_PVP_LEAGUE) is not { } season || state.SeasonID != season.Key || state.WeekID == Standings.Week(season))
        {
            return;
        }

        state.WeekID = Standings.Week(season);
        var rewards = season.GetTier(state.LeagueTierID)?.RewardWeekly ?? [];
        Posts.Deliver(player, "SI_MAIL_LEAGUE_WEEK_TITLE", "SI_MAIL_LEAGUE_WEEK_DESC", mailLasts, rewards);
    }

    static PvpSeason Running(ZVM_GAME_TYPE type)
    {
        ZVMPVPManager.ReloadWeekCalcDate(ServiceTime.UtcNow);
        return Standings.Season(type) ?? throw new RefusedException(NEC_FAIL_INVALID_PVP_SEASON_DATA);
    }
}
