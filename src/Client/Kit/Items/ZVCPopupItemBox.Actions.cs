/*
 * Sets up the action and cancel buttons of the item popup for the mode it is opened in, and
 * carries out what they do. SetButton runs within Open and binds both action buttons anew; a press
 * goes through CloseThen to the caller's callback, to OpenBoxes or to OnUseChoice. The latter two
 * take the item from currentItemData, so that field must be set before a press.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

public sealed partial class ZVCPopupItemBox
{
    public const int ITEM_MULTIPLE_USE_MAX_COUNT = ZVMItemManager.MostBoxesAtOnce;

    public ZVCUIComStateButton m_btnCancel = null!;
    public ZVCUIComStateButton m_btnAction1 = null!;
    public ZVCUIComStateButton m_btnAction2 = null!;
    public Label m_txtAction1 = null!;
    public Label m_txtAction2 = null!;

    void SetButton(eMode mode, SlotData data, Action? onOkButton)
    {
        // Capped once here, so the label, the button and the packet agree on one number. A count
        // of 1 leaves opensMany false and hides the second button.
        var many = (int)Math.Min(data.Count, ITEM_MULTIPLE_USE_MAX_COUNT);
        var opensMany = mode == eMode.ItemBoxOpen && many >= 2;
        var (text, action) = mode switch
        {
            eMode.ItemBoxOpen => (ZVCStringTable.GetString("SI_DP_USE_ONE_PARAM", 1), () => OpenBoxes(1)),
            eMode.Choice => (ZVCStringTable.GetString("SI_DP_USE_CHOICE"), OnUseChoice),
            eMode.ShopBuy or eMode.MoveToShop => (ZVCStringTable.GetString("SI_DP_SHOP_PURCHASE"), onOkButton),
            _ => (ZVCStringTable.GetString("SI_DP_CONFIRM"), onOkButton),
        };
        m_btnCancel.Object.SetActive(mode != eMode.Normal);
        m_btnAction2.Object.SetActive(opensMany);
        m_txtAction1.Text = text;
        m_txtAction2.Text = ZVCStringTable.GetString("SI_DP_USE_ONE_PARAM", many);
        // Confirm goes to just one button: to the larger opening where it is offered, otherwise to
        // the first.
        Bind(m_btnAction1, () => CloseThen(action), opensMany ? HotkeyEventType.None : HotkeyEventType.Confirm);
        Bind(m_btnAction2, () => CloseThen(() => OpenBoxes(many)), opensMany ? HotkeyEventType.Confirm : HotkeyEventType.None);
    }

    void OpenBoxes(int count)
    {
        if (currentItemData is { } box)
        {
            ZVCPacketSender.Send_ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ(box.ID, count);
        }
    }

    void OnUseChoice()
    {
        // Without an item the ID falls back to 0; a templet that is not found, or is of a type not
        // listed, matches no case and opens nothing.
        var box = ZVMItemMiscTemplet.Find(currentItemData?.ID ?? 0);
        switch (box?.m_ItemMiscType)
        {
            case ZVM_ITEM_MISC_TYPE.IMT_CHOICE_UNIT or ZVM_ITEM_MISC_TYPE.IMT_CHOICE_SHIP:
                ZVCUISelection.Instance?.Open(box);
                break;
            case ZVM_ITEM_MISC_TYPE.IMT_CHOICE_EQUIP:
                ZVCUISelectionEquip.Instance?.Open(box);
                break;
            case ZVM_ITEM_MISC_TYPE.IMT_CHOICE_MISC:
                ZVCUISelectionMisc.Instance?.Open(box);
                break;
            case ZVM_ITEM_MISC_TYPE.IMT_CHOICE_OPERATOR:
                ZVCUISelectionOperator.Instance?.Open(box);
                break;
            case ZVM_ITEM_MISC_TYPE.IMT_CHOICE_MOLD:
                Log.Error("필요시 추가해야함");
                break;
        }
    }
}
