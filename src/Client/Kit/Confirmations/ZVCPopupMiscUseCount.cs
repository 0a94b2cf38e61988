namespace Veltrane.Client;

/// <summary>Asks how many of an item to use at once.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_MISC_USE_COUNT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupMiscUseCount : Popup<ZVCPopupMiscUseCount>
{
    public enum USE_ITEM_TYPE
    {
        Common,
        DailyTicket,
    }

    public delegate void OnButton(int useItemId, int useItemCount);

    public Label m_lbTitle = null!;
    public ZVCPopupMiscUseCountContents m_contents = null!;
    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnAction = null!;

    /// <param name="onButton">Hears the id of the item shown, not that of the item used.</param>
    public void Open(USE_ITEM_TYPE useItemType, int useItemId, ZVCUISlot.SlotData? slotData, OnButton? onButton)
    {
        if (slotData is null)
        {
            Close();
            return;
        }

        m_lbTitle.Text =
            useItemType == USE_ITEM_TYPE.DailyTicket
                ? ZVCStringTable.GetString("SI_DP_POPUP_USE_COUNT_TOP_TEXT_MISC_DAILY_TICKET", ZVCUISlot.GetName(slotData))
                : ZVCStringTable.GetString("SI_DP_POPUP_USE_COUNT_TOP_TEXT_MISC");
        m_contents.SetData(useItemType, useItemId, slotData);
        Bind(m_btnAction, () => CloseThen(() => onButton?.Invoke(slotData.ID, (int)m_contents.m_useCount)), HotkeyEventType.Confirm);
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_btnCancel, Close);
        m_contents.Init();
    }
}
