/*
 * Loads the rewards of each pass level and serves them by group. LoadFromLUA appends each accepted
 * row to its group's list, so the order of the file becomes the order of the list. Both
 * GetRewardTemplet and GetRangeOfRewardTemplet rely on that order, the first on the position
 * itself. LoadFromLua empties the lists before it fills them.
 */
namespace Veltrane.Model;

/// <summary>What one level of a pass gives to everybody, and what to those who bought the core pass.</summary>
public sealed class ZVMEventPassRewardTemplet : IZVMTemplet
{
    static readonly Dictionary<int, List<ZVMEventPassRewardTemplet>> rewardGroupTemplet = [];
    static int index;

    public int PassRewardGroupId;
    public int PassLevel;
    public ZVM_REWARD_TYPE NormalRewardItemType;
    public int NormalRewardItemId;
    public int NormalRewardItemCount;
    public ZVM_REWARD_TYPE CoreRewardItemType;
    public int CoreRewardItemId;
    public int CoreRewardItemCount;

    /// <summary>
    /// A running number over all groups, from 1; it is not the level.
    /// </summary>
    public int Key { get; private set; }

    public static void LoadFromLua()
    {
        Drop();
        TableFiles.Rows(LoadFromLUA, "LUA_EVENT_PASS_REWARD_TEMPLET", "EVENT_PASS_REWARD_TEMPLET");
    }

    /// <summary>
    /// Null for a group without rows, which the two lookups below turn into null and an empty
    /// sequence.
    /// </summary>
    public static IReadOnlyList<ZVMEventPassRewardTemplet>? GetRewardGroupTemplet(int groupId) =>
        rewardGroupTemplet.GetValueOrDefault(groupId);

    /// <summary>By position: a group lists its levels in order, from 1.</summary>
    public static ZVMEventPassRewardTemplet? GetRewardTemplet(int groupId, int passLevel) =>
        GetRewardGroupTemplet(groupId)?.ElementAtOrDefault(passLevel - 1);

    /// <summary>
    /// Both ends are included: 3 to 5 gives levels 3, 4 and 5. TakeWhile stops at the first level
    /// above toLevel, so the rows must ascend; from 2, 6, 3 the range 2 to 4 would give only 2.
    /// </summary>
    public static IEnumerable<ZVMEventPassRewardTemplet> GetRangeOfRewardTemplet(int groupId, int fromLevel, int toLevel) =>
        (GetRewardGroupTemplet(groupId) ?? []).Where(row => row.PassLevel >= fromLevel).TakeWhile(row => row.PassLevel <= toLevel);

    static ZVMEventPassRewardTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMEventPassRewardTemplet();
        // The single & reads the remaining columns after a failure too, and one missing column
        // rejects the row.
        var isComplete =
            lua.GetData("PassRewardGroupID", ref row.PassRewardGroupId)
            & lua.GetData("PassLevel", ref row.PassLevel)
            & lua.GetData("NormalRewardItemType", out row.NormalRewardItemType)
            & lua.GetData("NormalRewardItemID", ref row.NormalRewardItemId)
            & lua.GetData("NormalRewardItemCount", ref row.NormalRewardItemCount)
            & lua.GetData("CoreRewardItemType", out row.CoreRewardItemType)
            & lua.GetData("CoreRewardItemID", ref row.CoreRewardItemId)
            & lua.GetData("CoreRewardItemCount", ref row.CoreRewardItemCount);
        if (!lua.Expect(isComplete, $"[EventPassRewardTemplet] data is invalid, passRewardGroupID: {row.PassRewardGroupId}"))
        {
            return null;
        }

        row.Key = ++index;
        rewardGroupTemplet.TryAdd(row.PassRewardGroupId, []);
        // The position is what GetRewardTemplet goes by: level 1 must come first and no level may
        // be left out.
        rewardGroupTemplet[row.PassRewardGroupId].Add(row);
        return row;
    }

    [DropsTables]
    static void Drop()
    {
        // Without this a reload would append the same levels again and shift the positions beyond
        // the first set.
        rewardGroupTemplet.Clear();
        index = 0;
    }
}
