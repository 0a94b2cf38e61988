namespace Veltrane.Client;

public sealed partial class ZVCMiscSortSystem
{
    /// <inheritdoc cref="ZVCUnitSortSystem.UnitListOptions"/>
    public struct MiscListOptions
    {
        public HashSet<int>? setOnlyIncludeMiscID;
        public HashSet<int>? setExcludeMiscID;

        /// <summary>An item needs to pass any one of them; an empty set admits nothing.</summary>
        public HashSet<eFilterOption>? setOnlyIncludeFilterOption;

        public HashSet<eFilterOption>? setFilterOption;
        public List<eSortOption>? lstSortOption;
        public ZVCDataComparerer<ZVMItemMiscTemplet>.CompareFunc? PreemptiveSortFunc;

        /// <summary>Label and descending order of Custom1 to Custom3.</summary>
        public Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMItemMiscTemplet>.CompareFunc Compare)>? lstCustomSortFunc;

        /// <summary>True keeps the item.</summary>
        public CustomFilterFunc? AdditionalExcludeFilterFunc;

        public List<eSortOption>? lstDefaultSortOption;

        /// <summary>Without effect: every item can be picked.</summary>
        public bool bPushBackUnselectable;

        /// <summary>The theme group that the filter Theme asks for; 0 for any.</summary>
        public int m_filterThemeID;

        public delegate bool CustomFilterFunc(ZVMItemMiscTemplet miscTemplet);
    }
}
