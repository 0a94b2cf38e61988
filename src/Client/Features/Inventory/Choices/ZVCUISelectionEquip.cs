/*
 * Lets the player pick one piece of equipment from a choice box, in two steps: a click on a cell
 * chooses it, and the OK button sends it. Offer makes temporary pieces from the entries, gives
 * them to the sorter m_ssEquip and clears the former choice. The choice is held in chosen, which
 * the cells, the card and the OK button all follow through OnSelectEquipSlot.
 */
using static Veltrane.Client.ZVCEquipSortSystem;

namespace Veltrane.Client;

/// <summary>Offers the equipment of a choice box; some boxes offer each piece in every set that it can have.</summary>
[ScreenLayout("AB_UI_ZVM_UI_UNIT_SELECTION", "ZVM_UI_EQUIP_SELECTION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUISelectionEquip : ChoiceBox<ZVCUISelectionEquip>
{
    ZVCEquipSortSystem? m_ssEquip;
    ZVMEquipItemData? chosen;

    public LoopingList m_List = null!;
    public ZVCUISlotEquip m_pfbSlot = null!;
    public ZVCUIComEquipSortOptions m_SortOptions = null!;
    public ZVCUIInvenEquipSlot m_InvenEquipSlot = null!;
    public ZVCUIComStateButton m_btnOK = null!;

    public bool CanChoiceSetOption => Box?.m_ItemMiscSubType == ZVM_ITEM_MISC_SUBTYPE.IMST_EQUIP_CHOICE_SET_OPTION;

    protected override string TitleKey => "SI_DP_CHOICE_TITLE_EQUIP";

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUISlotEquip>(m_List, m_pfbSlot, Fill, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_List, this);
        ZVCUtil.SetBindFunction(m_btnOK, OnClickOk);
        // The callback relies on m_ssEquip, which is null until Offer has run. A new order or
        // filter keeps the chosen piece, even if the filter hides it.
        m_SortOptions.Init(_ => Show(m_List, m_ssEquip!.SortedEquipList.Count));
        m_SortOptions.RegisterCategories(
            [eFilterCategory.UnitType, eFilterCategory.EquipType, eFilterCategory.Rarity, eFilterCategory.Tier, eFilterCategory.Have],
            ZVCPopupEquipSort.CategoriesOf(ZVCPopupEquipSort.SORT_OPEN_TYPE.SELECTION)
        );
    }

    protected override void Offer(List<ZVMRandomBoxItemTemplet> entries)
    {
        // An entry becomes one candidate, or one for each set the piece can have: two entries with
        // three sets each give six cells in a set option box and two in another.
        var candidates = entries.SelectMany(entry =>
            CanChoiceSetOption ? MakeTempEquipDataWithAllSet(entry.m_RewardID) : [MakeTempEquipData(entry.m_RewardID)]
        );
        var options = new EquipListOptions { lstSortOption = DEFAULT_EQUIP_SELECTION_SORT_LIST, setExcludeFilterOption = [] };
        m_ssEquip = new(ZVCScenManager.CurrentUserData(), options, candidates);
        m_SortOptions.RegisterEquipSort(m_ssEquip);
        Show(m_List, m_ssEquip.SortedEquipList.Count);
        // Has to come after Show: it drops a choice left from an earlier opening, and its Refresh
        // redraws the cells without the mark.
        OnSelectEquipSlot(null);
    }

    void Fill(ZVCUISlotEquip slot, int index)
    {
        var item = m_ssEquip!.SortedEquipList[index];
        slot.SetData(item, (_, clicked) => OnSelectEquipSlot(clicked));
        slot.SetSelected(item == chosen);
        // Counts pieces with the same set too, so two cells for one equipment id can show
        // different numbers.
        slot.SetHaveCount(
            ZVCScenManager.CurrentUserData()?.m_InventoryData.GetSameKindEquipCount(item.m_ItemEquipID, item.m_SetOptionId) ?? 0
        );
    }

    void OnSelectEquipSlot(ZVMEquipItemData? item)
    {
        chosen = item;
        m_InvenEquipSlot.SetActive(item is not null);
        m_InvenEquipSlot.SetData(item);
        m_btnOK.SetLock(item is null);
        m_List.Refresh();
    }

    void OnClickOk()
    {
        if (chosen is not null)
        {
            // The set goes along with the id, because the id alone does not tell the candidates of
            // a set option box apart.
            Pick(chosen.m_ItemEquipID, 1, chosen.m_SetOptionId);
        }
    }
}
