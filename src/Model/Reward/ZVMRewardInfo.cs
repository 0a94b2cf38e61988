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

    /// <summary>From three columns of the open row, each of which may be missing.</summary>
    public static ZVMRewardInfo Read(ZVMLua lua, string typeColumn, string idColumn, string countColumn) =>
        new()
        {
            rewardType = lua.GetEnum(typeColumn, ZVM_REWARD_TYPE.RT_NONE),
            paymentType = ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE,
            ID = lua.GetInt32(idColumn, 0),
            Count = lua.GetInt32(countColumn, 0),
        };
}
