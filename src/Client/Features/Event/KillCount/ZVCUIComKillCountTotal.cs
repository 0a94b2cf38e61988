using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>The ladder that all players climb together: the step that the player has still to claim.</summary>
public sealed class ZVCUIComKillCountTotal : Component
{
    public Label m_lbCurrentRewardStep = null!;
    public Label m_lbServerCurrentKillCnt = null!;
    public Label m_lbServerRewardKillCnt = null!;
    public ZVCUISlot m_serverRewardSlot = null!;
    public Slider m_KillCountGauge = null!;

    /// <summary>All steps are claimed.</summary>
    public SceneObject? m_objComplet;

    /// <summary>Plays once after a claim.</summary>
    public SceneObject? m_objRefreshEffect;
    public SceneObject? m_objSlotRewardOn;
    public ZVCUIComStateButton m_csbtnServerReward = null!;
    public ZVCUIComStateButton m_csbtnServerRewardComplete = null!;
    public ZVCUIComStateButton m_csbtnServerRewardProgress = null!;

    int m_iEventId;

    public void Init()
    {
        m_serverRewardSlot.Init();
        SetBindFunction(m_csbtnServerReward, () => ZVCPopupEventKillCountReward.Instance?.Open(m_iEventId));
        SetBindFunction(m_csbtnServerRewardProgress, KillCountActions.GoToStages);
        SetBindFunction(m_csbtnServerRewardComplete, OnClickComplete);
    }

    public void SetData(int eventID)
    {
        m_iEventId = eventID;
        var count = KillCountActions.Shared(eventID);
        m_lbServerCurrentKillCnt.Text = $"{count:#,0}";
        if (ZVMKillCountTemplet.Find(eventID) is { } templet)
        {
            ShowStep(templet, count, KillCountActions.Own(eventID).serverCompleteStep);
        }

        SetGameobjectActive(m_objRefreshEffect, false);
        if (ZVCUIEventSubUIHorizon.RewardGet)
        {
            SetGameobjectActive(m_objRefreshEffect, true);
            ZVCUIEventSubUIHorizon.RewardGet = false;
        }
    }

    void ShowStep(ZVMKillCountTemplet templet, long count, int claimed)
    {
        var last = templet.GetMaxServerStep();
        var shown = Math.Min(claimed + 1, last);
        m_lbCurrentRewardStep.Text = string.Format(null, ZVCUtilString.GET_STRING_KILLCOUNT_SERVER_REWARD_CURRENT_STEP, shown);
        if (!templet.TryGetServerStep(shown, out var step))
        {
            return;
        }

        var isThrough = claimed >= last;
        var lower = templet.TryGetServerStep(shown - 1, out var before) ? before.KillCount : 0;
        m_lbServerRewardKillCnt.Text = $"{step.KillCount:#,0}";
        m_KillCountGauge.Value = (float)(count - lower) / Math.Max(step.KillCount - lower, 1);
        m_serverRewardSlot.ShowReward(step.RewardInfo, isThrough);
        var canClaim = !isThrough && count >= step.KillCount;
        m_csbtnServerRewardComplete.Object.SetActive(canClaim);
        m_csbtnServerRewardProgress.Object.SetActive(!isThrough && !canClaim);
        SetGameobjectActive(m_objSlotRewardOn, canClaim);
        SetGameobjectActive(m_objComplet, isThrough);
    }

    void OnClickComplete()
    {
        var next = KillCountActions.Own(m_iEventId).serverCompleteStep + 1;
        if (ZVMKillCountTemplet.Find(m_iEventId) is not { } templet || next > templet.GetMaxServerStep())
        {
            return;
        }

        if (!ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), templet.UnlockInfo))
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCContentManager.MakeUnlockConditionString(templet.UnlockInfo, bSimple: false));
        }
        else if (templet.TryGetServerStep(next, out var step) && KillCountActions.Shared(m_iEventId) >= step.KillCount)
        {
            ZVCPacketSender.Send_ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ(m_iEventId, next);
        }
    }
}
