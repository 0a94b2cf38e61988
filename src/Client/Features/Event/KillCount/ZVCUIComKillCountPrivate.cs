using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>The player's own ladder of a kill-count event. The lists go step by step, beside each other.</summary>
public sealed class ZVCUIComKillCountPrivate : Component
{
    public Label m_lbPrivateCurrentKillCnt = null!;
    public List<Label> m_lbPrivateRewardKillCnt = [];
    public List<ZVCUISlot> m_privateRewardSlot = [];
    public List<SceneObject> m_objSlotRewardOn = [];

    /// <summary>Each shows the way from the step before to its own.</summary>
    public List<Slider> m_KillCountGauge = [];
    public ZVCUIComStateButton m_csbtnPrivateRewardComplete = null!;
    public ZVCUIComStateButton m_csbtnPrivateRewardProgress = null!;

    int m_iEventId;

    public void Init()
    {
        m_privateRewardSlot.ForEach(static slot => slot.Init());
        SetBindFunction(m_csbtnPrivateRewardProgress, KillCountActions.GoToStages);
        SetBindFunction(m_csbtnPrivateRewardComplete, OnClickComplete);
    }

    public void SetData(int eventID)
    {
        m_iEventId = eventID;
        var own = KillCountActions.Own(eventID);
        m_lbPrivateCurrentKillCnt.Text = $"{own.killCount:#,0}";
        if (ZVMKillCountTemplet.Find(eventID) is not { } templet)
        {
            return;
        }

        foreach (var (index, label) in m_lbPrivateRewardKillCnt.Index())
        {
            label.Text = templet.TryGetUserStep(index + 1, out var step) ? $"{step.KillCount:#,0}" : "";
        }

        SetRewardSlot(templet, own);
        SetKillCountGauge(templet, own.killCount);
        if (own.userCompleteStep >= templet.GetMaxUserStep() || templet.TryGetUserStep(own.userCompleteStep + 1, out var _))
        {
            var canClaim = FindClaimable(templet, own) is not null;
            m_csbtnPrivateRewardComplete.Object.SetActive(canClaim);
            m_csbtnPrivateRewardProgress.Object.SetActive(!canClaim);
        }
    }

    static ZVMKillCountStepTemplet? FindClaimable(ZVMKillCountTemplet templet, ZVMKillCountData own) =>
        templet.TryGetUserStep(own.userCompleteStep + 1, out var next) && own.killCount >= next.KillCount ? next : null;

    void SetRewardSlot(ZVMKillCountTemplet templet, ZVMKillCountData own)
    {
        foreach (var (index, slot) in m_privateRewardSlot.Index())
        {
            if (templet.TryGetUserStep(index + 1, out var step))
            {
                var isClaimed = index < own.userCompleteStep;
                slot.ShowReward(step.RewardInfo, isClaimed);
                SetGameobjectActive(m_objSlotRewardOn.ElementAtOrDefault(index), !isClaimed && own.killCount >= step.KillCount);
            }
        }
    }

    void SetKillCountGauge(ZVMKillCountTemplet templet, long count)
    {
        var lower = 0;
        foreach (var (index, gauge) in m_KillCountGauge.Index())
        {
            var upper = templet.TryGetUserStep(index + 1, out var step) ? step.KillCount : 0;
            gauge.Value =
                count >= upper ? 1
                : count >= lower ? (float)(count - lower) / (upper - lower)
                : 0;
            lower = upper;
        }
    }

    void OnClickComplete()
    {
        if (
            ZVMKillCountTemplet.Find(m_iEventId) is { } templet
            && FindClaimable(templet, KillCountActions.Own(m_iEventId)) is { StepId: var step }
        )
        {
            ZVCPacketSender.Send_ZVMPacket_KILL_COUNT_USER_REWARD_REQ(m_iEventId, step);
        }
    }
}
