/*
 * Builds, filters and sorts a list of operators on top of the generic roster engine. A constructor
 * stores the options, fills the deck and stat caches, then admits each operator that is not
 * excluded together with its slot state. This order is binding, because exclusion and slot state
 * read the deck cache. Exclusion happens once, at construction; filter and order can change later
 * through the options.
 */
using static Veltrane.Client.BUILD_OPTIONS;
using static Veltrane.Client.ZVCOperatorSortSystem;
using eUnitState = Veltrane.Client.ZVCUnitSortSystem.eUnitState;

namespace Veltrane.Client;

/// <summary>The engine of every list of operators. Its subclasses say where they come from.</summary>
public abstract partial class ZVCOperatorSortSystem
    : RosterSortSystem<ZVCOperatorSortSystem, ZVMOperator, OperatorInfoCache, eSortCategory, eSortOption, eFilterOption>,
        ISortTable<eSortCategory, eSortOption>
{
    /// <summary>
    /// The base changes parts of this struct in place through ChosenFilter and ChosenOrder, so it
    /// must remain a writable field.
    /// </summary>
    OperatorListOptions m_Options;

    /// <summary>With <paramref name="local"/> the decks that count are the local ones.</summary>
    protected ZVCOperatorSortSystem(ZVMUserData? userData, OperatorListOptions options, bool local = false)
        : this(options)
    {
        if (userData is not null)
        {
            // Without local the call is virtual, so a subclass can leave the caches empty. It runs
            // before that subclass's constructor body.
            Action<ZVMUserData, ZVM_DECK_TYPE> buildCaches = local ? BuildLocalUnitStateCache : BuildUnitStateCache;
            buildCaches(userData, options.eDeckType);
        }

        // Runs without user data too; the source then receives null and must cope with it.
        BuildFullUnitList(userData, GetTargetOperatorList(userData));
    }

    protected ZVCOperatorSortSystem(ZVMUserData? userData, OperatorListOptions options, IEnumerable<ZVMOperator>? lstOperatorData)
        : this(options)
    {
        // Copied because the operators are walked more than once. A lazy sequence could yield new
        // objects each time. Null counts as empty.
        List<ZVMOperator> operators = [.. lstOperatorData ?? []];
        BuildUnitStateCache(userData, operators, options.eDeckType);
        BuildFullUnitList(userData, operators);
    }

    /// <summary>
    /// Both other constructors pass through here, so m_Options is set before caches and exclusion
    /// read it.
    /// </summary>
    ZVCOperatorSortSystem(OperatorListOptions options)
        : base(m_lstFilterCategory) => m_Options = options;

    /// <summary>Writing it does not filter.</summary>
    public OperatorListOptions Options
    {
        get => m_Options;
        set => m_Options = value;
    }

    /// <inheritdoc cref="Options"/>
    public int m_PassiveSkillID
    {
        get => m_Options.passiveSkillID;
        set => m_Options.passiveSkillID = value;
    }

    public List<ZVMOperator> SortedOperatorList => SortedList;

    /// <inheritdoc cref="ZVCUnitSortSystem.Descending"/>
    public bool Descending
    {
        get => Has(DESCENDING);
        set
        {
            // The flag has to change before SortList, since AlwaysSorts reads it.
            m_Options.SetBuildOption(value, DESCENDING);
            // A missing order is replaced by the default, which is then kept in the options.
            SortList(m_Options.lstSortOption ??= DEFAULT_OPERATOR_SORT_OPTION_LIST);
        }
    }

    /// <summary>
    /// Returned by ref so that the base can replace the set inside m_Options; by value it would
    /// only replace its own reference.
    /// </summary>
    protected override ref HashSet<eFilterOption>? ChosenFilter => ref m_Options.setFilterOption;

    protected override ref List<eSortOption>? ChosenOrder => ref m_Options.lstSortOption;

    /// <summary>
    /// Kept among the build options, so a screen's HIDE_DECKED_UNIT and this property are the same
    /// switch.
    /// </summary>
    protected override bool HidesDecked
    {
        get => Has(HIDE_DECKED_UNIT);
        set => m_Options.SetBuildOption(value, HIDE_DECKED_UNIT);
    }

    /// <summary>Null before the first filtering.</summary>
    public List<ZVMOperator>? GetCurrentOperatorList() => CurrentList;

    public void UpdateOperatorData(ZVMOperator operatorData)
    {
        Replace(operatorData);
        // Renews the cached power and stats of this operator alone, so that sorting by them uses
        // its new values.
        CacheStats([operatorData]);
    }

    public bool IsOperatorSelectable(ZVMOperator operatorData) => IsSelectable(operatorData);

    /// <summary>Display records, whose uids are their ids.</summary>
    protected static List<ZVMOperator> BuildUnitCollection(IEnumerable<ZVMUnitTempletBase> kinds) =>
        [.. kinds.Select(static kind => ZVCOperatorUtil.GetDummyOperator(kind)).OfType<ZVMOperator>()];

    /// <summary>Called while the base is being built: a subclass's constructor has not run yet.</summary>
    protected abstract IEnumerable<ZVMOperator> GetTargetOperatorList(ZVMUserData? userData);

    /// <summary>
    /// The uid is the key of the caches, so it must be unique within a list.
    /// </summary>
    protected override long KeyOf(ZVMOperator item) => item.uid;

    protected override int UnitIDOf(ZVMOperator item) => item.id;

    bool Has(BUILD_OPTIONS option) => m_Options.IsHasBuildOption(option);

    void BuildFullUnitList(ZVMUserData? userData, IEnumerable<ZVMOperator> operators)
    {
        // An excluded operator gets neither a slot state nor a place in the list, so no later
        // filter can bring it back.
        foreach (var one in operators.Where(one => !IsExcluded(one, userData)))
        {
            // Without user data each state is NONE, and setDuplicateOperatorID and
            // AdditionalUnitStateFunc are not consulted.
            SetUnitSlotState(one.uid, userData is null ? eUnitState.NONE : FindSlotState(one, userData));
            Admit(one);
        }
    }

    /// <summary>
    /// Comparing with true or false makes a null set or function restrict nothing. An empty
    /// setOnlyIncludeOperatorID, however, excludes everyone. EXCLUDE_DECKED_UNIT removes operators
    /// in decks of whatever type, and main units as well.
    /// </summary>
    bool IsExcluded(ZVMOperator one, ZVMUserData? user) =>
        m_Options.AdditionalExcludeFilterFunc?.Invoke(one) == false
        || m_Options.setExcludeOperatorUID?.Contains(one.uid) == true
        || m_Options.setExcludeOperatorID?.Contains(one.id) == true
        || (Has(EXCLUDE_DECKED_UNIT) && (IsDecked(one) || IsMainUnit(one.uid, user)))
        || (Has(EXCLUDE_LOCKED_UNIT) && one.bLock)
        || m_Options.setOnlyIncludeOperatorID?.Contains(one.id) == false
        || (m_Options.setOnlyIncludeFilterOption is { } wanted && !CheckFilter(one, wanted));

    /// <summary>The first rule that applies decides.</summary>
    eUnitState FindSlotState(ZVMOperator one, ZVMUserData user)
    {
        // With USE_DECKED_STATE a deck of whatever type counts; without it only one of the list's
        // type. An operator that is only in a deck of another type then has the index None.
        var deck = user.m_ArmyData.GetDeckData(GetDeckIndexCache(one.uid, !Has(USE_DECKED_STATE)));
        // The order sets the priority: a locked duplicate is DUPLICATE, not LOCKED. With both
        // USE_DECKED_STATE and USE_LOBBY_STATE a main unit that is in no deck becomes MAINUNIT, as
        // that test comes before the one for LOBBY_UNIT.
        return m_Options.setDuplicateOperatorID?.Contains(one.id) == true ? eUnitState.DUPLICATE
            : StateOfDeck(deck, m_Options.bIgnoreMissionState || Has(IGNORE_CITY_STATE)) is { } away ? away
            : Has(USE_DECKED_STATE) && IsDecked(one) ? eUnitState.DECKED
            : Has(USE_DECKED_STATE) && IsMainUnit(one.uid, user) ? eUnitState.MAINUNIT
            : Has(USE_LOCKED_STATE) && one.bLock ? eUnitState.LOCKED
            : Has(USE_LOBBY_STATE) && IsMainUnit(one.uid, user) ? eUnitState.LOBBY_UNIT
            : m_Options.AdditionalUnitStateFunc?.Invoke(one) ?? eUnitState.NONE;
    }
}
