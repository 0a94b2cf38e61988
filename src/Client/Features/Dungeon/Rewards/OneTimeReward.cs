namespace Veltrane.Client;

/// <summary>What a victory may bring, until it has once.</summary>
public sealed class OneTimeReward(ZVCUISlot slot, int index) : StageRewardData(slot)
{
    public override bool CreateSlotData(ZVMStageTemplet stage) =>
        Fill(
            ZVCUISlot.SlotData.MakeRewardTypeData(stage.GetOneTimeReward(index)?.GetRewardInfo()),
            filled =>
            {
                filled.SetCompleteMark(IsTaken(stage));
                filled.SetOnetimeMark(true);
            }
        );

    bool IsTaken(ZVMStageTemplet stage) =>
        stage switch
        {
            { DungeonTempletBase: { } dungeon } => Operations.User?.CheckDungeonOneTimeReward(dungeon.m_DungeonID, index) == true,
            { WarfareTemplet: { } warfare } => Operations.User?.CheckWarfareOneTimeReward(warfare.m_WarfareID, index) == true,
            _ => ZVCPhaseManager.CheckOneTimeReward(stage, index),
        };
}
