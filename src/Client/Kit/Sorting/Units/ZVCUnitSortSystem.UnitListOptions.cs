namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>Handed over by value, but the sets and lists inside stay shared with the screen. A null set restricts nothing.</summary>
    public struct UnitListOptions
    {
        /// <summary>The decks that the list serves; NDT_NONE where it serves none.</summary>
        public ZVM_DECK_TYPE eDeckType;

        /// <summary>Where else to look for a unit's deck.</summary>
        public List<ZVM_DECK_TYPE>? lstDeckTypeOrder;

        public HashSet<int>? setExcludeUnitID;
        public HashSet<int>? setExcludeUnitBaseID;
        public HashSet<int>? setOnlyIncludeUnitID;
        public HashSet<int>? setOnlyIncludeUnitBaseID;

        /// <summary>Every form of these units is listed as DUPLICATE.</summary>
        public HashSet<int>? setDuplicateUnitID;

        public HashSet<long>? setExcludeUnitUID;

        /// <summary>A unit needs to pass any one of them; an empty set admits nobody.</summary>
        public HashSet<eFilterOption>? setOnlyIncludeFilterOption;

        public bool bExcludeLockedUnit;

        /// <summary>Leaves out city leaders and the lobby's units too.</summary>
        public bool bExcludeDeckedUnit;

        public HashSet<eFilterOption>? setFilterOption;
        public List<eSortOption>? lstSortOption;
        public ZVCDataComparerer<ZVMUnitData>.CompareFunc? PreemptiveSortFunc;

        /// <summary>Label and descending order of Custom1 to Custom3.</summary>
        public Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMUnitData>.CompareFunc Compare)>? lstCustomSortFunc;

        /// <summary>True keeps the unit.</summary>
        public CustomFilterFunc? AdditionalExcludeFilterFunc;

        public List<eSortOption>? lstDefaultSortOption;

        /// <summary>Hides units in decks of the list's own type, and city leaders on a mission.</summary>
        public bool bHideDeckedUnit;

        public bool bPushBackUnselectable;
        public bool bIncludeUndeckableUnit;
        public bool bIgnoreCityState;
        public bool bIgnoreWorldMapLeader;
        public bool bIncludeSeizure;
        public bool bIgnoreMissionState;
        public bool bDescending;

        /// <summary>Gives DECKED and MAINUNIT, and lets decks of every type count.</summary>
        public bool bUseDeckedState;

        public bool bUseLockedState;
        public bool bUseLobbyState;
        public bool bUseDormInState;

        /// <summary>Asked for units that no other rule but the office's has caught.</summary>
        public CustomUnitStateFunc? AdditionalUnitStateFunc;

        public delegate bool CustomFilterFunc(ZVMUnitData unitData);

        public delegate eUnitState CustomUnitStateFunc(ZVMUnitData unitData);
    }
}
