namespace Veltrane.Model;

/// <summary>A line of a reward table.</summary>
public sealed class ZVM_REWARD_DATA
{
    public ZVM_REWARD_TYPE RewardType;
    public int RewardID;
    public int RewardQuantity;
}
