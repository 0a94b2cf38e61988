using static Veltrane.Client.ZVCEquipSortSystem;
using static Veltrane.Client.ZVCPopupItemEquipBox;

namespace Veltrane.Client;

public sealed partial class ZVCUIInventory
{
    public delegate void OnFinishMultiSelection(List<long> equipUIDs);

    public delegate void OnGetItemListAfterSelected(List<ZVMEquipItemData> lstItemData);

    /// <summary>What one opening is for. The screen keeps the player's order and filter in it.</summary>
    public sealed class EquipSelectListOptions(
        ZVC_INVENTORY_OPEN_TYPE openType,
        bool _bMultipleSelect = false,
        bool bUseDefaultString = true
    )
    {
        public EquipListOptions m_EquipListOptions = new()
        {
            setFilterOption = [],
            lstSortOption = DEFAULT_EQUIP_SORT_LIST,
            lstCustomSortFunc = [],
            bPushBackUnselectable = true,
        };

        public ZVC_INVENTORY_OPEN_TYPE m_ZVC_INVENTORY_OPEN_TYPE = openType;
        public bool bMultipleSelect = _bMultipleSelect;
        public int iMaxMultipleSelect = 8;

        /// <summary>A click locks or unlocks.</summary>
        public bool bEnableLockEquipSystem;

        /// <summary>The chosen pieces are to be dismantled.</summary>
        public bool bShowRemoveItem;

        public bool bShowFierceUI;
        public bool bShowEquipUpgradeState;
        public string strUpsideMenuName = bUseDefaultString ? ZVCStringTable.GetString("SI_DP_INVEN_EQUIP_SELECT") : "";
        public string strEmptyMessage = "";

        /// <summary>The place of the unit or preset that is to be filled.</summary>
        public ITEM_EQUIP_POSITION equipChangeTargetPosition = ITEM_EQUIP_POSITION.IEP_NONE;

        /// <summary>The piece that is in that place now.</summary>
        public long lastSelectedItemUID;

        /// <summary>Openings for the same unit take order and filter from each other.</summary>
        public long lEquipOptionCachingByUnitUID;

        public HashSet<long>? m_hsSelectedEquipUIDToShow = [];
        public ZVM_UNIT_STYLE_TYPE presetUnitStyeType;

        /// <summary>-1: no preset is being edited.</summary>
        public int iPresetIndex = -1;

        public EQUIP_BOX_BOTTOM_MENU_TYPE m_ButtonMenuType = EQUIP_BOX_BOTTOM_MENU_TYPE.EBBMT_ENFORCE_AND_EQUIP;
        public OnClose? dOnClose;

        /// <summary>Called for a click on an item in the developers' list.</summary>
        public ZVCUISlot.OnClick? m_dOnClickItemSlot;
        public ZVCUISlot.OnClick? m_dOnClickItemMoldSlot;

        /// <summary>Called with the confirmed piece. Without it the piece is put on the unit.</summary>
        public ZVCUISlotEquip.OnSelectedEquipSlot? m_dOnSelectedEquipSlot;

        public OnFinishMultiSelection? m_dOnFinishMultiSelection;

        /// <summary>With it, the list begins with the piece that is in the place now, to take it off.</summary>
        public ZVCUISlotEquip.OnSelectedEquipSlot? m_dOnClickEmptySlot;

        /// <summary>Called with the list whenever it has been sorted.</summary>
        public OnGetItemListAfterSelected? m_dOnGetItemListAfterSelected;

        /// <summary>True keeps the item or mould of that id.</summary>
        public CustomFilterFunc? AdditionalExcludeFilterFunc;

        public delegate void OnClose();

        public delegate bool CustomFilterFunc(int id, ZVC_INVENTORY_OPEN_TYPE openType);

        public HashSet<eFilterOption>? setFilterOption
        {
            get => m_EquipListOptions.setFilterOption;
            set => m_EquipListOptions.setFilterOption = value;
        }

        public HashSet<eFilterOption>? setExcludeFilterOption
        {
            get => m_EquipListOptions.setExcludeFilterOption;
            set => m_EquipListOptions.setExcludeFilterOption = value;
        }

        public List<eSortOption>? lstSortOption
        {
            get => m_EquipListOptions.lstSortOption;
            set => m_EquipListOptions.lstSortOption = value;
        }

        public HashSet<long>? setExcludeEquipUID
        {
            get => m_EquipListOptions.setExcludeEquipUID;
            set => m_EquipListOptions.setExcludeEquipUID = value;
        }
    }
}
