/*
 * One step of a unit mission: the value to reach and the reward for it. LoadFromLua builds a step
 * from a row and registers it in a static index by id, which Find reads and Drop empties. The
 * owning mission later sorts its steps by value and numbers them in Join, and GetNextStep relies
 * on those numbers.
 */
namespace Veltrane.Model;

/// <summary>A value that a unit mission asks for, with its reward.</summary>
public sealed partial class ZVMUnitMissionStepTemplet(ZVMUnitMissionTemplet owner) : IComparable<ZVMUnitMissionStepTemplet>
{
    /// <summary>
    /// Shared by all missions and never emptied by loading, so Drop must run before the tables are
    /// read again, or each known id is reported as a duplicate and Find keeps returning the old
    /// step.
    /// </summary>
    static readonly Dictionary<int, ZVMUnitMissionStepTemplet> StepTemplets = [];

    public ZVMUnitMissionTemplet Owner => owner;

    /// <summary>Unique over all missions.</summary>
    public int StepId { get; private init; }

    /// <summary>Place within the mission, from 0.</summary>
    public int StepIndex { get; internal set; }

    public string MissionDesc { get; private init; } = "";

    public int MissionValue { get; private init; }

    public ZVMRewardInfo RewardInfo { get; } = new();

    public string DebugName => $"[id:{StepId} index:{StepIndex}]";

    public static ZVMUnitMissionStepTemplet? Find(int stepId) => StepTemplets.GetValueOrDefault(stepId);

    [DropsTables]
    public static void Drop() => StepTemplets.Clear();

    /// <summary>A step whose id is taken already stays with its mission, but cannot be found by id.</summary>
    public static ZVMUnitMissionStepTemplet LoadFromLua(ZVMLua lua, ZVMUnitMissionTemplet owner)
    {
        var step = new ZVMUnitMissionStepTemplet(owner)
        {
            StepId = lua.GetInt32("StepID"),
            MissionDesc = lua.GetString("Mission_Desc") ?? "",
            MissionValue = lua.GetInt32("Mission_Value"),
        };
        step.RewardInfo.rewardType = lua.GetEnum<ZVM_REWARD_TYPE>("m_RewardType");
        step.RewardInfo.ID = lua.GetInt32("m_RewardID");
        step.RewardInfo.Count = lua.GetInt32("m_RewardValue");
        // The first step with an id keeps its place in the index; a later one is only reported.
        if (!StepTemplets.TryAdd(step.StepId, step))
        {
            ZVMTempletError.Add($"[UnitMission] StepId 중복:{step.StepId} filename:{lua.Place}");
        }

        return step;
    }

    /// <summary>Null after the last.</summary>
    public ZVMUnitMissionStepTemplet? GetNextStep() => owner.Steps.ElementAtOrDefault(StepIndex + 1);

    /// <summary>
    /// Orders by value alone, so two different steps can compare as 0. A null step sorts before any
    /// other.
    /// </summary>
    public int CompareTo(ZVMUnitMissionStepTemplet? other) => MissionValue.CompareTo(other?.MissionValue);

    /// <summary>
    /// Adds an error for each failed check instead of stopping at the first, so one run shows all
    /// that is wrong with a step.
    /// </summary>
    internal void Validate()
    {
        var place = $"MissionId:{owner.MissionId}, StepId:{StepId}";
        if (MissionDesc.Length == 0)
        {
            ZVMTempletError.Add($"[UnitMission] 미션 설명이 올바르지 않음. {place}");
        }

        // A required value of 0 would be met from the start, since Measure gives 0 at the least
        // progress.
        if (MissionValue < 1)
        {
            ZVMTempletError.Add($"[UnitMission] 미션 달성에 필요한 값이 올바르지 않음. {place}");
        }

        var reward =
            $"MissionId:{owner.MissionId} StepId:{StepId} rewardType:{RewardInfo.rewardType} rewardId:{RewardInfo.ID} count:{RewardInfo.Count}";
        if (!ZVMRewardTemplet.IsValidReward(RewardInfo.rewardType, RewardInfo.ID))
        {
            ZVMTempletError.Add($"[UnitMission] 보상 정보가 올바르지 않음. {reward}");
        }

        if (RewardInfo.Count < 1)
        {
            ZVMTempletError.Add($"[UnitMission] 보상 개수가 올바르지 않음. {reward}");
        }
    }
}
