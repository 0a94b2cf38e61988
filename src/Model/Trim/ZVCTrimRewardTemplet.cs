/*
 * Keeps the rewards of trim levels in one static list, which Load passes to TrimTables.Fill
 * together with LoadFromLua as the reader of a row. Find and Of scan that list, so they come back
 * empty-handed until it is filled and again after Drop clears it. A row is known by its trim id
 * and level together.
 */
namespace Veltrane.Model;

/// <summary>What a level of a trim pays. Of each group one reward is drawn.</summary>
public sealed class ZVCTrimRewardTemplet
{
    const int RewardGroups = 3;

    static readonly List<ZVCTrimRewardTemplet> TrimRewardList = [];

    int trimID;
    int trimLevel;

    public ZVM_REWARD_TYPE FirstClearRewardType { get; private init; }

    public int FirstClearRewardID { get; private init; }

    public int FirstClearValue { get; private init; }

    public ZVM_REWARD_TYPE FixRewardType { get; private init; }

    public int FixRewardID { get; private init; }

    public int RewardCreditMin { get; private init; }

    /// <summary>
    /// Zero to three ids. Columns that read 0 are left out and later ones move up, so 5, 0, 7
    /// becomes [5, 7] and an index here doesn't name the column.
    /// </summary>
    public List<int> RewardGroupID { get; private init; } = [];

    public static void Load() => TrimTables.Fill(TrimRewardList, "LUA_TRIM_REWARD_CL", "TRIM_REWARD_TEMPLET", LoadFromLua);

    [DropsTables]
    public static void Drop() => TrimRewardList.Clear();

    public static ZVCTrimRewardTemplet? Find(int trimId, int trimLevel) =>
        TrimRewardList.Find(row => row.trimID == trimId && row.trimLevel == trimLevel);

    /// <summary>All levels of a trim.</summary>
    public static List<ZVCTrimRewardTemplet> Of(int trimId) => TrimRewardList.FindAll(row => row.trimID == trimId);

    static ZVCTrimRewardTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVCTrimRewardTemplet
        {
            FirstClearRewardType = lua.GetEnum("FirstClearRewardType", ZVM_REWARD_TYPE.RT_NONE),
            FirstClearRewardID = lua.GetInt32("FirstClearRewardID", 0),
            FirstClearValue = lua.GetInt32("FirstClearRewardValue", 0),
            FixRewardType = lua.GetEnum("FixRewardType", ZVM_REWARD_TYPE.RT_NONE),
            FixRewardID = lua.GetInt32("FixRewardID", 0),
            RewardCreditMin = lua.GetInt32("m_RewardCredit_Min", 0),
            RewardGroupID =
            [
                .. Enumerable.Range(1, RewardGroups).Select(i => lua.GetInt32($"m_RewardGroupID_{i}", 0)).Where(static id => id != 0),
            ],
        };
        // The single & reads the level even when the trim id is missing; && would skip it.
        return lua.Whole(lua.GetData("TrimID", ref row.trimID) & lua.GetData("TrimLevel", ref row.trimLevel), row);
    }
}
