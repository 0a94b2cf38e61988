/*
 * Decides which reward belongs to a final rank. LoadFromLUA reads the bands, and MakeGroups splits
 * them by PercentCheck into a map of places and a map of percentages, both sorted so that For can
 * take the first band that fits. Groups holds both kinds together, in the order of Values. For
 * finds nothing until MakeGroups has run.
 */
namespace Veltrane.Model;

/// <summary>What a band of the final ranking gets: down to a place, or down to a share of all players.</summary>
public sealed class ZVMFierceRankRewardTemplet : IZVMTemplet
{
    /// <summary>
    /// The share, in percent, that takes in every player; no percentage band may go beyond it.
    /// </summary>
    const int Everybody = 100;

    public int FierceRankRewardID;
    public int FierceRankRewardGroupID;
    public int ShowIndex;
    public bool PercentCheck;
    public int RankValue;
    public string RankDescStrID = "";

    public static IEnumerable<ZVMFierceRankRewardTemplet> Values => ZVMTempletContainer<ZVMFierceRankRewardTemplet>.Values;

    public static Dictionary<int, List<ZVMFierceRankRewardTemplet>> Groups { get; private set; } = [];

    /// <summary>The best first.</summary>
    public static Dictionary<int, List<ZVMFierceRankRewardTemplet>> NumericRankGroupMap { get; private set; } = [];

    public static Dictionary<int, List<ZVMFierceRankRewardTemplet>> PercentRankGroupMap { get; private set; } = [];

    public int Key => FierceRankRewardID;

    public List<ZVM_REWARD_DATA> Rewards { get; } = [];

    public static ZVMFierceRankRewardTemplet? Find(int key) => ZVMTempletContainer<ZVMFierceRankRewardTemplet>.Find(key);

    /// <summary>The best band that reaches down to a place from 1, or to a share of all players.</summary>
    public static ZVMFierceRankRewardTemplet? For(int groupId, int rank, int percent) =>
        NumericRankGroupMap.GetValueOrDefault(groupId)?.Find(band => rank > 0 && rank <= band.RankValue)
        ?? PercentRankGroupMap.GetValueOrDefault(groupId)?.Find(band => percent <= band.RankValue);

    public static ZVMFierceRankRewardTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVMFierceRankRewardTemplet();
        return
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.Expect(row.Read(lua), $"[FierceRankRewardTemplet] data is invalid, fierceRankRewardId: {row.Key}")
            ? row
            : null;
    }

    public static void MakeGroups()
    {
        // Looks through the whole table at once, so a single percentage row of 100 in any group
        // satisfies it.
        ZVMTempletError.Require(
            Values.Any(static row => row is { PercentCheck: true, RankValue: Everybody }),
            "[FierceRankRewardTemplet] rankValue 100이 포함되지 않았습니다"
        );
        // The sort must come before the split: the lookup and the grouping both keep its order,
        // and For relies on the smallest RankValue standing first. A kind without rows yields an
        // empty sequence, and so an empty map.
        var byKind = Values.OrderBy(static row => row.RankValue).ToLookup(static row => row.PercentCheck);
        (Groups, NumericRankGroupMap, PercentRankGroupMap) = (Group(Values), Group(byKind[false]), Group(byKind[true]));

        static Dictionary<int, List<ZVMFierceRankRewardTemplet>> Group(IEnumerable<ZVMFierceRankRewardTemplet> rows) =>
            rows.ToGroups(static row => row.FierceRankRewardGroupID);
    }

    [DropsTables]
    public static void Drop() => (Groups, NumericRankGroupMap, PercentRankGroupMap) = ([], [], []);

    /// <summary>
    /// Only percentage rows have the upper limit; a place band may reach beyond 100.
    /// </summary>
    public void Validate() =>
        ZVMTempletError.Require(!PercentCheck || RankValue <= Everybody, "[FierceRankRewardTemplet] RankValue 100을 넘어섰습니다");

    bool Read(ZVMLua lua) =>
        lua.GetData("FierceRankRewardID", ref FierceRankRewardID)
        & lua.GetData("FierceRankRewardGroupID", ref FierceRankRewardGroupID)
        & lua.GetData("ShowIndex", ref ShowIndex)
        & lua.GetData("PercentCheck", ref PercentCheck)
        & lua.GetData("RankValue", ref RankValue)
        & lua.GetData("RankDescStrID", ref RankDescStrID)
        & FierceTables.ReadRewards(lua, "RankReward", lines: 5, Rewards);
}
