/*
 * Decides which operators pass the filters of a list. CheckFilter tests one option against one
 * operator, using the deck cache and the current army, and IsHidden applies the build options. The
 * groups in m_lstFilterCategory go to the base constructor and serve to split a chosen set by
 * category.
 */
using static Veltrane.Client.ZVCOperatorSortSystem.eFilterOption;

namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    /// <summary>
    /// The rarity range relies on the order of the enum members. An option added here also needs an
    /// arm in CheckFilter, which otherwise answers false.
    /// </summary>
    static readonly List<HashSet<eFilterOption>> m_lstFilterCategory =
    [
        FilterGroups.Range(Rarily_SSR, Rarily_N),
        [Level_1, Level_other, Level_Max],
        [Decked, NotDecked],
        [Locked, Unlocked],
        [Have, NotHave],
        [Collected, NotCollected],
        [PassiveSkill],
    ];

    public static void SetFilterCategory(HashSet<eFilterOption> setFilter, List<HashSet<eFilterOption>> needFilterSet) =>
        needFilterSet.AddRange(FilterGroups.Split(m_lstFilterCategory, setFilter));

    public bool FilterData(ZVMOperator operatorData, ZVM_UNIT_STYLE_TYPE targetType) =>
        !IsHidden(operatorData) && HasStyle(operatorData.id, targetType);

    /// <summary>
    /// An operator without a templet fails even Everything. The rarity arm counts back from
    /// Rarily_N: that option gives 0, the one valued one lower gives 1, and these must equal the
    /// grade's number. Without a current army, Have and NotHave both fail, as do Collected and
    /// NotCollected, since null satisfies neither comparison.
    /// </summary>
    public override bool CheckFilter(ZVMOperator item, eFilterOption filterOption) =>
        TempletToFilter(item.id) is { } templet
        && filterOption switch
        {
            Everything => true,
            >= Rarily_SSR and <= Rarily_N => (int)templet.m_ZVM_UNIT_GRADE == Rarily_N - filterOption,
            Level_1 => item.level == 1,
            Level_other => item.level != 1 && item.level != ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel,
            Level_Max => item.level == ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel,
            Decked => IsDecked(item),
            NotDecked => !IsDecked(item),
            Locked => item.bLock,
            Unlocked => !item.bLock,
            Have => CurrentArmy?.GetOperatorCountByID(item.id) > 0,
            NotHave => CurrentArmy?.GetOperatorCountByID(item.id) == 0,
            Collected => CurrentArmy?.IsCollectedUnit(item.id) == true,
            NotCollected => CurrentArmy?.IsCollectedUnit(item.id) == false,
            PassiveSkill => m_PassiveSkillID > 0
                && item.subSkill?.id == m_PassiveSkillID
                && ZVMTempletContainer<ZVMOperatorSkillTemplet>.Find(m_PassiveSkillID) is not null,
            _ => false,
        };

    /// <summary>
    /// Hides only those in a deck of the list's own type; one in a deck of another type stays
    /// visible.
    /// </summary>
    protected override bool IsHidden(ZVMOperator item) =>
        (HidesDecked && GetDeckIndexCache(item.uid, false).m_eDeckType == m_Options.eDeckType)
        || (!Has(BUILD_OPTIONS.INCLUDE_UNDECKABLE_UNIT) && !ZVMUnitManager.CanUnitUsedInDeck(item.id));
}
