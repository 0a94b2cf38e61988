using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>An item with a counter of uses. The item that is used up need not be the one shown: a choice box shows what was chosen.</summary>
public sealed partial class ZVCPopupMiscUseCountContents : Component
{
    public const int MAX_USE_COUNT = ZVMItemManager.MostBoxesAtOnce;
    public const int PACKAGE_MAX_USE_COUNT = 100;

    ZVMItemMiscTemplet? m_useMiscTemplet;
    SlotData? m_currentItemData;

    public Label m_lbItemName = null!;
    public Label m_lbItemDesc = null!;
    public Label m_lbSlotItemInventoryCountDesc = null!;
    public Label m_lbSlotItemInventoryCount = null!;
    public ZVCUISlot m_ZVCUIItemSlot = null!;
    public SceneObject m_objUseItemCount = null!;
    public Label m_lbUseItemInventoryCountDesc = null!;
    public Label m_lbUseItemInventoryCount = null!;
    public Label m_lbCount = null!;

    [NotInLayout]
    public long m_useCount { get; set; } = 1;

    [NotInLayout]
    public long m_maxCount { get; set; } = 1;

    public void SetData(ZVCPopupMiscUseCount.USE_ITEM_TYPE openType, int useItemID, SlotData? slotData)
    {
        Object.SetActive(slotData is not null);
        if (slotData is null || ZVMItemMiscTemplet.Find(useItemID) is not { } used)
        {
            return;
        }

        (m_useMiscTemplet, m_currentItemData) = (used, slotData);
        var isTicket = openType == ZVCPopupMiscUseCount.USE_ITEM_TYPE.DailyTicket;
        m_lbSlotItemInventoryCountDesc.Text = ZVCStringTable.GetString(
            isTicket ? "SI_DP_POPUP_USE_COUNT_TEXT_MISC_REMAIN_COUNT" : "SI_DP_POPUP_USE_COUNT_TEXT_MISC_HAVE"
        );
        m_lbUseItemInventoryCountDesc.Text = ZVCStringTable.GetString(
            isTicket ? "SI_DP_POPUP_USE_COUNT_HAVE_TEXT_MISC_DAILY_TICKET" : "SI_DP_POPUP_USE_COUNT_HAVE_TEXT_MISC_CHOICE"
        );
        m_ZVCUIItemSlot.SetData(slotData, bShowName: false, used.IsChoiceItem(), bEnableLayoutElement: false, null);
        m_ZVCUIItemSlot.SetOnClickAction(SlotClickType.RatioList, SlotClickType.BoxList);
        var mostAtOnce =
            used.IsPackageItem ? PACKAGE_MAX_USE_COUNT
            : used.IsContractItem ? ZVMItemManager.MostContractsAtOnce
            : MAX_USE_COUNT;
        m_maxCount = Math.Min(Holdings.Count(useItemID), mostAtOnce);
        m_objUseItemCount.SetActive(isTicket || used.IsChoiceItem());
        m_lbUseItemInventoryCount.Text = $"{Holdings.Count(useItemID):N0}";
        m_lbItemName.Text = GetName(slotData);
        m_lbItemDesc.Text = GetDesc(slotData);
        m_lbSlotItemInventoryCount.Text = $"{Holdings.Count(slotData.ID):N0}";
        SetCount(1);
    }

    void SetCount(long count)
    {
        m_useCount = Math.Clamp(count, 1, Math.Max(m_maxCount, 1));
        m_lbCount.Text = $"{m_useCount:N0}";
        if (m_useMiscTemplet?.IsChoiceItem() == true && m_currentItemData is { } shown)
        {
            m_ZVCUIItemSlot.SetSlotItemCountString(true, $"{m_useCount * shown.Count}");
        }
    }
}
