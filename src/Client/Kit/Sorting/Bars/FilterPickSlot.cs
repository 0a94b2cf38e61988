namespace Veltrane.Client;

public sealed class FilterPickSlot : Component
{
    public ZVCUIComStateButton m_btn = null!;
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;

    public void SetData(FilterPickList.Entry entry)
    {
        m_lbName.Text = entry.Name;
        m_lbName.Color = entry.IsTaken ? Palette.Accent : Palette.Text;
        ZVCUtil.SetImageSprite(m_imgIcon, entry.Icon, bDisableIfSpriteNull: true);
        m_btn.SetLock(entry.IsTaken);
        ZVCUtil.SetBindFunction(m_btn, entry.Pick);
    }
}
