using System.Diagnostics.CodeAnalysis;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

public sealed partial class ZVCUIUnitSelectList
{
    /// <summary>What a screen wants of the picker. Copied when it opens; the sets and lists inside stay shared.</summary>
    public struct UnitSelectListOptions
    {
        public eUnitSelectListMode m_UnitSelectListMode;
        public UnitListOptions m_SortOptions;
        public ZVCOperatorSortSystem.OperatorListOptions m_OperatorSortOptions;
        public TargetTabType eTargetUnitType;

        /// <summary>Shows the tabs.</summary>
        public bool bShowUnitShipChangeMenu;
        public bool m_bHideUnitCount;

        /// <summary>Puts an empty card first, which stands for taking somebody out.</summary>
        public bool bShowRemoveSlot;
        public bool bMultipleSelect;
        public int iMaxMultipleSelect = 8;

        /// <summary>Says which units the automatic selection may take.</summary>
        public OnAutoSelectFilter? dOnAutoSelectFilter;

        /// <summary>The automatic selection first asks for grades.</summary>
        public bool bUseRemoveSmartAutoSelect;
        public bool bEnableLockUnitSystem;
        public bool bShowHideDeckedUnitMenu = true;
        public bool bEnableRemoveUnitSystem;
        public string? ShopShortcutTargetTab;

        /// <summary>The look of a dismissal: red marks, and what it would bring.</summary>
        public bool bShowRemoveItem;
        public bool bShowBanMsg;
        public OnSelectedUnitWarning? dOnSelectedUnitWarning;
        public bool bCanSelectUnitInMission;
        public bool bOpenedAtRearmExtract;
        public string strUpsideMenuName;

        /// <summary>The title is that of the tab, and <see cref="strUpsideMenuName"/> the one for units.</summary>
        public bool bNamedByTab;
        public string strEmptyMessage;
        public string strGuideTempletID = "";

        /// <summary>Called after the back button has closed the picker.</summary>
        public OnClose? dOnClose;
        public ZVMDeckIndex beforeUnitDeckIndex = ZVMDeckIndex.None;

        /// <summary>Who is being replaced: a choice is first compared with them.</summary>
        public ZVMUnitData? beforeUnit;
        public ZVMOperator? beforeOperator;
        public HashSet<long>? setSelectedUnitUID;
        public HashSet<eFilterCategory> setUnitFilterCategory = setDefaultUnitFilterCategory;
        public HashSet<eSortCategory> setUnitSortCategory = setDefaultUnitSortCategory;
        public HashSet<eFilterCategory> setShipFilterCategory = setDefaultShipFilterCategory;
        public HashSet<eSortCategory> setShipSortCategory = setDefaultShipSortCategory;
        public HashSet<ZVCOperatorSortSystem.eFilterCategory> setOperatorFilterCategory =
            ZVCOperatorSortSystem.setDefaultOperatorFilterCategory;
        public HashSet<ZVCOperatorSortSystem.eSortCategory> setOperatorSortCategory = ZVCOperatorSortSystem.setDefaultOperatorSortCategory;

        /// <summary>Called after a card has been filled, for marks of the screen's own.</summary>
        public OnSlotSetData? dOnSlotSetData;
        public OnSlotOperatorSetData? dOnSlotOperatorSetData;

        /// <summary>Excluded from the cards, but wanted in the list that the screen gets back.</summary>
        public long m_IncludeUnitUID;
        public bool m_bFierceBattleSupport;

        /// <summary>Opened twice running under one name and on one tab, the picker keeps the player's order and filter.</summary>
        public string m_strCachingUIName = "";
        public bool m_bUseFavorite;
        public bool m_bShowShipBuildShortcut;

        public UnitSelectListOptions(
            TargetTabType targetUnitType,
            bool _bMultipleSelect,
            ZVM_DECK_TYPE _eDeckType,
            eUnitSelectListMode UIMode = eUnitSelectListMode.Normal,
            bool bUseDefaultString = true
        )
        {
            (eTargetUnitType, bMultipleSelect, m_UnitSelectListMode) = (targetUnitType, _bMultipleSelect, UIMode);
            strUpsideMenuName = bUseDefaultString ? ZVCStringTable.GetString("SI_DP_UNIT_SELECT") : "";
            strEmptyMessage = bUseDefaultString ? ZVCStringTable.GetString("SI_DP_UNIT_SELECT_UNIT_NO_EXIST") : "";
            m_OperatorSortOptions = new(_eDeckType);
            m_SortOptions = new()
            {
                eDeckType = _eDeckType,
                setFilterOption = [],
                lstCustomSortFunc = [],
                lstSortOption = AddDefaultSortOptions([], GetUnitType(targetUnitType), bIsCollection: false),
                bPushBackUnselectable = true,
                bIncludeUndeckableUnit = true,
                bDescending = true,
            };
        }

        public UnitSelectListOptions(
            ZVM_UNIT_TYPE targetUnitType,
            bool _bMultipleSelect,
            ZVM_DECK_TYPE _eDeckType,
            eUnitSelectListMode UIMode = eUnitSelectListMode.Normal,
            bool bUseDefaultString = true
        )
            : this(ConvertTabType(targetUnitType), _bMultipleSelect, _eDeckType, UIMode, bUseDefaultString) { }

        public delegate bool OnAutoSelectFilter(ZVMUnitData unitData);

        public delegate void OnClose();

        /// <summary>True: ask the player with the message before adding the unit.</summary>
        public delegate bool OnSelectedUnitWarning(long unitUID, List<long> selectedUnitList, out string msg);

        public delegate void OnSlotSetData(ZVCUIUnitSelectListSlotBase cUnitSlot, ZVMUnitData cZVMUnitData, ZVMDeckIndex deckIndex);

        public delegate void OnSlotOperatorSetData(ZVCUIUnitSelectListSlotBase cUnitSlot, ZVMOperator operatorData, ZVMDeckIndex deckIndex);

        [UnscopedRef]
        public ref ZVM_DECK_TYPE eDeckType => ref m_SortOptions.eDeckType;

        [UnscopedRef]
        public ref HashSet<eFilterOption>? setFilterOption => ref m_SortOptions.setFilterOption;

        [UnscopedRef]
        public ref List<eSortOption>? lstSortOption => ref m_SortOptions.lstSortOption;

        [UnscopedRef]
        public ref bool bDescending => ref m_SortOptions.bDescending;

        [UnscopedRef]
        public ref bool bPushBackUnselectable => ref m_SortOptions.bPushBackUnselectable;

        [UnscopedRef]
        public ref bool bHideDeckedUnit => ref m_SortOptions.bHideDeckedUnit;

        [UnscopedRef]
        public ref bool bExcludeLockedUnit => ref m_SortOptions.bExcludeLockedUnit;

        [UnscopedRef]
        public ref bool bExcludeDeckedUnit => ref m_SortOptions.bExcludeDeckedUnit;

        [UnscopedRef]
        public ref bool bIncludeUndeckableUnit => ref m_SortOptions.bIncludeUndeckableUnit;

        [UnscopedRef]
        public ref HashSet<long>? setExcludeUnitUID => ref m_SortOptions.setExcludeUnitUID;

        [UnscopedRef]
        public ref HashSet<int>? setExcludeUnitID => ref m_SortOptions.setExcludeUnitID;

        [UnscopedRef]
        public ref HashSet<int>? setExcludeUnitBaseID => ref m_SortOptions.setExcludeUnitBaseID;

        [UnscopedRef]
        public ref HashSet<int>? setOnlyIncludeUnitID => ref m_SortOptions.setOnlyIncludeUnitID;

        [UnscopedRef]
        public ref HashSet<int>? setOnlyIncludeUnitBaseID => ref m_SortOptions.setOnlyIncludeUnitBaseID;

        [UnscopedRef]
        public ref HashSet<int>? setDuplicateUnitID => ref m_SortOptions.setDuplicateUnitID;

        [UnscopedRef]
        public ref HashSet<ZVCOperatorSortSystem.eFilterOption>? setOperatorFilterOption => ref m_OperatorSortOptions.setFilterOption;

        [UnscopedRef]
        public ref List<ZVCOperatorSortSystem.eSortOption>? lstOperatorSortOption => ref m_OperatorSortOptions.lstSortOption;

        [UnscopedRef]
        public ref HashSet<long>? setExcludeOperatorUID => ref m_OperatorSortOptions.setExcludeOperatorUID;
    }
}
