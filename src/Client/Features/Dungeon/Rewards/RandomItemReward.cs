namespace Veltrane.Client;

/// <summary>Stands for all of one kind that a stage may drop, in the colour of the best of them, and lists them.</summary>
public sealed class RandomItemReward(ZVCUISlot slot, ZVM_REWARD_TYPE rewardType, int itemId) : StageRewardData(slot)
{
    public const int AnyItem = 903;

    public override bool CreateSlotData(ZVMStageTemplet stage)
    {
        var groups = ZVCUIComDungeonRewardList.GetListNRGI(stage);
        return ZVCUtil.CheckExistRewardType(groups, rewardType)
            && Fill(
                ZVCUISlot.SlotData.MakeMiscItemData(itemId, 1),
                filled => filled.SetBackGround(ZVCUtil.GetMaxGradeInRewardGroups(groups, rewardType)),
                showsCount: false,
                () => ZVCUIComDungeonRewardList.OpenList(type => Covers(type) ? ZVCUtil.GetRewardIDs(groups, type) : [])
            );
    }

    bool Covers(ZVM_REWARD_TYPE type) => type == rewardType || (type, rewardType) is (ZVM_REWARD_TYPE.RT_OPERATOR, ZVM_REWARD_TYPE.RT_UNIT);
}
