namespace Veltrane.Client;

/// <summary>The deployments, in order, that set off an operator's command.</summary>
public sealed class ZVCUIOperatorTacticalSkillCombo : Component
{
    public List<ZVCGameHudComboSlot> m_lstComboSlot = [];

    public void SetData(ZVMOperator? operatorData) => SetData(operatorData?.id ?? 0);

    public void SetData(int operatorID)
    {
        var command =
            ZVCOperatorUtil.IsOperatorUnit(operatorID)
            && ZVCOperatorUtil.GetMainSkill(operatorID) is { m_OperSkillType: OperatorSkillType.m_Tactical } skill
                ? ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID(skill.m_OperSkillTarget)
                : null;
        var steps = command?.m_listComboType ?? [];
        foreach (var (index, (slot, step)) in m_lstComboSlot.ShowFor(steps).Index())
        {
            slot.SetUI(step, bArrow: index < steps.Count - 1);
        }
    }
}
