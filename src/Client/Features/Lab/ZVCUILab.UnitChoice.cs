/*
 * Handles the choice of the unit that the lab works on. OnClickCharacterChange opens the selection
 * list with the candidates of the current page, and OnSelectUnit checks the pick. A pick and a
 * swipe both end in SetCharacterInfo, which stores the unit and redraws the page. The list also
 * reports its order and filter, which MakeDummyList reuses to fill the carousel when the page
 * changes.
 */
using static Veltrane.Client.ZVCUILab.LAB_DETAIL_STATE;

namespace Veltrane.Client;

// Whom the lab works on: picked from the list, or swiped to among those that the list showed.
public sealed partial class ZVCUILab
{
    /// <summary>
    /// Empty until the list first reports its options; MakeDummyList then falls back on the page's
    /// own filter and order.
    /// </summary>
    ZVCUnitSortSystem.UnitListOptions m_preUnitListOption;

    public UnitCarousel m_Carousel = null!;
    public ZVCUIUnitInfoSummary m_ZVCUILabCharacterInfo = null!;
    public ZVCUIComStateButton m_btnChoose = null!;
    public ZVCUIUnitSelect m_ZVCUIUnitSelect = null!;

    static List<ZVMUnitData> Sort(ZVCUnitSortSystem.UnitListOptions options) =>
        new ZVCUnitSort(ZVCScenManager.CurrentUserData(), options).SortedUnitList;

    void InitUnitChoice()
    {
        m_Carousel.Init(SetCharacterInfo);
        m_ZVCUILabCharacterInfo.InitUI();
        m_ZVCUIUnitSelect.Init(OnClickCharacterChange);
        m_ZVCUILabCharacterInfo.LinkLab(OnClickCharacterChange);
        ZVCUtil.SetBindFunction(m_btnChoose, OnClickCharacterChange);
    }

    void ShowUnit(ZVMUnitData? unit)
    {
        m_ZVCUILabCharacterInfo.SetData(unit);
        m_Carousel.Object.SetActive(unit is not null);
        m_ZVCUIUnitSelect.Object.SetActive(unit is null);
        // The candidates are sorted just for the case without a unit, where an empty result locks
        // the button.
        m_btnChoose.SetLock(unit is null && Sort(GetLabUnitSelectOption().m_SortOptions).Count == 0);
    }

    void SetCharacterInfo(ZVMUnitData unit)
    {
        // The carousel may report the unit that is already current, and stopping here avoids a
        // needless redraw. For another unit, SetState gets the unchanged page, so it redraws the
        // panels without rebuilding the list being swiped.
        if (unit.m_UnitUID != m_CurrentUnitData?.m_UnitUID)
        {
            m_CurrentUnitData = unit;
            SetState(m_LAB_DETAIL_STATE);
            TutorialCheckUnit();
        }
    }

    void Comment(ZVMUnitData unit) =>
        professor?.PlayVoice(ZVMUnitManager.GetUnitTempletBase(unit)!.m_ZVM_UNIT_STYLE_TYPE, m_LAB_DETAIL_STATE);

    ZVCUIUnitSelectList.UnitSelectListOptions GetLabUnitSelectOption()
    {
        var options = m_LAB_DETAIL_STATE switch
        {
            LDS_UNIT_ENHANCE => GrowthCandidates.ForEnhancement(m_CurrentUnitData),
            LDS_UNIT_LIMITBREAK => GrowthCandidates.ForLimitBreak(m_CurrentUnitData),
            _ => GrowthCandidates.ForSkillTraining(m_CurrentUnitData),
        };
        options.strUpsideMenuName = ZVCUtilString.GetLabSelectUnitMenuName(m_LAB_DETAIL_STATE);
        options.strEmptyMessage = ZVCUtilString.GetLabSelectUnitEmptyMsg(m_LAB_DETAIL_STATE);
        return options;
    }

    void OnClickCharacterChange()
    {
        m_ZVCUIUnitSelect.Outro();
        ZVCUIUnitSelectList.Instance?.Open(GetLabUnitSelectOption(), OnSelectUnit, OnUnitSortList, null, OnUnitSortOption);
    }

    void OnUnitSortOption(ZVCUnitSortSystem.UnitListOptions options) => m_preUnitListOption = options;

    void OnUnitSortList(long UID, List<ZVMUnitData> units)
    {
        // When Reachable gives null, the carousel keeps the units it had.
        if (GrowthCandidates.Reachable(UID, units) is { } reachable)
        {
            m_Carousel.SetUnits(reachable, UID);
        }
    }

    void OnSelectUnit(List<long> unitUID)
    {
        if (GrowthCandidates.Picked(unitUID, nameof(ZVCUILab)) is not { } unit)
        {
            return;
        }

        // A unit with nothing left to gain is refused with a message, and the list stays open for
        // another pick.
        if (m_LAB_DETAIL_STATE == LDS_UNIT_LIMITBREAK && ZVMUnitLimitBreakManager.IsMaxLimitBreak(unit, bIsMaxTrancendence: true))
        {
            Prompts.Tell("SI_DP_ALREADY_LIMITBREAK_MAX");
        }
        else if (m_LAB_DETAIL_STATE == LDS_UNIT_ENHANCE && ZVMEnhanceManager.CheckUnitFullEnhance(unit))
        {
            Prompts.Tell("SI_DP_ALREADY_ENHANCE_MAX");
        }
        else
        {
            ZVCUIUnitSelectList.CheckInstanceAndClose();
            // Picking the current unit again redraws nothing, but the list still closes and the
            // professor still comments.
            SetCharacterInfo(unit);
            Comment(unit);
        }
    }

    /// <summary>Each page has its own candidates to swipe through, filtered and sorted as the player last had the list.</summary>
    void MakeDummyList()
    {
        if (m_CurrentUnitData is not { } unit)
        {
            return;
        }

        var options = GetLabUnitSelectOption().m_SortOptions;
        options.setFilterOption = m_preUnitListOption.setFilterOption ?? options.setFilterOption;
        // An order containing CustomDescend1 is not carried over; the page's own order is kept in
        // that case.
        if (m_preUnitListOption.lstSortOption is { } order && !order.Contains(ZVCUnitSortSystem.eSortOption.CustomDescend1))
        {
            options.lstSortOption = order;
        }

        // The current unit is added because the candidates or the player's filter may leave it
        // out: sorted units A and B with current C give A, B, C. If Reachable gives null, the
        // carousel holds the current unit alone.
        m_Carousel.SetUnits(GrowthCandidates.Reachable(unit.m_UnitUID, [.. Sort(options), unit]) ?? [unit], unit.m_UnitUID);
    }
}
