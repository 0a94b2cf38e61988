/*
 * Holds the filter half of the sort bar: the rows to offer, the favourite switch and the way a
 * changed filter gets into the attached sort system. The popup for units and the favourite toggle
 * both end in OnSelectFilter, which writes the set and refreshes the screen. Operators have a
 * popup of their own, whose callback only refreshes.
 */
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

public sealed partial class ZVCUIComUnitSortOptions
{
    HashSet<eFilterCategory> m_setFilterCategory = [];
    HashSet<ZVCOperatorSortSystem.eFilterCategory> m_setOprFilterCategory = [];
    /// <summary>
    /// Kept beside the filter set, because OnSelectFilter takes Favorite out of each incoming set
    /// and puts it back only if this is true.
    /// </summary>
    bool m_bFavoriteFilterActive;

    public ZVCUIComToggle m_tglFavorite = null!;

    public HashSet<eFilterOption>? GetUnitFilterOption() => m_SSCurrent?.FilterSet;

    public HashSet<ZVCOperatorSortSystem.eFilterOption>? GetOperatorFilterOption() => m_OperatorSSCurrent?.FilterSet;

    /// <summary>The sub skill that the operators' filter asks for; 0 for none.</summary>
    public int GetOperatorPassiveSkill() => m_OperatorSSCurrent?.m_PassiveSkillID ?? 0;

    /// <summary>Clears the filter without filtering anew.</summary>
    public void ClearFilterSet()
    {
        GetUnitFilterOption()?.Clear();
        GetOperatorFilterOption()?.Clear();
    }

    /// <summary>These two have switches of their own, outside the popup.</summary>
    static bool CheckAnyFilterSelected(HashSet<eFilterOption>? setFilter) =>
        setFilter?.Any(static option => option is not (eFilterOption.Favorite or eFilterOption.Collection_HasAchieve)) == true;

    protected override void OnClickFilterBtn()
    {
        if (m_SSCurrent is not null)
        {
            ZVCPopupFilterUnit.Instance?.Open(m_setFilterCategory, m_SSCurrent.FilterSet, OnSelectFilter, m_SSCurrent);
        }
        else if (m_OperatorSSCurrent is not null)
        {
            ZVCPopupFilterOperator.Instance?.Open(
                m_OperatorSSCurrent,
                m_setOprFilterCategory,
                _ => ProcessUIFromCurrentDisplayedSortData(true)
            );
        }
    }

    void OnTglFavorite(bool value)
    {
        m_bFavoriteFilterActive = value;
        OnSelectFilter(GetUnitFilterOption() ?? []);
    }

    public void OnSelectFilter(HashSet<eFilterOption> setFilterOption)
    {
        // The incoming set is changed in place and can be the system's own FilterSet. With the
        // switch off, a set of Favorite and one other option ends up with that other option alone.
        setFilterOption.Remove(eFilterOption.Favorite);
        if (m_bFavoriteFilterActive)
        {
            setFilterOption.Add(eFilterOption.Favorite);
        }

        m_SSCurrent?.FilterSet = setFilterOption;
        ProcessUIFromCurrentDisplayedSortData(bResetScroll: true);
    }
}
