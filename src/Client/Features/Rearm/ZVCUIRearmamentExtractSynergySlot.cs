namespace Veltrane.Client;

public sealed class ZVCUIRearmamentExtractSynergySlot : Component
{
    public ZVCUISlot m_Slot = null!;
    public Label m_lbName = null!;
    public Label m_lbCount = null!;
    public Label m_lbPercent = null!;

    /// <param name="percent">In hundredths.</param>
    public void SetData(int itemID, long itemCnt, int percent)
    {
        m_Slot.SetMiscItemData(itemID, itemCnt, bShowName: false, bShowCount: false, bEnableLayoutElement: false, null);
        m_Slot.SetOpenTooltipOnPress();
        (m_lbName.Text, m_lbCount.Text, m_lbPercent.Text) = (
            ZVCUISlot.GetName(m_Slot.GetSlotData()),
            $"× {itemCnt:N0}",
            $"{percent * 0.01:N2}%"
        );
    }
}
