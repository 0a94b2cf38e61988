namespace Veltrane.Model;

/// <summary>The reward groups that stages, dungeons, raids and event drops name.</summary>
public static class ZVMRewardManager
{
    static readonly Dictionary<int, ZVMRewardGroupTemplet> m_RewardData = [];

    public static bool LoadFromLUA(string fileName)
    {
        Clear();
        return TableFiles.ForEachRow(fileName, "REWARD_TEMPLET", LoadRow);
    }

    /// <summary>Finds the periods of the rewards that are given for a time only.</summary>
    public static void PostJoin()
    {
        foreach (var reward in m_RewardData.Values.SelectMany(static group => group.List))
        {
            reward.Join();
        }
    }

    public static ZVMRewardGroupTemplet? GetRewardGroup(int groupID) => m_RewardData.GetValueOrDefault(groupID);

    public static bool ContainsKey(int groupId) => m_RewardData.ContainsKey(groupId);

    [DropsTables]
    public static void Clear() => m_RewardData.Clear();

    static void LoadRow(ZVMLua lua)
    {
        var groupId = lua.GetInt32("m_RewardGroupID", 0);
        if (!lua.Expect(groupId > 0, "[ZVMRewardManager] the row names no group."))
        {
            return;
        }

        var reward = new ZVMRewardTemplet();
        reward.LoadFromLUA(lua);
        // This table is handed to players and tells what can drop, not how often.
        reward.m_Ratio = 1;
        reward.Validate();
        m_RewardData.TryAdd(groupId, new(groupId));
        m_RewardData[groupId].Add(reward);
    }
}
