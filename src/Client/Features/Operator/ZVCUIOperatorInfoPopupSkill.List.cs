using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Client;

public sealed partial class ZVCUIOperatorInfoPopupSkill
{
    /// <summary>More would cover the face of whoever stands below them.</summary>
    const int MostAbovePupil = 4;

    ZVCOperatorSortSystem? m_OperatorSortSystem;

    public LoopingList m_LoopScroll = null!;
    public ZVCUIOperatorDeckSelectSlot m_pfbSlot = null!;
    public ZVCUIComUnitSortOptions m_SortUI = null!;
    public SceneObject m_objEmpty = null!;

    /// <summary>Whoever is trained, below a list that leaves room.</summary>
    public ZVCUICharacterView m_Pupil = null!;

    void InitList()
    {
        _ = new CellPool<ZVCUIOperatorDeckSelectSlot>(m_LoopScroll, m_pfbSlot, ProvideSlotData, static cell => cell.Init());
        ZVCUtil.SetScrollHotKey(m_LoopScroll, this);
        m_SortUI.Init(OnSortChanged);
        m_SortUI.m_ZVCPopupSort.m_bUseDefaultSortAdd = false;
        m_SortUI.RegisterCategories(
            ZVCPopupFilterOperator.MakeDefaultFilterCategory(ZVCOperatorSortSystem.FILTER_OPEN_TYPE.NORMAL),
            ZVCOperatorSortSystem.setDefaultOperatorSortCategory
        );
        m_LoopScroll.PrepareCells();
    }

    /// <summary>The player's order and filter stay.</summary>
    void UpdateMatUnitList()
    {
        var options = m_OperatorSortSystem?.Options ?? new(ZVM_DECK_TYPE.NDT_NORMAL);
        options.SetBuildOption(true, BUILD_OPTIONS.EXCLUDE_LOCKED_UNIT, BUILD_OPTIONS.EXCLUDE_DECKED_UNIT);
        options.AdditionalExcludeFilterFunc = one => new OperatorTraining(m_BaseOperator, one).IsOffered;
        m_OperatorSortSystem = new ZVCOperatorSort(ZVCScenManager.CurrentUserData(), options);
        m_SortUI.RegisterOperatorSort(m_OperatorSortSystem);
        m_SortUI.ResetUI();
        OnSortChanged(bResetScroll: true);
    }

    void OnSortChanged(bool bResetScroll)
    {
        m_LoopScroll.Show(m_OperatorSortSystem?.SortedOperatorList.Count ?? 0, bResetScroll);
        m_objEmpty.SetActive(m_LoopScroll.TotalCount == 0);
        m_Pupil.Object.SetActive(m_LoopScroll.TotalCount is > 0 and <= MostAbovePupil);
    }

    void ProvideSlotData(ZVCUIOperatorDeckSelectSlot cell, int index)
    {
        var one = m_OperatorSortSystem?.SortedOperatorList.ElementAtOrDefault(index);
        cell.SetData(m_BaseOperator, one, (chosen, _, _, _, _) => Choose(chosen));
        cell.SetSlotSelectState(
            one is not null && one.uid == training?.Material.uid ? eUnitSlotSelectState.SELECTED : eUnitSlotSelectState.NONE
        );
    }
}
