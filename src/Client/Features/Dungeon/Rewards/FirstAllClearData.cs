namespace Veltrane.Client;

/// <summary>For all three medals.</summary>
public sealed class FirstAllClearData(ZVCUISlot slot) : StageRewardData(slot)
{
    public static ZVCUISlot.SlotData? Of(ZVMStageTemplet stage) =>
        Released(stage.MissionReward.rewardType, stage.MissionReward.ID, stage.MissionReward.Count);

    public static bool IsTaken(ZVMStageTemplet stage) => Operations.User is { } user && ZVMEpisodeMgr.GetMedalAllClear(user, stage);

    public override bool CreateSlotData(ZVMStageTemplet stage) =>
        Fill(
            Of(stage),
            filled =>
            {
                filled.SetCompleteMark(IsTaken(stage));
                filled.SetFirstAllClearMark(true);
            }
        );
}
