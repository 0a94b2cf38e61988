/*
 * Lets a click open the contents of a box, package, choice item or mold. TrySetListAction checks
 * whether a requested list suits the data and installs the matching opener, mostly through
 * SetOpenList, which also shows the detail icon. The openers check the item again when clicked,
 * because the public setters install them without looking at the data.
 */
namespace Veltrane.Client;

// The lists of what a box, a package or a mold holds.
public partial class ZVCUISlot
{
    public void SetOpenRatioBoxOnPress() => SetOpenList(OpenRatioBox);

    public void SetOpenContractRatioBoxOnPress() => SetOpenList(OpenContractRatio);

    public void SetOpenPackageList() => SetOpenList(OpenPackageList);

    public void SetOpenChoiceList() => SetOpenList(OpenChoiceList);

    public void OpenRatioBox(SlotData? slotData, bool bLocked)
    {
        if (MiscItemOf(slotData) is { IsUsable: true } item && item.IsRatioOpened())
        {
            ZVCUISlotListViewer.GetNewInstance()?.OpenItemBoxRatio(item.Key);
        }
    }

    public void OpenContractRatio(SlotData? slotData, bool bLocked)
    {
        if (MiscItemOf(slotData) is { } item)
        {
            ZVCUIContractPopupRateV2.Instance?.Open(item);
        }
    }

    public void OpenPackageList(SlotData? slotData, bool bLocked)
    {
        if (MiscItemOf(slotData) is { IsUsable: true, IsPackageItem: true } item)
        {
            ZVCUISlotListViewer.GetNewInstance()?.OpenPackageInfo(item.Key);
        }
    }

    public void OpenChoiceList(SlotData? slotData, bool bLocked)
    {
        if (MiscItemOf(slotData) is { } item && item.IsChoiceItem())
        {
            ZVCUISlotListViewer.GetNewInstance()?.OpenChoiceInfo(item.Key);
        }
    }

    /// <summary>
    /// Null for an empty slot, another kind of thing or an unknown ID, which makes the patterns in
    /// the callers fail without a separate check.
    /// </summary>
    static ZVMItemMiscTemplet? MiscItemOf(SlotData? slotData) =>
        slotData is { eType: eSlotMode.ItemMisc } ? ZVMItemManager.GetItemMiscTempletByID(slotData.ID) : null;

    /// <returns>False where what is shown has no such list.</returns>
    bool TrySetListAction(SlotClickType type, SlotData data)
    {
        var item = MiscItemOf(data);
        switch (type)
        {
            // Contract items have a rate popup of their own and need not be usable, whereas the
            // ratio list in the next case requires a usable item.
            case SlotClickType.RatioList when item is { IsContractItem: true } && item.IsRatioOpened():
                SetOpenContractRatioBoxOnPress();
                return true;
            case SlotClickType.RatioList when item is { IsUsable: true, IsContractItem: false } && item.IsRatioOpened():
                SetOpenRatioBoxOnPress();
                return true;
            case SlotClickType.BoxList when item is { IsUsable: true, IsPackageItem: true }:
                SetOpenPackageList();
                return true;
            case SlotClickType.ChoiceList when item?.IsChoiceItem() == true:
                SetOpenChoiceList();
                return true;
            // Molds go through the item box click, since SlotPopups turns that into the equipment
            // list. The icon appears only for equipment molds, as others would open nothing.
            case SlotClickType.MoldList when data.eType == eSlotMode.Mold && ZVMItemMoldTemplet.Find(data.ID) is { } mold:
                SetOpenItemBoxOnClick();
                SetItemDetailIcon(mold.IsEquipMold);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// Replaces the click action but leaves the press action alone; SetOnClickAction has cleared
    /// both before it gets here.
    /// </summary>
    void SetOpenList(OnClick open)
    {
        SetItemDetailIcon(true);
        dOnClick = open;
    }
}
