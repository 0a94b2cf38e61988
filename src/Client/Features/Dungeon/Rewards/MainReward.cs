namespace Veltrane.Client;

/// <summary>What the stage is played for again and again.</summary>
public sealed class MainReward(ZVCUISlot slot) : StageRewardData(slot)
{
    public static ZVCUISlot.SlotData? Of(ZVMStageTemplet stage) =>
        stage.MainRewardData is { MaxValue: not 0 } main && ZVCUtil.IsValidReward(main.rewardType, main.ID)
            ? Released(main.rewardType, main.ID, main.MinValue)
            : null;

    public override bool CreateSlotData(ZVMStageTemplet stage) => Fill(Of(stage), static filled => filled.SetMainRewardMark(true));
}
