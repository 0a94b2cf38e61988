/*
 * Fills name and description from the slot alone; ZVCUISlot supplies both, so the record carries
 * no templet.
 */
namespace Veltrane.Client;

public sealed class ZVCUITooltipDiveArtifact : TooltipBody<ZVCUITooltip.DiveArtifactData>
{
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;

    protected override void Show(ZVCUITooltip.DiveArtifactData data)
    {
        m_lbName.Text = ZVCUISlot.GetName(data.Slot);
        m_lbDesc.Text = ZVCUISlot.GetDesc(data.Slot.eType, data.Slot.ID);
    }
}
