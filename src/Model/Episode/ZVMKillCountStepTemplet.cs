/*
 * Reads one reward step of a kill-count event from a table row, and can check and order itself.
 * The owning ZVMKillCountTemplet calls Load, sorts its steps through CompareTo, and then calls
 * Validate, passing itself so that messages can name the event.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>One rung of a kill-count event: so many kills, this reward.</summary>
public sealed class ZVMKillCountStepTemplet : IComparable<ZVMKillCountStepTemplet>
{
    public string? KillCountStrId { get; set; }

    public int KillCount { get; set; }

    /// <summary>Reached by the player's own kills, not by those of the whole server.</summary>
    public bool IsUserStep { get; set; }

    public int StepId { get; set; }

    public ZVMRewardInfo RewardInfo { get; set; } = new();

    public void Load(ZVMLua lua)
    {
        KillCountStrId = lua.GetString("m_KillCountStrID");
        KillCount = lua.GetInt32("m_KillCountValue");
        IsUserStep = lua.GetBoolean("m_bIndividual");
        StepId = lua.GetInt32("Step");
        RewardInfo.rewardType = lua.GetEnum<ZVM_REWARD_TYPE>("m_KillCountRewardType");
        RewardInfo.ID = lua.GetInt32("m_KillCountRewardID");
        RewardInfo.Count = lua.GetInt32("m_KillCountRewardQuantity");
    }

    public void Validate(ZVMKillCountTemplet owner)
    {
        var (step, reward) = ($"eventId:{owner.EventId} step:{StepId}", RewardInfo);
        Require(!string.IsNullOrEmpty(KillCountStrId), $"[KillCount] 보상 설명 Id가 올바르지 않음. {step}");
        // A step of 0 kills would be reached before anything is defeated, so 1 is the least.
        Require(KillCount >= 1, $"[KillCount] 보상 달성에 필요한 KillCount가 올바르지 않음. {step} killCount:{KillCount}");
        // This looks at the type and id alone; the quantity has its own check below.
        Require(
            ZVMRewardTemplet.IsValidReward(reward.rewardType, reward.ID),
            $"[KillCount] 보상 정보가 올바르지 않음. {step} rewardType:{reward.rewardType} rewardId:{reward.ID} count:{reward.Count}"
        );
        Require(reward.Count >= 1, $"[KillCount] 보상 개수가 올바르지 않음.  {step} count:{reward.Count}");
    }

    /// <summary>
    /// Only StepId counts, so steps with the same id compare as equal, and null comes first. The
    /// owner's Sort and Max both rest on this order.
    /// </summary>
    public int CompareTo(ZVMKillCountStepTemplet? other) => other is null ? 1 : StepId.CompareTo(other.StepId);
}
