namespace Veltrane.Client;

public sealed class ZVCUITooltipOperatorSkillCombo : TooltipBody<ZVCUITooltip.OperatorSkillComboData>
{
    public List<ZVCGameHudComboSlot> m_lstComboSlot = [];

    protected override void Show(ZVCUITooltip.OperatorSkillComboData data)
    {
        foreach (var (i, slot) in m_lstComboSlot.Index())
        {
            slot.Object.SetActive(i < data.skillCombo.Count);
            if (i < data.skillCombo.Count)
            {
                slot.SetUI(data.skillCombo[i], bArrow: i < data.skillCombo.Count - 1);
            }
        }
    }
}
