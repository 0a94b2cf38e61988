namespace Veltrane.Client;

/// <summary>What an episode gives for its medals. A reward is claimed by its slot, all of them by the button.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_UI_OPERATION_POPUP_MEDAL", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupAchieveRateReward : Popup<ZVCPopupAchieveRateReward>
{
    ZVMEpisodeTemplet? m_ZVMEpisodeTemplet;

    public Label m_ZVM_UI_OPERATION_POPUP_EP = null!;
    public Label m_ZVM_UI_OPERATION_POPUP_TITLE = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public PointerTriggers m_eventTriggerBG = null!;

    /// <summary>By difficulty.</summary>
    public List<EP_POPUP_PROGRESS> m_EpisodePopupProgress = [];

    public override string MenuName => "달성도 보상 팝업";

    bool CanClaim => m_ZVMEpisodeTemplet is { } episode && ZVMEpisodeMgr.GetClaimableRewards(Operations.User, episode).Any();

    public void Open(ZVMEpisodeTemplet? episode)
    {
        if (episode is not null)
        {
            m_ZVMEpisodeTemplet = episode;
            ResetUI();
            UIOpened();
        }
    }

    public void ResetUI()
    {
        if (m_ZVMEpisodeTemplet is not { } episode)
        {
            return;
        }

        m_ZVM_UI_OPERATION_POPUP_EP.Text = episode.GetEpisodeTitle();
        m_ZVM_UI_OPERATION_POPUP_TITLE.Text = episode.GetEpisodeName();
        m_btnOK.SetLock(!CanClaim);
        foreach (var (index, row) in m_EpisodePopupProgress.Index())
        {
            Fill(row, episode, (EPISODE_DIFFICULTY)index);
        }
    }

    protected override void InitUI()
    {
        m_EpisodePopupProgress.ForEach(static row => row.AB_ICON_SLOT.ForEach(static slot => slot.Init()));
        Bind(m_btnOK, ClaimAll, HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
        ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBG, Close);
    }

    static void Fill(EP_POPUP_PROGRESS row, ZVMEpisodeTemplet episode, EPISODE_DIFFICULTY difficulty)
    {
        row.ObjProgress.SetData(episode, difficulty);
        var total = ZVMEpisodeMgr.GetEPProgressTotalCount(episode, difficulty);
        var taken = Operations.User?.GetEpisodeCompleteData(episode.m_EpisodeID, difficulty)?.m_bRewards;
        foreach (var (i, reward) in episode.GetLayer(difficulty)!.CompletionRewards.Index())
        {
            var canClaim = ZVMEpisodeMgr.GetClaimableRewards(Operations.User, episode).Contains((difficulty, i));
            var slot = row.AB_ICON_SLOT[i];
            row.TEXT[i].Text = $"{total * reward.m_CompleteRate / 100}";
            slot.SetData(
                ZVCUISlot.SlotData.MakeRewardTypeData(reward.m_RewardInfo)!,
                bEnableLayoutElement: false,
                canClaim ? (_, _) => ZVCPacketSender.Send_ZVMPacket_EPISODE_COMPLETE_REWARD_REQ(episode.m_EpisodeID, difficulty, i) : null
            );
            var isTaken = taken?[i] == true;
            slot.SetCompleteMark(isTaken);
            // A taken reward is darkened by its mark already.
            slot.SetDisable(!canClaim && !isTaken);
            slot.SetEventGet(canClaim);
            row.FX[i].SetActive(canClaim);
        }
    }

    void ClaimAll()
    {
        if (CanClaim)
        {
            ZVCPacketSender.Send_ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ(m_ZVMEpisodeTemplet!.m_EpisodeID);
        }
    }
}
