using static Veltrane.Client.ZVCUISlot;
using static Veltrane.Model.ZVM_ITEM_MISC_TYPE;

namespace Veltrane.Client;

public sealed partial class ZVCPopupResourceConfirmBox
{
    public SceneObject m_objInvenSlot = null!;
    public List<ZVCUISlot> m_lstInvenSlot = [];

    /// <summary>Shows what was picked from a choice box.</summary>
    public void OpenForSelection(
        ZVMItemMiscTemplet itemMiscTemplet,
        int targetID,
        long targetCount,
        Action? onOkButton,
        Action? onCancelButton = null,
        bool showResource = false,
        int setItemID = 0
    )
    {
        var (question, choice) = itemMiscTemplet.m_ItemMiscType switch
        {
            IMT_CHOICE_UNIT or IMT_CHOICE_OPERATOR => ("SI_DP_CHOICE_UNIT_CONFIRM_RECHECK", SlotData.MakeUnitData(targetID, 1)),
            IMT_CHOICE_SHIP => ("SI_DP_CHOICE_SHIP_CONFIRM_RECHECK", SlotData.MakeUnitData(targetID, 1)),
            IMT_CHOICE_EQUIP => ("SI_DP_CHOICE_EQUIP_CONFIRM_RECHECK", SlotData.MakeEquipData(targetID, (int)targetCount, setItemID)),
            IMT_CHOICE_MISC => ("SI_DP_CHOICE_MISC_CONFIRM_RECHECK", SlotData.MakeMiscItemData(targetID, targetCount)),
            _ => ("SI_DP_CHOICE_MISC_CONFIRM_RECHECK", new SlotData()),
        };
        OpenForConfirm(itemMiscTemplet.GetItemName(), ZVCStringTable.GetString(question), onOkButton, onCancelButton, showResource);
        ShowSlots([choice], static (slot, data) => slot.SetData(data));
    }

    /// <summary>Shows what the action takes or gives, as far as there are slots.</summary>
    public void OpenItemSlotList(
        string title,
        string content,
        List<SlotData>? lstSlot,
        Action? onOkButton,
        Action? onCancelButton = null,
        bool mustShowNum = false,
        bool bUseRed = false
    )
    {
        if (lstSlot is null)
        {
            Log.Error("lstSlot Null!");
            return;
        }

        OpenForConfirm(title, content, onOkButton, onCancelButton);
        m_cbtnOK.UseRed(bUseRed);
        ShowSlots(
            lstSlot,
            (slot, data) =>
            {
                slot.SetData(data, bShowName: false, mustShowNum || WillShowCount(data), bEnableLayoutElement: true, null);
                slot.SetOnClickAction(SlotClickType.Tooltip);
            }
        );
    }

    void ShowSlots(List<SlotData> entries, Action<ZVCUISlot, SlotData> fill)
    {
        m_objInvenSlot.SetActive(entries.Count > 0);
        foreach (var (slot, entry) in m_lstInvenSlot.ShowFor(entries))
        {
            fill(slot, entry);
        }
    }
}
