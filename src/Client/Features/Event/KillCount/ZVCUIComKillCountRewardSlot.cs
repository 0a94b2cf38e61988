namespace Veltrane.Client;

/// <summary>One step of the ladder that all players climb together.</summary>
public sealed class ZVCUIComKillCountRewardSlot : Component
{
    public Label m_lbStep = null!;
    public Label m_lbDesc = null!;
    public ZVCUISlot m_Slot = null!;

    public void Init() => m_Slot.Init();

    public void SetData(int eventID, ZVMKillCountStepTemplet step, ZVMKillCountData own, long serverCount)
    {
        m_lbStep.Text = string.Format(null, ZVCUtilString.GET_STRING_KILLCOUNT_SERVER_REWARD_STEP, step.StepId);
        m_lbDesc.Text = string.Format(null, ZVCUtilString.GET_STRING_KILLCOUNT_SERVER_REWARD_DESC, $"{step.KillCount:#,0}");
        var isClaimed = own.serverCompleteStep >= step.StepId;
        var canClaim = !isClaimed && serverCount >= step.KillCount;
        m_Slot.ShowReward(step.RewardInfo, isClaimed, canClaim ? Claim : null);
        m_Slot.SetFirstGetMark(canClaim);
        if (canClaim)
        {
            m_Slot.SetArrowBGText(ZVCUtilString.GET_STRING_KILLCOUNT_SERVER_REWARD_GET, Palette.Good);
        }

        // Steps are claimed in their order, whichever was clicked.
        void Claim(ZVCUISlot.SlotData? slotData, bool bLocked) =>
            ZVCPacketSender.Send_ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ(eventID, own.serverCompleteStep + 1);
    }
}
