/*
 * Loads the tables of the events and answers questions about bingo boards and their rewards.
 * Rewards are stored by reward group and not by event, so a lookup by event id first finds the
 * board and takes the group id from it. CheckValidation goes through the rewards once LoadFromLua
 * has filled them, and Drop empties the reward groups together with the players' boards.
 */
namespace Veltrane.Model;

/// <summary>The tables of the events.</summary>
public static partial class ZVMEventManager
{
    /// <summary>
    /// Keyed by the group id that a board names in m_BingoCompletRewardGroupID. It is replaced as a
    /// whole on loading and dropping, and is not null in between.
    /// </summary>
    static Dictionary<int, List<ZVMEventBingoRewardTemplet>> rewardGroups = [];

    public static bool LoadFromLua()
    {
        // The tabs go first: a bingo row is accepted only if ZVMEventTabTemplet.Find knows its
        // event, so in another order the boards would be rejected.
        ZVMEventTabTemplet.LoadFromLua();
        TableFiles.Rows(ZVMEventBingoTemplet.LoadFromLUA, "LUA_EVENT_BINGO_TEMPLET", "EVENT_BINGO_TEMPLET");
        var groups = ZVMTempletLoader<ZVMEventBingoRewardTemplet>.LoadGroup(
            TableFiles.Scripts,
            "LUA_EVENT_BINGO_REWARD_TEMPLET",
            "EVENT_BINGO_REWARD_TEMPLET",
            ZVMEventBingoRewardTemplet.LoadFromLUA
        );
        // Set even when loading failed, so later lookups find nothing instead of meeting a null or
        // the rewards of an earlier load.
        rewardGroups = groups ?? [];
        if (groups is null)
        {
            Log.ErrorAndExit("ZVMEventBingoRewardTemplet load failed");
            return false;
        }

        TableFiles.Rows(ZVMEventBarTemplet.LoadFromLua, "LUA_EVENT_BAR_TEMPLET", "EVENT_BAR_TEMPLET");
        return true;
    }

    public static void CheckValidation()
    {
        foreach (var group in rewardGroups.Values)
        {
            group.ForEach(static reward => reward.Validate());
        }
    }

    public static ZVMEventTabTemplet? GetTabTemplet(int eventID) => ZVMEventTabTemplet.Find(eventID);

    public static ZVMEventBingoTemplet? GetBingoTemplet(int eventID) => ZVMEventBingoTemplet.Find(eventID);

    /// <summary>
    /// A new list at each call, chosen by type and tag. The dates of the events are not looked at.
    /// </summary>
    public static List<ZVMEventTabTemplet> GetBingoEvents() =>
        [
            .. ZVMTempletContainer<ZVMEventTabTemplet>.Values.Where(static tab =>
                tab is { m_EventType: ZVM_EVENT_TYPE.BINGO, EnableByTag: true }
            ),
        ];

    /// <summary>
    /// Null for an unknown event as well as for a group without rewards.
    /// </summary>
    public static List<ZVMEventBingoRewardTemplet>? GetBingoRewardTempletList(int eventID) =>
        GetBingoTemplet(eventID) is { } bingo ? rewardGroups.GetValueOrDefault(bingo.m_BingoCompletRewardGroupID) : null;

    public static ZVMEventBingoRewardTemplet? GetBingoRewardTemplet(int groupID, BingoCompleteType type, int value) =>
        rewardGroups
            .GetValueOrDefault(groupID)
            ?.Find(reward => reward.m_BingoCompletType == type && reward.m_BingoCompletTypeValue == value);

    /// <summary>
    /// Searches by ZeroBaseTileIndex, the same value that IsReceiveableBingoReward compares, while
    /// the overload above goes by what was completed.
    /// </summary>
    public static ZVMEventBingoRewardTemplet? GetBingoRewardTemplet(int groupID, int rewardIndex) =>
        rewardGroups.GetValueOrDefault(groupID)?.Find(reward => reward.ZeroBaseTileIndex == rewardIndex);

    /// <summary>
    /// The last LINE_SET reward in list order, so the result depends on how the loaded group is
    /// ordered.
    /// </summary>
    public static ZVMEventBingoRewardTemplet? GetBingoLastRewardTemplet(int eventID) =>
        GetBingoRewardTempletList(eventID)?.FindLast(static reward => reward.m_BingoCompletType == BingoCompleteType.LINE_SET);

    [DropsTables]
    static void Drop()
    {
        rewardGroups = [];
        // The boards are made from the bingo templets, so they go when the tables do.
        boards.Clear();
    }
}
