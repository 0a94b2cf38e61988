/*
 * Fills one row of the recall popup with a title and a slot per item, and shows the empty sign
 * when the list has none.
 */
namespace Veltrane.Client;

/// <summary>What comes back for one kind of growth.</summary>
public sealed class ZVCPopupRecallSlot : Component
{
    public Label m_lbTitle = null!;
    public SceneObject m_objEmpty = null!;
    public List<ZVCUISlot> m_lstSlot = [];

    public void SetData(string title, List<ZVMItemMiscData> items)
    {
        m_lbTitle.Text = title;
        m_objEmpty.SetActive(items.Count == 0);
        // Runs at every call, before SetSlotListData fills the slots.
        m_lstSlot.ForEach(static slot => slot.Init());
        var data = items.ConvertAll(static item => ZVCUISlot.SlotData.MakeMiscItemData(item));
        ZVCUISlot.SetSlotListData(m_lstSlot, data, bShowName: false, bShowNumber: true, false, null, ZVCUISlot.SlotClickType.Tooltip);
    }
}
