namespace Veltrane.Client;

/// <summary>For the first victory.</summary>
public sealed class FirstClearData(ZVCUISlot slot) : StageRewardData(slot)
{
    public static ZVCUISlot.SlotData? Of(ZVMStageTemplet stage) =>
        Released(stage.firstRewardData.Type, stage.firstRewardData.RewardId, stage.firstRewardData.RewardQuantity);

    public override bool CreateSlotData(ZVMStageTemplet stage) =>
        Fill(
            Of(stage),
            filled =>
            {
                filled.SetCompleteMark(stage.IsCleared);
                filled.SetFirstGetMark(true);
            }
        );
}
