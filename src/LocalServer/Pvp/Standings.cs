namespace Veltrane.LocalServer;

/// <summary>
/// Where everybody stands in the arena. Ranked matches, those against absent players, and the league have a standing each; it is asked for
/// by the type of the battle. Made-up companies stand where their level takes them.
/// </summary>
public sealed class Standings(GameServer server) : Feature(server)
{
    /// <summary>The score of the best company in the last week of a season.</summary>
    const int TopScore = 4800;

    /// <summary>The share of its final score that a company has in the first week of a season.</summary>
    const double EarlyShare = 0.7;
    const int WeeksPerSeason = 13;
    const int DefenceScore = 5;
    const double HighestLevel = 100;
    const int LuckyLevels = 8;

    /// <summary>Scores are divided by this in the league, whose ladder is shorter and where everybody begins at 0.</summary>
    const int LeagueShare = 2;

    /// <summary>Below 1, strength rises slowly at first: there a defeat costs nothing, so that everybody climbs.</summary>
    const double LeagueCurve = 0.6;

    /// <summary>Null between seasons, and for types without any.</summary>
    public static PvpSeason? Season(ZVM_GAME_TYPE type) => ZVMPVPManager.FindSeason(type, ServiceTime.UtcNow);

    public static int Week(PvpSeason season) => ZVMPVPManager.GetWeekID(season, ServiceTime.UtcNow);

    /// <summary>A person's standing in the running season, whenever the last match was. To be read only.</summary>
    public static PvpState Of(IPerson person, ZVM_GAME_TYPE type) =>
        Season(type) is not { } season ? new()
        : person is Company company ? Of(company, type, season)
        : Held(person.Sheet, type).In(season, Week(season));

    /// <summary>Within a change: the player's own, which a match of the running season may change.</summary>
    public static PvpState Enter(Player player, ZVM_GAME_TYPE type)
    {
        var season = Season(type) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_PVP_SEASON_DATA);
        ref var held = ref Held(player.User, type);
        return held = held.In(season, Week(season));
    }

    /// <summary>
    /// Within a change: counts a match for the player, and opens what its score opens. One that has outlasted its season counts for none, or
    /// that season's reward would be gone before it is claimed.
    /// </summary>
    /// <returns>The change of the score.</returns>
    public int Count(Player player, ZVM_GAME_TYPE type, PVP_RESULT result, int targetScore)
    {
        if (IsOfLastSeason(player, type))
        {
            return 0;
        }

        var state = Enter(player, type);
        var change = state.Count(result, Season(type)!, targetScore);
        state.Rank = RankOf(player, type);
        Open(player.User);
        return change;
    }

    /// <summary>
    /// Within a change: somebody has attacked the player's defence squad. A score that last season's reward still depends on stays as it is.
    /// </summary>
    /// <returns>The change of the score.</returns>
    public static int Defend(Player player, ZVM_GAME_TYPE type, PVP_RESULT result)
    {
        if (IsOfLastSeason(player, type))
        {
            return 0;
        }

        var state = Enter(player, type);
        var before = state.Score;
        var change =
            result == PVP_RESULT.WIN ? DefenceScore
            : result == PVP_RESULT.LOSE ? -DefenceScore
            : 0;
        state.Score = Math.Max(0, state.Score + change);
        state.Reach(Season(type)!, mayFall: false);
        Open(player.User);
        return state.Score - before;
    }

    /// <summary>Within a change: finds the player's rank anew after <see cref="Defend"/>.</summary>
    public void Place(Player player, ZVM_GAME_TYPE type)
    {
        if (!IsOfLastSeason(player, type))
        {
            Enter(player, type).Rank = RankOf(player, type);
        }
    }

    static bool IsOfLastSeason(Player player, ZVM_GAME_TYPE type) =>
        Held(player.User, type).SeasonID is > 0 and var season && season != Season(type)?.Key;

    /// <summary>Whether anybody may fight now: not after a season, nor, but for the league, while a week is counted.</summary>
    public static ZVM_ERROR_CODE CheckOpen(ZVM_GAME_TYPE type)
    {
        ZVMPVPManager.ReloadWeekCalcDate(ServiceTime.UtcNow);
        return type == ZVM_GAME_TYPE.NGT_PVP_LEAGUE
            ? ZVMPVPManager.CheckSeason(Season(type), ServiceTime.UtcNow)
            : ZVMPVPManager.CanPlayIn(Season(type), ServiceTime.UtcNow);
    }

    /// <summary>The rewards of an earlier week or season are claimed first.</summary>
    public static ZVM_ERROR_CODE CanPlay(Player player, ZVM_GAME_TYPE type)
    {
        var (user, season) = (player.Sheet, Season(type));
        var isLocked = type switch
        {
            ZVM_GAME_TYPE.NGT_PVP_RANK => !user.m_RankOpen,
            ZVM_GAME_TYPE.NGT_PVP_LEAGUE => !user.m_LeagueOpen,
            _ => false,
        };
        var state = Held(user, type);
        return isLocked ? ZVM_ERROR_CODE.NEC_FAIL_PVP_INSUFFICIENT_OPEN_SCORE
            : CheckOpen(type) is not ZVM_ERROR_CODE.NEC_OK and var closed ? closed
            : state.SeasonID != 0 && (state.SeasonID != season!.Key || (type == ZVM_GAME_TYPE.NGT_PVP_RANK && state.WeekID != Week(season)))
                ? ZVM_ERROR_CODE.NEC_FAIL_HAVE_NOT_BEEN_REWARDED
            : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>Everybody who has a score, the best first.</summary>
    public IEnumerable<(IPerson Person, PvpState State)> Ranking(ZVM_GAME_TYPE type) =>
        Server.People.Ranked(person => Of(person, type), static state => state.Score);

    /// <summary>From 1; 0 without a score.</summary>
    public int RankOf(IPerson person, ZVM_GAME_TYPE type)
    {
        var score = Of(person, type).Score;
        return score == 0 ? 0 : 1 + Ranking(type).TakeWhile(one => one.Person.Uid != person.Uid).Count();
    }

    /// <summary>The closed hours at the end of a week are known to Model's rules only when somebody has told them the time.</summary>
    public override void OnTimePassed(Player player) => ZVMPVPManager.ReloadWeekCalcDate(ServiceTime.UtcNow);

    public override void OnProfile(IPerson person, ZVMUserProfileData profile)
    {
        profile.rankPvpData = Shown(person, ZVM_GAME_TYPE.NGT_PVP_RANK);
        profile.asyncPvpData = Shown(person, ZVM_GAME_TYPE.NGT_ASYNC_PVP);
        profile.leaguePvpData = Shown(person, ZVM_GAME_TYPE.NGT_PVP_LEAGUE);
        profile.leagueDeck = Squads.Public(person.Sheet, new(ZVM_DECK_TYPE.NDT_PVP, 0));
    }

    /// <summary>Opens the modes for which the player's best score suffices. What is open once stays so.</summary>
    public static void Open(ZVMUserData user)
    {
        user.m_RankOpen |= user.m_AsyncData.MaxScore >= ZVMPvpCommonConst.Instance.RANK_PVP_OPEN_POINT;
        user.m_LeagueOpen |= user.m_PvpData.MaxScore >= ZVMPvpCommonConst.Instance.LEAGUE_PVP_OPEN_POINT;
    }

    static ZVMUserProfileData.PvpProfileData Shown(IPerson person, ZVM_GAME_TYPE type)
    {
        var state = Of(person, type);
        return new()
        {
            seasonId = state.SeasonID,
            leagueTierId = state.LeagueTierID,
            score = state.Score,
        };
    }

    public static ref PvpState Held(ZVMUserData user, ZVM_GAME_TYPE type)
    {
        switch (type)
        {
            case ZVM_GAME_TYPE.NGT_PVP_RANK:
                return ref user.m_PvpData;
            case ZVM_GAME_TYPE.NGT_PVP_LEAGUE:
                return ref user.m_LeagueData;
            default:
                return ref user.m_AsyncData;
        }
    }

    /// <summary>Everybody in the ranked matches has come up through those for strategy: even those at the foot are worth a fight.</summary>
    static int RankedFoot => ZVMPvpCommonConst.Instance.RANK_PVP_OPEN_POINT / 2;

    /// <summary>In the last week of a season. Whoever gets into the league already in the first week stands above its foot.</summary>
    /// <param name="best">Without what the ranked matches take off.</param>
    static double LeagueScore(double best)
    {
        var foot = (RankedFoot + ZVMPvpCommonConst.Instance.LEAGUE_PVP_OPEN_POINT) / EarlyShare;
        var height = TopScore - foot;
        return height / LeagueShare * Math.Pow(Math.Max(0, best - foot) / height, LeagueCurve);
    }

    static PvpState Of(Company company, ZVM_GAME_TYPE type, PvpSeason season)
    {
        // Strength follows from the level, and so from the score: climbing means to meet stronger ones.
        // All strategy matches are played for one ladder.
        var ladder = ZVMPVPManager.IsAsync(type) ? ZVM_GAME_TYPE.NGT_PVP_STRATEGY : type;
        var (week, matter) = (Week(season), $"arena {ladder}");
        // The very best would otherwise all stand at the same score.
        var highest = HighestLevel - company.Draw("best", week);
        var strength = Math.Clamp(company.Level + (LuckyLevels * (company.Draw(matter, week) - 0.5)), 0, highest) / HighestLevel;
        var progress = EarlyShare + ((1 - EarlyShare) * Math.Min(1, (double)week / WeeksPerSeason));
        var best = TopScore * Math.Pow(strength, 1.3);
        var score = (int)(
            type switch
            {
                ZVM_GAME_TYPE.NGT_PVP_RANK => (best * progress) - RankedFoot,
                ZVM_GAME_TYPE.NGT_PVP_LEAGUE => LeagueScore(best) * progress,
                _ => best * progress,
            }
        );
        if (score <= 0 && !ZVMPVPManager.IsAsync(type))
        {
            return new();
        }

        var (tier, wins) = (season.GetTierByScore(score)?.LeagueTier ?? 0, 1 + (score / 20));
        return new()
        {
            SeasonID = season.Key,
            WeekID = week,
            Score = score,
            MaxScore = score,
            LeagueTierID = tier,
            MaxLeagueTierID = tier,
            WinCount = wins,
            LoseCount = (int)(wins * company.Draw("defeats", season.Key)),
            WinStreak = (int)(5 * company.Draw("streak", week)),
            MaxWinStreak = 5 + (int)(10 * company.Draw("streak", season.Key)),
        };
    }
}
