namespace Veltrane.Client;

/// <summary>Experience or a resource that every victory brings.</summary>
public sealed class MiscItemReward(ZVCUISlot slot, int miscItemId) : StageRewardData(slot)
{
    public static readonly int[] Items = [ZVMMain.IMI_USER_EXP, ZVMMain.IMI_CREDIT, ZVMMain.IMI_ZERODUZE, ZVMMain.IMI_INFORMATION];

    public override bool CreateSlotData(ZVMStageTemplet stage) =>
        Least(stage) is > 0 and var count && Fill(ZVCUISlot.SlotData.MakeMiscItemData(miscItemId, count), showsCount: false);

    int? Least(ZVMStageTemplet stage)
    {
        var (dungeon, phase, warfare) = (stage.DungeonTempletBase, stage.PhaseTemplet, stage.WarfareTemplet);
        return miscItemId switch
        {
            ZVMMain.IMI_USER_EXP => dungeon?.m_RewardUserEXP ?? phase?.m_RewardUserEXP ?? warfare?.m_RewardUserEXP,
            ZVMMain.IMI_CREDIT => dungeon?.m_RewardCredit_Min ?? phase?.m_RewardCredit_Min ?? warfare?.m_RewardCredit_Min,
            ZVMMain.IMI_ZERODUZE => dungeon?.m_RewardZeroduze_Min ?? warfare?.m_RewardZeroduze_Min,
            _ => dungeon?.m_RewardInformation_Min,
        };
    }
}
