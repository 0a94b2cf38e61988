/*
 * Keeps the random box rows by group id, from LoadFromLUA until Drop clears them. Without loaded
 * rows a lookup gives null and Validate has nothing to visit. The tags are tested at each lookup
 * and not at loading, so the same group can give different rows as tags open or close.
 */
namespace Veltrane.Model;

/// <summary>What random boxes, choice boxes and custom packages can give.</summary>
public static class ZVCRandomBoxManager
{
    static Dictionary<int, List<ZVMRandomBoxItemTemplet>>? _dic;

    public static bool LoadFromLUA()
    {
        _dic = ZVMTempletLoader<ZVMRandomBoxItemTemplet>.LoadGroup(
            TableFiles.Scripts,
            "LUA_RANDOM_ITEM_BOX",
            "RANDOM_ITEM_BOX",
            ZVMRandomBoxItemTemplet.LoadFromLUA
        );
        return _dic is not null;
    }

    public static void Validate() =>
        ZVMTempletError.Visit("LUA_RANDOM_ITEM_BOX", _dic ?? [], static group => group.ForEach(static row => row.Validate()));

    /// <summary>A new list of the rows that the open tags release; null for none.</summary>
    public static List<ZVMRandomBoxItemTemplet>? GetRandomBoxItemTempletList(int groupID) =>
        _dic?.GetValueOrDefault(groupID)?.FindAll(IsReleased) is { Count: > 0 } rows ? rows : null;

    /// <summary>
    /// The row's own tag must be open and its reward released too. In a pick-up group either the
    /// pick-up or the contract tag of the unit is enough, and an unknown unit matches neither.
    /// </summary>
    static bool IsReleased(ZVMRandomBoxItemTemplet row) =>
        row.EnableByTag
        && (
            IsPickUpGroup(row.m_RewardGroupID)
                ? ZVMUnitManager.GetUnitTempletBase(row.m_RewardID) is { PickupEnableByTag: true } or { ContractEnableByTag: true }
                : ZVMRewardTemplet.IsOpenedReward(row.m_reward_type, row.m_RewardID, isRandomContract: true)
        );

    /// <summary>
    /// Rewards of these groups are looked up as units, whatever reward type the row names.
    /// </summary>
    static bool IsPickUpGroup(int groupID) => groupID is 33027 or 33028;

    [DropsTables]
    static void Drop() => _dic = null;
}
