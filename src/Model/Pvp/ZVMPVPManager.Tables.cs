/*
 * Loads, links and checks the PvP tables in the order LoadFromLua, Join, PostJoin, Validate.
 * Ranked and async seasons live in the static dictionaries here, along with the ranked tiers,
 * which are also spread into steps of the score. League seasons and ladders are held by
 * ZVMTempletContainer, so Join and PostJoin here do not visit them, though Validate compares
 * neighbouring league seasons. Drop empties the dictionaries.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public static partial class ZVMPVPManager
{
    const string RankSeasonFile = "LUA_PVP_RANK_SEASON";
    const string AsyncSeasonFile = "LUA_PVP_ASYNC_SEASON";

    /// <summary>For each group, the tier of every step of the score.</summary>
    static readonly Dictionary<int, List<ZVMPvpRankTemplet>> listPvpRankTemplet = [];

    /// <summary>By group, then by tier.</summary>
    public static Dictionary<int, Dictionary<int, ZVMPvpRankTemplet>> dicPvpRankTemplet { get; } = [];

    public static Dictionary<int, ZVMPvpRankSeasonTemplet> dicPvpRankSeasonTemplet { get; private set; } = [];

    public static Dictionary<int, ZVMPvpRankSeasonTemplet> dicAsyncPvpSeasonTemplet { get; private set; } = [];

    /// <summary>The PvP constants have to be loaded.</summary>
    public static bool LoadFromLua()
    {
        // A reload must start empty, since ReadTier adds to the existing groups and would keep
        // tiers that are no longer in the table.
        Drop();
        var isWhole = true;
        // A bad tier does not stop the loading; it only turns the final result false.
        TableFiles.ForEachRow("LUA_PVP_RANK", "PVP_RANK", lua => isWhole &= ReadTier(lua));
        // If either table fails, neither is published and both dictionaries stay empty after Drop.
        // The async table is not read when the ranked one has failed.
        if (
            LoadSeasons(RankSeasonFile, "PVP_RANK_SEASON", "PvpRankSeason load failed.") is not { } ranked
            || LoadSeasons(AsyncSeasonFile, "PVP_ASYNC_SEASON", "PvpAsyncSeason load failed.") is not { } absent
        )
        {
            return false;
        }

        (dicPvpRankSeasonTemplet, dicAsyncPvpSeasonTemplet) = (ranked, absent);
        // Async ids must follow one another: 1, 2, 4 stops at the pair 2 and 4. Without a gap,
        // FirstOrDefault gives a pair of nulls, which the pattern rejects.
        if (Neighbours(absent.Values).FirstOrDefault(static pair => pair.Next.Key != pair.Last.Key + 1) is ({ } last, { } next))
        {
            Log.ErrorAndExit($"Invalid Async SeasonId. Prev:{last.Key}, Cur:{next.Key}");
            return false;
        }

        TableFiles.Rows(ZVMLeaguePvpRankSeasonTemplet.LoadFromLUA, "LUA_PVP_LEAGUE_SEASON", "PVP_LEAGUE_SEASON");
        ZVMLeaguePvpRankGroupTemplet.LoadFile();
        // Needs the tiers read above and the unit from the PvP constants.
        MakeScoreSteps();
        return isWhole;
    }

    public static void Join() => VisitSeasons(static season => season.Join());

    public static void PostJoin() => VisitSeasons(static season => season.PostJoin());

    /// <summary>Dates are checked only once they are known.</summary>
    public static void Validate()
    {
        // A tier stands in the list once per step, so Distinct keeps a wrong id from being
        // reported again and again.
        foreach (
            var rates in listPvpRankTemplet.Values.SelectMany(static steps => steps).Select(static tier => tier.m_GameStatRateID).Distinct()
        )
        {
            Require(
                ZVMGameStatRateTemplet.Find(rates) is not null,
                $"PvpRankTemplet 의 m_GameStatRateID({rates}) 에 해당하는 GameStatRateTemplet 이 존재하지 않음"
            );
        }

        // League and ranked ids are checked here, along with the gaps between their dates; async
        // ids were checked on loading.
        foreach (var (last, next) in Neighbours(ZVMLeaguePvpRankSeasonTemplet.Values))
        {
            Require(next.Key == last.Key + 1, $"Invalid League SeasonId. Prev:{last.Key}, Cur:{next.Key}");
            CheckGap("[LeaguePvp]", last, next);
        }

        VisitSeasons(static season => season.Validate());
        foreach (var (last, next) in Neighbours(dicPvpRankSeasonTemplet.Values))
        {
            Require(next.Key == last.Key + 1, $"Invalid Rank SeasonId. Prev:{last.Key} Cur:{next.Key}");
            CheckGap("[RankPvp]", last, next);
        }
    }

    /// <summary>
    /// Tier dictionaries are emptied in place, whereas season dictionaries are replaced, so a
    /// caller still holding an old season dictionary keeps its contents.
    /// </summary>
    [DropsTables]
    public static void Drop()
    {
        dicPvpRankTemplet.Clear();
        listPvpRankTemplet.Clear();
        (dicPvpRankSeasonTemplet, dicAsyncPvpSeasonTemplet) = ([], []);
    }

    static bool ReadTier(ZVMLua lua)
    {
        var tier = new ZVMPvpRankTemplet();
        var isWhole = lua.Expect(tier.LoadFromLUA(lua), "[PvpRankTemplet] loading failed.");
        // The tier is stored even if its loading failed. A later row with the same group and tier
        // replaces the earlier one.
        dicPvpRankTemplet.TryAdd(tier.RankGroup, []);
        dicPvpRankTemplet[tier.RankGroup][tier.LeagueTier] = tier;
        return isWhole;
    }

    static Dictionary<int, ZVMPvpRankSeasonTemplet>? LoadSeasons(string file, string table, string failure)
    {
        var seasons = ZVMTempletLoader.LoadDictionary(TableFiles.Scripts, file, table, ZVMPvpRankSeasonTemplet.LoadFromLUA);
        if (seasons is null)
        {
            Log.ErrorAndExit(failure);
        }

        return seasons;
    }

    /// <summary>
    /// Spreads each group's tiers over equal steps of the score. With a unit of 100 and thresholds
    /// 0, 200 and 500, the first tier fills entries 0 and 1, the second 2 to 4, and the third entry
    /// 5.
    /// </summary>
    static void MakeScoreSteps()
    {
        var unit = ZVMPvpCommonConst.Instance.SCORE_MIN_INTERVAL_UNIT;
        // A unit of 0 would divide by zero below, so the error is reported and no steps are made.
        if (unit <= 0)
        {
            Add($"[PvpCommonConst] invalid ScoreMinIntervalUnit:{unit}");
            return;
        }

        foreach (var (group, tiers) in dicPvpRankTemplet)
        {
            // Pairs follow the order in which the tiers are enumerated, without sorting by
            // threshold. Math.Max turns a falling threshold into no steps, as Enumerable.Repeat
            // throws on a negative count.
            var steps = Neighbours(tiers.Values)
                .SelectMany(pair => Enumerable.Repeat(pair.Last, Math.Max(0, (pair.Next.LeaguePointReq - pair.Last.LeaguePointReq) / unit)))
                .ToList();
            // A group with a single tier has no pairs, so it gets no entry.
            if (steps.Count > 0)
            {
                // The highest tier has no next threshold to measure against, so it is appended
                // once.
                listPvpRankTemplet[group] = [.. steps, tiers.Values.Last()];
            }
        }
    }

    static void CheckGap(string mode, PvpSeason last, PvpSeason next)
    {
        // A missing interval makes the difference null and the comparison false, so inside the
        // block both intervals exist. An end at 23:59 followed by a start at 00:00 passes; a gap
        // of two days is reported.
        if (next.Interval?.StartDate - last.Interval?.EndDate > TimeSpan.FromDays(1))
        {
            Add($"{mode} {last.Name} 종료:{last.Interval!.EndDate}, {next.Name} 시작:{next.Interval!.StartDate}");
        }
    }

    static void VisitSeasons(Action<ZVMPvpRankSeasonTemplet> visit)
    {
        Visit(RankSeasonFile, dicPvpRankSeasonTemplet, visit);
        Visit(AsyncSeasonFile, dicAsyncPvpSeasonTemplet, visit);
    }

    /// <summary>
    /// Pairs each row with the next: 1, 2, 3 gives (1, 2) and (2, 3). Fewer than two rows give no
    /// pairs, so the checks built on it pass.
    /// </summary>
    static IEnumerable<(T Last, T Next)> Neighbours<T>(IEnumerable<T> rows) => rows.Zip(rows.Skip(1));
}
