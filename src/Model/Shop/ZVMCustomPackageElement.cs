namespace Veltrane.Model;

/// <summary>One thing that the player may pick for a custom package.</summary>
public sealed partial class ZVMCustomPackageElement
{
    public int Index;
    public int GroupId;
    public ZVM_REWARD_TYPE RewardType;
    public int RewardId;
    public int FreeRewardCount;
    public int PaidRewardCount;
    public string? OpenTag;

    public int Key => GroupId;

    public int TotalRewardCount => FreeRewardCount + PaidRewardCount;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);
}
