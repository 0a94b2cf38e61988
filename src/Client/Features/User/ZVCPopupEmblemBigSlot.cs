/*
 * Fills one large emblem panel. SetData leaves the panel untouched when the id has no item, so a
 * caller that may pass such an id calls SetEmpty first or hides the panel.
 */
namespace Veltrane.Client;

/// <summary>An emblem with its name and what it was given for.</summary>
public sealed class ZVCPopupEmblemBigSlot : Component
{
    public ZVCUISlot m_ZVCUISlot = null!;
    public Label m_lbEmblemName = null!;
    public Label m_lbEmblemDesc = null!;

    public void SetData(int itemID)
    {
        if (ZVMItemManager.GetItemMiscTempletByID(itemID) is { } item)
        {
            m_ZVCUISlot.SetMiscItemData(itemID, 1, bShowName: false, bShowCount: false, bEnableLayoutElement: false, null);
            m_lbEmblemName.Text = item.GetItemName();
            m_lbEmblemDesc.Text = item.GetItemDesc();
        }
    }

    public void SetEmpty(string text)
    {
        // Clears the slot and name as well, so nothing of an earlier emblem stays beside the text.
        m_ZVCUISlot.SetEmpty();
        (m_lbEmblemName.Text, m_lbEmblemDesc.Text) = ("", text);
    }
}
