namespace Veltrane.Client;

public sealed class ZVCUITooltipText : TooltipBody<ZVCUITooltip.TextData>
{
    public Label m_desc = null!;

    protected override void Show(ZVCUITooltip.TextData data)
    {
        m_desc.Text = data.Text;
        Object.SetActive(data.Text.Length > 0);
    }
}
