/*
 * Runs one slot whose contents serve as the record of the item placed last: SetLastFurniture fills
 * and shows it, and UpdateLastFurniture reads the id back from it to renew the count.
 * InitLastFurniture has to come first, as it readies the slot and hides it until there is an item.
 */
namespace Veltrane.Client;

// The piece that was placed last, to place one more of it.
public sealed partial class ZVCUIOffice
{
    public SceneObject m_goLastFuniture = null!;
    public ZVCUISlot m_slotLastFuniture = null!;

    void InitLastFurniture()
    {
        m_slotLastFuniture.Init();
        m_slotLastFuniture.SetHotkey(HotkeyEventType.NextTab);
        m_goLastFuniture.Hide();
    }

    void SetLastFurniture(int newItemID)
    {
        m_goLastFuniture.Show();
        var count = User?.OfficeData.GetFreeInteriorCount(newItemID) ?? 0;
        m_slotLastFuniture.SetData(
            ZVCUISlot.SlotData.MakeMiscItemData(newItemID, count),
            bShowName: false,
            bShowNumber: true,
            bEnableLayoutElement: true,
            OnRepeatLastAdd
        );
        // With none free the slot stays visible but disabled, so UpdateLastFurniture can enable it
        // again once a piece is free.
        m_slotLastFuniture.SetDisable(count <= 0);
    }

    void UpdateLastFurniture()
    {
        if (m_goLastFuniture.ActiveSelf && m_slotLastFuniture.GetSlotData() is { } data)
        {
            SetLastFurniture(data.ID);
        }
    }

    void OnRepeatLastAdd(ZVCUISlot.SlotData? slotData, bool bLocked)
    {
        if (slotData is null)
        {
            return;
        }

        // Counted again at the click, since the number in slotData dates from the last
        // SetLastFurniture.
        if (User?.OfficeData.GetFreeInteriorCount(slotData.ID) > 0)
        {
            OnFunitureAddSelected(slotData.ID);
        }
        else
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_OFFICE_FURNITURE_NOT_REMAINS);
        }
    }
}
