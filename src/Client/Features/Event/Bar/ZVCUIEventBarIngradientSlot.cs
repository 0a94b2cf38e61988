/*
 * Shows one ingredient and turns a press into a question to its owner: OnClickSlot passes on the
 * opposite of the present selection, and the button takes whatever state the callback returns.
 */
namespace Veltrane.Client;

/// <summary>An ingredient on the menu.</summary>
public sealed class ZVCUIEventBarIngradientSlot : Component
{
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;
    public Label? m_lbDesc;

    /// <summary>Its own selection is the slot's.</summary>
    public ZVCUIComStateButton m_csbtnSlot = null!;

    OnSelect? m_dOnSelect;

    /// <returns>Whether the ingredient is selected now.</returns>
    public delegate bool OnSelect(int itemID, bool wanted);

    public int ItemID { get; private set; }

    public void Init() => ZVCUtil.SetBindFunction(m_csbtnSlot, OnClickSlot);

    public void SetData(int itemID, OnSelect onSelect)
    {
        (ItemID, m_dOnSelect) = (itemID, onSelect);
        if (ZVMItemMiscTemplet.Find(itemID) is { } item)
        {
            m_imgIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(item);
            m_lbName.Text = item.GetItemName();
            ZVCUtil.SetLabelText(m_lbDesc, item.GetItemDesc());
            // Filling a slot drops its old selection without calling OnSelect, so the owner has to
            // empty its own choice itself.
            m_csbtnSlot.Select(false);
        }
    }

    void OnClickSlot()
    {
        if (m_dOnSelect is not null)
        {
            // If the owner refuses, as the menu does with a third ingredient, true is asked for,
            // false comes back and the slot stays unselected.
            m_csbtnSlot.Select(m_dOnSelect(ItemID, !m_csbtnSlot.IsSelected()));
        }
    }
}
