namespace Veltrane.Client;

public sealed partial class ZVCEquipSortSystem
{
    /// <summary>Handed over by value, but the sets and lists inside stay shared with the screen. A null or empty set restricts nothing.</summary>
    public struct EquipListOptions()
    {
        public HashSet<int>? setOnlyIncludeEquipID;
        public HashSet<int>? setExcludeEquipID;
        public HashSet<long>? setExcludeEquipUID;
        public HashSet<eFilterOption>? setExcludeFilterOption;
        public HashSet<eFilterOption>? setFilterOption;
        public List<eSortOption>? lstSortOption;
        public ZVCDataComparerer<ZVMEquipItemData>.CompareFunc? PreemptiveSortFunc;

        /// <summary>True keeps the piece.</summary>
        public CustomFilterFunc? AdditionalExcludeFilterFunc;

        /// <summary>Text key and descending order of Custom1 to Custom3.</summary>
        public Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMEquipItemData>.CompareFunc Compare)>? lstCustomSortFunc;

        /// <summary>Against its name, this keeps only the pieces that are worn.</summary>
        public bool bHideEquippedItem;

        public bool bPushBackUnselectable;
        public bool bHideLockItem;
        public bool bHideMaxLvItem;

        /// <summary>For the screen's slots; the list does not read it.</summary>
        public bool bLockMaxItem;

        /// <summary>The id of the unit by whose role the options are weighed.</summary>
        public int OwnerUnitID;

        public bool bHideNotPossibleSetOptionItem;

        /// <summary>Hides the pieces that are reserved for other units.</summary>
        public int iTargetUnitID;

        /// <summary>What the filter Equip_Stat asks for; NST_RANDOM for nothing.</summary>
        public ZVM_STAT_TYPE FilterStatType_01 = ZVM_STAT_TYPE.NST_RANDOM;

        public ZVM_STAT_TYPE FilterStatType_02 = ZVM_STAT_TYPE.NST_RANDOM;
        public ZVM_STAT_TYPE FilterStatType_03 = ZVM_STAT_TYPE.NST_RANDOM;
        public int FilterSetOptionID;

        public delegate bool CustomFilterFunc(ZVMEquipItemData equipData);
    }
}
