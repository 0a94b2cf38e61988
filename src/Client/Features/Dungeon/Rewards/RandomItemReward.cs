namespace Veltrane.Client;

/// <summary>Stands for all of one kind that a stage may drop.</summary>
public sealed class RandomItemReward(ZVCUISlot slot, RewardKind kind) : StageRewardData(slot)
{
    public override bool CreateSlotData(ZVMStageTemplet stage)
    {
        var groups = ZVCUIComDungeonRewardList.GetListNRGI(stage);
        if (!kind.IsIn(groups))
        {
            return false;
        }

        kind.Show(m_cSlot, groups);
        return true;
    }
}
