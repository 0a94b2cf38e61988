/*
 * Keeps, for each scope, the item and count that multiplying battle rewards costs. LoadFromLUA
 * fills one slot of a shared array from the sub-table named after the scope, GetCostItem reads
 * that slot, and Validate goes over the scopes to report bad costs. Validate needs both the item
 * table and the costs loaded first.
 */
namespace Veltrane.Model;

/// <summary>What multiplying the rewards of a battle costs.</summary>
public static class ZVMRewardMultiplyTemplet
{
    public enum ScopeType
    {
        General = 0,
        ShadowPalace = 1,
    }

    /// <summary>
    /// Indexed by the number of the scope, so the enum's values must run from 0 without gaps. A
    /// slot is null until its scope has loaded.
    /// </summary>
    static readonly RewardMultiplyItem?[] costs = new RewardMultiplyItem?[EnumUtil<ScopeType>.Count];

    /// <summary>False when the cost is not complete; the old one stays.</summary>
    public static bool LoadFromLUA(ZVMLua lua, ScopeType scope)
    {
        using var table = lua.OpenTable(scope.ToString(), $"lua rewardMultiply:{scope} loading failed");
        if (!(lua.GetData("MiscItemId", out int itemId, 0) & lua.GetData("MiscItemCount", out int itemCount, 0)))
        {
            return false;
        }

        costs[(int)scope] = new(itemId, itemCount);
        return true;
    }

    public static RewardMultiplyItem? GetCostItem(ScopeType scope) => costs[(int)scope];

    public static void Validate()
    {
        foreach (var scope in EnumUtil<ScopeType>.GetValues())
        {
            // A scope that never loaded is looked up as item 0 and skips the count check below.
            var cost = GetCostItem(scope);
            if (ZVMItemManager.GetItemMiscTempletByID(cost?.MiscItemId ?? 0) is null)
            {
                ZVMTempletError.Add(
                    $"[ZVMRewardMultiplyTemplet:{scope}] 중첩에 필요한 재화의 종류가 잘못됨. miscItemId:{cost?.MiscItemId ?? 0}"
                );
            }

            if (cost is { MiscItemCount: not 0 })
            {
                ZVMTempletError.Add(
                    $"[ZVMRewardMultiplyTemplet:{scope}] 중첩에 필요한 재화의 개수가 0이 아님. miscItemCount:{cost.MiscItemCount}"
                );
            }
        }
    }

    /// <param name="MiscItemId">The item to pay with.</param>
    /// <param name="MiscItemCount">For each multiple beyond the first.</param>
    public sealed record RewardMultiplyItem(int MiscItemId, int MiscItemCount)
    {
        public int GetMultiplyItemCount(int multiple) => MiscItemCount * Math.Max(multiple - 1, 1);
    }
}
