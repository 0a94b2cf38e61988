namespace Veltrane.Model;

/// <summary>One thing that is granted, and how much of it.</summary>
public sealed partial class ZVMRewardInfo : ISerializable
{
    public ZVM_REWARD_TYPE rewardType;
    public ZVM_ITEM_PAYMENT_TYPE paymentType;
    public int ID;
    public int Count;

    public string DebugName => $"[{rewardType}] id:{ID} count:{Count} paymentType:{paymentType}";

    public string GetRewardName() => rewardType.ParseName(ID);
}
