/*
 * Fills one pooled cell from an entry. Cells are reused, so every part is written anew; an entry
 * without a Pick locks the button.
 */
namespace Veltrane.Client;

public sealed class FilterPickSlot : Component
{
    public ZVCUIComStateButton m_btn = null!;
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;
    public SceneObject m_objMark = null!;

    public void SetData(FilterPickList.Entry entry)
    {
        m_lbName.Text = entry.Name;
        m_objMark.SetActive(entry.IsMarked);
        ZVCUtil.SetImageSprite(m_imgIcon, entry.Icon, bDisableIfSpriteNull: true);
        m_btn.SetLock(entry.Pick is null);
        ZVCUtil.SetBindFunction(m_btn, entry.Pick);
    }
}
