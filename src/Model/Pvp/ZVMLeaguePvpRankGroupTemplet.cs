/*
 * Gathers the league's tiers into ladders and finds a tier by number or by score. LoadFile reads
 * the rows, groups them by rank group and registers one ladder for each group. Join then sorts the
 * tiers and reports gaps in their numbers and thresholds that do not rise. Both lookups rely on
 * that order, so they are only meaningful after Join.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>The ladder of a league season. It has at least one tier.</summary>
public sealed class ZVMLeaguePvpRankGroupTemplet : IZVMTemplet
{
    const string FileName = "LUA_PVP_LEAGUE";
    const string TableName = "PVP_LEAGUE";

    /// <summary>
    /// Filled from a GroupBy group, which has at least one element. An empty list would make
    /// Math.Clamp in GetByTier throw, as its maximum would be below its minimum.
    /// </summary>
    List<ZVMLeaguePvpRankTemplet> list = [];

    public int Key { get; private init; }

    /// <summary>The lowest first, after the join.</summary>
    public IReadOnlyList<ZVMLeaguePvpRankTemplet> List => list;

    public static ZVMLeaguePvpRankGroupTemplet? Find(int groupId) => ZVMTempletContainer<ZVMLeaguePvpRankGroupTemplet>.Find(groupId);

    public static void LoadFile()
    {
        List<ZVMLeaguePvpRankTemplet> tiers = [];
        if (!TableFiles.ForEachRow(FileName, TableName, lua => ReadTier(lua, tiers)))
        {
            Log.ErrorAndExit($"[LeaguePvpRank] loading file failed. fileName:{FileName} tablName:{TableName}");
        }

        var groups = tiers.GroupBy(static tier => tier.GroupId);
        ZVMTempletContainer<ZVMLeaguePvpRankGroupTemplet>.Load(
            groups.Select(static group => new ZVMLeaguePvpRankGroupTemplet { Key = group.Key, list = [.. group] }),
            null
        );
    }

    /// <summary>
    /// Tier n sits at index n - 1, which Join checks. On a ladder of 5, tier 0 gives the first
    /// entry and tier 9 the fifth.
    /// </summary>
    public ZVMLeaguePvpRankTemplet GetByTier(int tier) => list[Math.Clamp(tier, 1, list.Count) - 1];

    /// <summary>
    /// With thresholds 0, 100 and 200, a score of 150 passes 100, stops at 200 and gives the second
    /// tier. A score below the second threshold, even a negative one, falls back to the lowest
    /// tier.
    /// </summary>
    public ZVMLeaguePvpRankTemplet GetByScore(int score) =>
        list.Skip(1).TakeWhile(tier => tier.LeaguePointReq <= score).LastOrDefault(list[0]);

    public void Join()
    {
        var name = $"[LeaguePvpRank:{Key}]";
        // Must precede the checks below, which compare each tier with its index and with the one
        // before it.
        list.Sort(static (left, right) => left.LeagueTier.CompareTo(right.LeagueTier));
        Require(list[0].LeaguePointReq == 0, $"{name} RankGroup의 입문 승점은 0으로 시작해야 함 leaguePointReq:{list[0].LeaguePointReq}");
        foreach (var (index, tier) in list.Index())
        {
            tier.Join();
            // Equal thresholds are reported too: GetByScore would pass over the lower of the two,
            // so no score could reach it.
            if (index > 0 && list[index - 1].LeaguePointReq is var below && tier.LeaguePointReq <= below)
            {
                Add(
                    $"{name} 티어가 높아지는데 입문 승점이 오르지 않음. tier:{tier.LeagueTier} 이전티어점수:{below} 현재티어점수:{tier.LeaguePointReq}"
                );
            }

            Require(tier.LeagueTier == index + 1, $"{name} tier값이 없음. index:{index} expected:{index + 1} actual:{tier.LeagueTier}");
        }
    }

    public void Validate() => list.ForEach(static tier => tier.Validate());

    static void ReadTier(ZVMLua lua, List<ZVMLeaguePvpRankTemplet> tiers)
    {
        // A missing group id is reported, but the row is still read.
        lua.Expect(lua.GetData("m_RankGroup", out int groupId, 0), $"[LeaguePvpRank] loading key failed. groupId:{groupId}");
        var tier = ZVMLeaguePvpRankTemplet.LoadFromLUA(lua, groupId);
        // A tier that failed to load is reported and left out, so the list holds no nulls.
        if (lua.Expect(tier is not null, $"[LeaguePvpRank] loading failed. groupId:{groupId}"))
        {
            tiers.Add(tier!);
        }
    }
}
