/*
 * Carries all that a screen can set for a list of operators. It is a struct, but a copy still
 * shares the sets, lists and dictionary it refers to, so changing their contents through one copy
 * shows in the other. A default value leaves them null, which the engine reads as no restriction.
 */
namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    /// <inheritdoc cref="ZVCUnitSortSystem.UnitListOptions"/>
    public struct OperatorListOptions
    {
        /// <inheritdoc cref="ZVCUnitSortSystem.UnitListOptions.eDeckType"/>
        public ZVM_DECK_TYPE eDeckType;

        public HashSet<int>? setExcludeOperatorID;
        /// <summary>
        /// Null admits every id, but an empty set admits none.
        /// </summary>
        public HashSet<int>? setOnlyIncludeOperatorID;
        /// <summary>
        /// These operators stay in the list and get the state DUPLICATE.
        /// </summary>
        public HashSet<int>? setDuplicateOperatorID;
        public HashSet<long>? setExcludeOperatorUID;

        /// <summary>An operator needs to pass any one of them; an empty set admits nobody.</summary>
        public HashSet<eFilterOption>? setOnlyIncludeFilterOption;

        public HashSet<eFilterOption>? setFilterOption;
        public List<eSortOption>? lstSortOption;
        public ZVCDataComparerer<ZVMOperator>.CompareFunc? PreemptiveSortFunc;

        /// <summary>Label and descending order of Custom1 to Custom3.</summary>
        public Dictionary<eSortCategory, (string Name, ZVCDataComparerer<ZVMOperator>.CompareFunc Compare)>? lstCustomSortFunc;

        /// <summary>True keeps the operator.</summary>
        public CustomFilterFunc? AdditionalExcludeFilterFunc;

        public List<eSortOption>? lstDefaultSortOption;
        /// <summary>
        /// Asked last, when no other rule has given a state, and only for lists with user data.
        /// </summary>
        public CustomUnitStateFunc? AdditionalUnitStateFunc;
        /// <summary>
        /// Has the same effect on the slot state as IGNORE_CITY_STATE; either one suffices.
        /// </summary>
        public bool bIgnoreMissionState;

        /// <summary>The sub skill that the filter PassiveSkill looks for.</summary>
        public int passiveSkillID;

        /// <summary>
        /// Null until BuildOption is first read. Once it exists, copies of the struct share it, so
        /// SetBuildOption on one changes the flags of the others.
        /// </summary>
        HashSet<BUILD_OPTIONS>? m_BuildOptions;

        /// <summary>The options that most screens start from.</summary>
        public OperatorListOptions(ZVM_DECK_TYPE deckType)
        {
            eDeckType = deckType;
            m_BuildOptions = [BUILD_OPTIONS.DESCENDING, BUILD_OPTIONS.PUSHBACK_UNSELECTABLE, BUILD_OPTIONS.INCLUDE_UNDECKABLE_UNIT];
            // The property builds a new list at each read, so no two screens share this one.
            lstSortOption = DEFAULT_OPERATOR_SORT_OPTION_LIST;
            setFilterOption = [];
            lstCustomSortFunc = [];
        }

        public delegate bool CustomFilterFunc(ZVMOperator operatorData);

        public delegate ZVCUnitSortSystem.eUnitState CustomUnitStateFunc(ZVMOperator unitData);

        public HashSet<BUILD_OPTIONS> BuildOption => m_BuildOptions ??= [];

        /// <summary>
        /// Reads the field and not BuildOption, so asking creates no set; a default struct answers
        /// false.
        /// </summary>
        public readonly bool IsHasBuildOption(BUILD_OPTIONS option) => m_BuildOptions?.Contains(option) == true;

        public void SetBuildOption(bool bSet, params BUILD_OPTIONS[] options)
        {
            if (bSet)
            {
                BuildOption.UnionWith(options);
            }
            else
            {
                BuildOption.ExceptWith(options);
            }
        }
    }
}
