/*
 * Reads the columns that tiers share and turns the reward columns into two lists. A subclass calls
 * ReadTier once per new instance, since rewards are appended and a second call would double them.
 * ReadTier joins its reads with a single &, so each column is tried even after a failure, and the
 * season rewards are filled before their count is checked. The cost of a defeat comes from
 * PvpScores unless a subclass overrides it.
 */
namespace Veltrane.Model;

/// <summary>What the tiers of all PvP modes have in common.</summary>
public abstract class PvpTier
{
    /// <summary>
    /// The highest number that a reward column may carry; columns beyond it are not read.
    /// </summary>
    const int NumberedRewards = 3;

    readonly List<ZVMRewardInfo> rewardWeekly = [];
    readonly List<ZVMRewardInfo> rewardSeason = [];
    int leagueTier = 1;
    string leagueName = "";
    LEAGUE_TIER_ICON leagueTierIcon;
    int leagueTierIconNumber;
    LEAGUE_TYPE leagueType;
    bool leagueDemote;
    int leaguePointReq;
    string gameStatRateId = "";

    public int Key => leagueTier;

    /// <summary>From 1; higher is better.</summary>
    public int LeagueTier => leagueTier;

    /// <summary>A text key.</summary>
    public string LeagueName => leagueName;

    public LEAGUE_TIER_ICON LeagueTierIcon => leagueTierIcon;

    /// <summary>The division within the emblem.</summary>
    public int LeagueTierIconNumber => leagueTierIconNumber;

    public LEAGUE_TYPE LeagueType => leagueType;

    /// <summary>A player can drop out of this tier.</summary>
    public bool LeagueDemote => leagueDemote;

    /// <summary>The score at which the tier begins.</summary>
    public int LeaguePointReq => leaguePointReq;

    /// <summary>
    /// Id of the stat rates. League tiers resolve it in their Join, and ZVMPVPManager.Validate
    /// checks it for ranked tiers.
    /// </summary>
    public string m_GameStatRateID => gameStatRateId;

    public IReadOnlyList<ZVMRewardInfo> RewardWeekly => rewardWeekly;

    public IReadOnlyList<ZVMRewardInfo> RewardSeason => rewardSeason;

    /// <summary>What a defeat costs here.</summary>
    public virtual int GetLoseScore(int myScore, int targetScore) => PvpScores.CalcLoseScore(leagueType, myScore, targetScore);

    /// <summary>False when a column is missing.</summary>
    protected bool ReadTier(ZVMLua lua) =>
        lua.GetData("m_LeagueTier", ref leagueTier)
        & lua.GetData("m_LeagueName", ref leagueName)
        & lua.GetDataEnum("m_LeagueTierIcon", out leagueTierIcon)
        & lua.GetData("m_LeagueTierIconNumber", ref leagueTierIconNumber)
        & lua.GetDataEnum("m_LeagueType", out leagueType)
        & lua.GetData("m_bLeagueDemote", ref leagueDemote)
        & lua.GetData("m_LeaguePointReq", ref leaguePointReq)
        & lua.GetData("m_GameStatRateID", ref gameStatRateId)
        & ReadRewards(lua, "Weekly", rewardWeekly)
        & ReadRewards(lua, "Season", rewardSeason)
        & lua.Expect(rewardSeason.Count > 0, "PVP Season RewardCount is zero.");

    /// <summary>
    /// Collects the cash and point columns first, then the numbered rewards. An empty result is no
    /// failure here: weekly rewards may be missing altogether, and ReadTier itself demands at least
    /// one season reward.
    /// </summary>
    static bool ReadRewards(ZVMLua lua, string period, List<ZVMRewardInfo> rewards)
    {
        AddItem(ZVMMain.IMI_QUARTZ, lua.GetInt32($"m_RewardCash{period}", 0));
        AddItem(ZVMMain.IMI_PVP_POINT, lua.GetInt32($"m_RewardPVPPoint{period}", 0));
        var isWhole = true;
        // Stops at the first number without a type, so rewards must be numbered without gaps: with
        // only _1 and _3 filled, _3 is ignored.
        for (var i = 1; i <= NumberedRewards && lua.GetDataEnum($"m_RewardType{period}_{i}", out ZVM_REWARD_TYPE type); i++)
        {
            // A missing id or value makes the result false, but the reward is still added and the
            // loop goes on; the caller has to discard the tier.
            isWhole &= lua.GetData($"m_RewardID{period}_{i}", out int id, 0) & lua.GetData($"m_RewardValue{period}_{i}", out int count, 0);
            rewards.Add(Free(type, id, count));
        }

        return isWhole;

        void AddItem(int id, int count)
        {
            // An absent column reads as 0, so it adds no reward of zero items.
            if (count != 0)
            {
                rewards.Add(Free(ZVM_REWARD_TYPE.RT_MISC, id, count));
            }
        }
    }

    static ZVMRewardInfo Free(ZVM_REWARD_TYPE type, int id, int count) =>
        new()
        {
            rewardType = type,
            paymentType = ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE,
            ID = id,
            Count = count,
        };
}
