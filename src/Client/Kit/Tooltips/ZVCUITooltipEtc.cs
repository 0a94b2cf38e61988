/*
 * Shows two finished strings; Show unpacks the record into the public SetData.
 */
namespace Veltrane.Client;

public sealed class ZVCUITooltipEtc : TooltipBody<ZVCUITooltip.EtcData>
{
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;

    public void SetData(string title, string desc)
    {
        (m_lbName.Text, m_lbDesc.Text) = (title, desc);
        // Set both ways, so the label returns when a later text is not empty.
        m_lbDesc.Object.SetActive(desc.Length > 0);
    }

    protected override void Show(ZVCUITooltip.EtcData data) => SetData(data.m_Title, data.m_Desc);
}
