/*
 * Shows the steps of a combo on the slots that ShowFor pairs with them.
 */
namespace Veltrane.Client;

public sealed class ZVCUITooltipOperatorSkillCombo : TooltipBody<ZVCUITooltip.OperatorSkillComboData>
{
    public List<ZVCGameHudComboSlot> m_lstComboSlot = [];

    protected override void Show(ZVCUITooltip.OperatorSkillComboData data)
    {
        foreach (var (i, (slot, step)) in m_lstComboSlot.ShowFor(data.skillCombo).Index())
        {
            // An arrow leads to the next step: of three, steps 0 and 1 get one, step 2 does not.
            slot.SetUI(step, bArrow: i < data.skillCombo.Count - 1);
        }
    }
}
