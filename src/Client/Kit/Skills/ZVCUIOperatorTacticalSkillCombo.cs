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
        foreach (var (index, slot) in m_lstComboSlot.Index())
        {
            slot.Object.SetActive(index < steps.Count);
            if (index < steps.Count)
            {
                slot.SetUI(steps[index], bArrow: index < steps.Count - 1);
            }
        }
    }
}
