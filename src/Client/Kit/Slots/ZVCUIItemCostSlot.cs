/*
 * Shows one item's price against a stock given by the caller or read from Holdings, and reacts to
 * touches on it. SetData stores the item, switches the parts on or off, then lets SetCount write
 * the numbers and the shortage mark. ItemID and slotData stay behind for the touch handlers and
 * for later SetCount calls, so SetData has to come first. ListenToTouches binds either the popup
 * or the tooltip, as m_ShowPopup says.
 */
using static Veltrane.Client.ZVCPopupItemEquipBox;
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>What an action takes of one item, beside what the player has of it. Holding it explains the item.</summary>
public sealed class ZVCUIItemCostSlot : Component
{
    /// <summary>
    /// Above this stock the count gives way to a star: with a need of 500, owning 100000 is still
    /// written out, while 100001 reads "500 / *".
    /// </summary>
    const int DISPLAY_LIMIT_VALUE = 100000;

    /// <summary>
    /// Null while the slot is empty, which makes the touch handlers do nothing.
    /// </summary>
    SlotData? slotData;
    EQUIP_BOX_BOTTOM_MENU_TYPE m_EQUIP_BOX_BOTTOM_MENU_TYPE = EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_ENFORCE_AND_EQUIP;

    public Image? m_BG;
    public Image m_ICON = null!;
    public Label m_COUNT = null!;

    /// <summary>Marks that the player has too little.</summary>
    public SceneObject? m_REQUIRED;

    public ZVCUIComStateButton? m_AB_ICON_COST_SLOT;
    public SceneObject? m_objEvent;

    /// <summary>A click opens the item's popup, in place of the tooltip.</summary>
    public bool m_ShowPopup;

    /// <summary>0: the slot is empty.</summary>
    [NotInLayout]
    public int ItemID { get; set; }

    /// <summary>Compares the need with what the player holds now.</summary>
    public void SetData(int itemID, int ReqCnt) => SetData(itemID, ReqCnt, Holdings.Count(itemID));

    public void SetData(int itemID, int ReqCnt, long CurCnt, bool bShowTooltip = true, bool bShowBG = true, bool bShowEvent = false)
    {
        // Set before SetCount runs, because SetCount reads ItemID to pick the text format and to
        // keep the shortage mark off an empty slot.
        ItemID = itemID;
        ZVCUtil.SetGameobjectActive(m_ICON, itemID != 0);
        // The count stays hidden when need and stock are both 0; a need of 0 with 5 owned still
        // shows.
        ZVCUtil.SetGameobjectActive(m_COUNT, itemID != 0 && (ReqCnt > 0 || CurCnt > 0));
        ZVCUtil.SetGameobjectActive(m_BG, bShowBG);
        ZVCUtil.SetGameobjectActive(m_objEvent, bShowEvent);
        ZVCUtil.SetImageColor(m_BG, itemID == 0 ? Palette.Shade : Palette.Inner);
        SetCount(ReqCnt, CurCnt);
        // Carries the need as its count, not the stock, so that is the number the tooltip and
        // popup receive.
        slotData = itemID == 0 ? null : SlotData.MakeMiscItemData(itemID, ReqCnt);
        if (itemID == 0)
        {
            m_AB_ICON_COST_SLOT?.PointerClick.RemoveAll();
            return;
        }

        m_ICON.Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(ZVMItemMiscTemplet.Find(itemID));
        if (bShowTooltip)
        {
            ListenToTouches();
        }
    }

    /// <summary>
    /// Can be called alone when the stock changes, but the label's visibility and slotData keep
    /// what the last SetData gave them.
    /// </summary>
    public void SetCount(int ReqCnt, long CurCnt)
    {
        m_COUNT.Text = CountText(ItemID, ReqCnt, CurCnt);
        ZVCUtil.SetGameobjectActive(m_REQUIRED, ItemID != 0 && CurCnt < ReqCnt);
    }

    public void OnClicked(PointerEventData eventData)
    {
        if (slotData is not null)
        {
            ZVCUITooltip.Instance?.Open(slotData, eventData.Position);
        }
    }

    public void OnClickedPopUpSlot() => SlotPopups.OpenItemBox(slotData, m_EQUIP_BOX_BOTTOM_MENU_TYPE);

    /// <inheritdoc cref="ZVCUISlot.Set_EQUIP_BOX_BOTTOM_MENU_TYPE"/>
    public void Set_EQUIP_BOX_BOTTOM_MENU_TYPE(EQUIP_BOX_BOTTOM_MENU_TYPE type) => m_EQUIP_BOX_BOTTOM_MENU_TYPE = type;

    /// <summary>The main currencies stand in the top bar, so only their price is told.</summary>
    public static string CountText(int itemID, int required, long owned) =>
        (itemID is ZVMMain.IMI_CREDIT or ZVMMain.IMI_ZERODUZE or ZVMMain.IMI_INFORMATION or ZVMMain.IMI_QUARTZ, owned >= required) switch
        {
            (true, true) => $"{required:N0}",
            (true, false) => $"<color=harm>{required:N0}</color>",
            (false, true) => owned > DISPLAY_LIMIT_VALUE ? $"{required:N0} / *" : $"{required:N0}/{owned:N0}",
            (false, false) => $"{required:N0}/<color=harm>{owned:N0}</color>",
        };

    void ListenToTouches()
    {
        if (m_ShowPopup)
        {
            ZVCUtil.SetBindFunction(m_AB_ICON_COST_SLOT, OnClickedPopUpSlot);
        }
        else
        {
            // SetData may run many times on one slot, so earlier listeners go first; otherwise one
            // press would open the tooltip several times.
            m_AB_ICON_COST_SLOT?.PointerDown.RemoveAll();
            m_AB_ICON_COST_SLOT?.PointerDown.Add(OnClicked);
        }
    }
}
