/*
 * Holds the columns, dates and checks that the seasons share, while subclasses supply the tier
 * lookup and the score reset. Read fills a season from its table row. Later the join methods
 * resolve the battle condition and the two intervals by their text ids, and Validate checks the
 * season's interval. Until JoinIntervalTemplet has run, Interval is null and the dates are default
 * values.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>
/// What the seasons of all PvP modes have in common. Play ends with the season's interval; the ranking stays open until the end of a
/// second one. The dates are known from the sign-in on.
/// </summary>
public abstract class PvpSeason
{
    int seasonId;
    string seasonStrId = "";
    string seasonLobbyName = "";
    int rankGroupId;
    bool isSeasonLobbyPrefab;
    string seasonDateStrId = "";
    string rankGroupDateStrId = "";
    DateTime rankGroupDateEnd;

    public int Key => seasonId;

    /// <summary>For messages.</summary>
    public string Name => $"[{seasonId}] {seasonStrId}";

    /// <summary>The text key of its name.</summary>
    public string SeasonStrID => seasonStrId;

    public string? SeasonIcon { get; private set; }

    public string SeasonLobbyName => seasonLobbyName;

    /// <summary>The lobby shows the season's own decoration.</summary>
    public bool IsSeasonLobbyPrefab => isSeasonLobbyPrefab;

    public string? SeasonBattleCondition { get; private set; }

    public ZVMBattleConditionTemplet? BattleConditiaon { get; private set; }

    /// <summary>
    /// Null until JoinIntervalTemplet; after that never null, but possibly the Invalid interval.
    /// </summary>
    public ZVMIntervalTemplet? Interval { get; private set; }

    public DateTime StartDateUTC => ServiceTime.ToUtcTime(Interval?.StartDate ?? default);

    public DateTime EndDateUTC => ServiceTime.ToUtcTime(Interval?.EndDate ?? default);

    /// <summary>
    /// Comes from the ranking's interval, not from Interval, and stays at the default date while
    /// that interval has not been found.
    /// </summary>
    public DateTime RankGroupDateEndUTC => ServiceTime.ToUtcTime(rankGroupDateEnd);

    protected int RankGroupId => rankGroupId;

    /// <summary>
    /// Both ends count as inside the season.
    /// </summary>
    public bool CheckMySeason(DateTime utc) => StartDateUTC <= utc && utc <= EndDateUTC;

    /// <summary>
    /// Opens with the season but closes with the ranking, so it can still hold after CheckMySeason
    /// has turned false.
    /// </summary>
    public bool CheckSeasonForRank(DateTime utc) => StartDateUTC <= utc && utc <= RankGroupDateEndUTC;

    /// <summary>Null below 0.</summary>
    public abstract PvpTier? GetTierByScore(int score);

    /// <summary>A tier above the highest counts as the highest: an earlier season may have had more.</summary>
    public abstract PvpTier? GetTier(int tier);

    /// <summary>What is left of a score when a season ends.</summary>
    public abstract int GetResetScore(int score);

    /// <summary>
    /// Takes service time, not UTC, so it compares the unconverted dates. It runs to the end of the
    /// ranking, not to Interval.EndDate.
    /// </summary>
    public bool IsInSeason(DateTime serviceTime) => Interval is not null && serviceTime.IsBetween(Interval.StartDate, rankGroupDateEnd);

    public void Validate()
    {
        // A season whose dates are not joined yet passes without a check.
        if (Interval is null)
        {
            return;
        }

        var name = $"[{GetType().Name}:{Name}]";
        Require(!Interval.IsRepeatDate, $"{name} 반복 기간설정 사용 불가. seasonDateStrId:{seasonDateStrId}");
        Require(
            Interval.StartDate.DayOfWeek == DayOfWeek.Monday,
            $"{name} IntervalStrStrKey:{Interval.StrKey} 시즌 시작일은 월요일이어야 합니다."
        );
    }

    protected static T? Read<T>(ZVMLua lua)
        where T : PvpSeason, new()
    {
        // A row that does not belong to the active contents version gives null without reporting
        // an error, unlike a row with missing columns.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // These two columns are optional: they are read outside isWhole and stay null when absent.
        var row = new T
        {
            SeasonIcon = lua.GetString("m_SeasonIcon", null),
            SeasonBattleCondition = lua.GetString("m_SeasonBattleCondition", null),
        };
        // The single & reads every column even after one has failed; && would stop at the first
        // gap and leave the later fields unset.
        var isWhole =
            lua.GetData("m_Season", ref row.seasonId)
            & lua.GetData("m_SeasonName", ref row.seasonStrId)
            & lua.GetData("m_SeasonLobbyName", ref row.seasonLobbyName)
            & lua.GetData("m_RankGroup", ref row.rankGroupId)
            & lua.GetData("m_bSeasonLobbyPrefab", ref row.isSeasonLobbyPrefab)
            & lua.GetData("m_SeasonDateStrID", ref row.seasonDateStrId)
            & lua.GetData("m_RankGroupDateStrID", ref row.rankGroupDateStrId);
        return lua.Expect(isWhole, $"{typeof(T).Name} Load Fail - {row.seasonId}") ? row : null;
    }

    protected void JoinBattleCondition(string table)
    {
        // A season may do without a battle condition; only an id that is given but unknown is
        // reported.
        if (!string.IsNullOrEmpty(SeasonBattleCondition))
        {
            BattleConditiaon = ZVMBattleConditionManager.GetTempletByStrID(SeasonBattleCondition);
            Require(BattleConditiaon is not null, $"[{table}:{Name}] invalid battleConditionId:{SeasonBattleCondition}");
        }
    }

    protected void JoinIntervalTemplet(string table)
    {
        // The fallback keeps Interval non-null for the check below and for later readers of its
        // dates, even when the id is unknown.
        Interval = ZVMIntervalTemplet.Find(seasonDateStrId) ?? ZVMIntervalTemplet.Invalid;
        Require(Interval.IsValid, $"[{table}:{Name}] invalid seasonDateStrId:{seasonDateStrId}");
        // Only the end date is taken from the second interval. Without it, the method reports the
        // id and leaves rankGroupDateEnd as it was.
        if (ZVMIntervalTemplet.Find(rankGroupDateStrId) is not { } ranking)
        {
            Add($"[{table}:{Name}] invalid rankGroupDateStrId:{rankGroupDateStrId}");
            return;
        }

        Require(!ranking.IsRepeatDate, $"[{table}:{Name}] 반복 기간설정 사용 불가. rankGroupDateStrId:{rankGroupDateStrId}");
        rankGroupDateEnd = ranking.EndDate;
    }
}
