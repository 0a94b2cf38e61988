using System.Runtime.CompilerServices;

namespace Veltrane.Model;

/// <summary>A fixed reward, such as that of each try of a contract.</summary>
public sealed record RewardUnit(ZVM_REWARD_TYPE RewardType, int ItemID, int Count)
{
    /// <summary>The place is that of the table's own check, so that an error names the table.</summary>
    public void Validate([CallerFilePath] string file = "", [CallerLineNumber] int line = 0)
    {
        ZVMTempletError.Require(
            ZVMRewardTemplet.IsValidReward(RewardType, ItemID),
            $"[RewardUnit] invalid data. type:{RewardType} itemId:{ItemID}",
            file,
            line
        );
        ZVMTempletError.Require(Count >= 1, $"[RewardUnit] invalid itemCount:{Count}", file, line);
    }

    public override string ToString() => $"[{RewardType}] id:{ItemID} count:{Count}";
}
