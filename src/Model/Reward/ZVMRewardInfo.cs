namespace Veltrane.Model;

public sealed partial class ZVMRewardInfo : ISerializable
{
    public ZVM_REWARD_TYPE rewardType;
    public ZVM_ITEM_PAYMENT_TYPE paymentType;
    public int ID;
    public int Count;
}
