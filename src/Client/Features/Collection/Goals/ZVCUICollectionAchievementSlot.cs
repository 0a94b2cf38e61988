using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>A step towards a growth goal. A click on its reward claims it.</summary>
public sealed class ZVCUICollectionAchievementSlot : Component
{
    public Label m_lbDesc = null!;
    public Label m_lbCount = null!;

    /// <summary>In place of the count, once the step is reached.</summary>
    public SceneObject m_objClear = null!;
    public Image m_imgProgress = null!;
    public ZVCUISlot m_slotReward = null!;

    /// <summary>Over a step whose reward has been taken.</summary>
    public SceneObject m_objComplete = null!;

    /// <summary>Around a step whose reward waits.</summary>
    public SceneObject m_objClearLine = null!;

    public void Init() => m_slotReward.Init();

    public void SetData(int unitId, ZVMUnitMissionStepTemplet step, MissionStateData missionStateData)
    {
        var (state, progress) = (missionStateData.state, missionStateData.progressCount);
        var canClaim = state == MissionState.CAN_COMPLETE;
        var unit = step.Owner.MissionCondition == ZVM_MISSION_COND.UNIT_GROWTH_LOYALTY ? ZVMConst.Unit.LoyaltyPerPoint : 1;
        m_lbDesc.Text = ZVCStringTable.GetString(step.MissionDesc);
        m_lbCount.Text = $"{progress / unit:N0}/{step.MissionValue / unit:N0}";
        m_lbCount.Object.SetActive(state == MissionState.ONGOING);
        m_objClear.SetActive(state != MissionState.ONGOING);
        m_imgProgress.FillAmount = (float)progress / step.MissionValue;
        m_objComplete.SetActive(state == MissionState.COMPLETED);
        m_objClearLine.SetActive(canClaim);
        m_slotReward.SetData(
            ZVCUISlot.SlotData.MakeRewardTypeData(step.RewardInfo)!,
            bEnableLayoutElement: true,
            canClaim ? (_, _) => Claim(unitId, step.Owner.MissionId) : null
        );
        m_slotReward.SetRewardFx(canClaim);
        m_slotReward.SetCompleteMark(state == MissionState.COMPLETED);
    }

    /// <summary>The steps of a goal are claimed in their order, whichever of them was clicked.</summary>
    static void Claim(int unitId, int missionId)
    {
        if (ZVCUnitMissionManager.GetRewardEnableStepId(unitId, missionId) is > 0 and var stepId)
        {
            ZVCPacketSender.Send_ZVMPacket_UNIT_MISSION_REWARD_REQ(unitId, missionId, stepId);
        }
    }
}
