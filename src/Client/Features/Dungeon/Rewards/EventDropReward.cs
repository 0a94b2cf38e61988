namespace Veltrane.Client;

/// <summary>What drops only while an event runs. Several things share one slot, which lists them.</summary>
public sealed class EventDropReward(ZVCUISlot slot, int index) : StageRewardData(slot)
{
    public override bool CreateSlotData(ZVMStageTemplet stage)
    {
        var group = ZVMRewardManager.GetRewardGroup(stage.GetEventDropRewardGroupID(index));
        var rewards = group?.List.Where(static one => one.intervalTemplet.IsValidTime(ZVCSynchronizedTime.ServiceTime)).ToList() ?? [];
        return rewards switch
        {
            [] => false,
            [var only] => Fill(
                ZVCUISlot.SlotData.MakeRewardTypeData(only.m_eRewardType, only.m_RewardID, 1),
                static filled => filled.SetEventDropMark(true),
                showsCount: false
            ),
            _ => Fill(
                ZVCUISlot.SlotData.MakeMiscItemData(ZVMMain.IMI_ITEM_MISC_RANDOM_MISC, 1),
                filled =>
                {
                    filled.SetBackGround(rewards.Max(static one => ZVCUtil.GetRewardGrade(one.m_RewardID, one.m_eRewardType)));
                    filled.SetEventDropMark(true);
                },
                showsCount: false,
                () =>
                    ZVCUIComDungeonRewardList.OpenList(type =>
                        rewards.Where(one => one.m_eRewardType == type).Select(static one => one.m_RewardID)
                    )
            ),
        };
    }
}
