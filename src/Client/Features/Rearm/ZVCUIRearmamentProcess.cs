using static Veltrane.Client.ZVCUIRearmament;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>The rearmament tab: the chosen form's picture, beside the list of all forms or the preparation of this one.</summary>
public sealed partial class ZVCUIRearmamentProcess : Component
{
    CellPool<ZVCUIUnitSelectListSlot>? cards;
    ZVCGenericUnitSort? m_SortSystem;
    Action<REARM_TYPE>? dOk;
    REARM_TYPE m_curUIType;

    /// <summary>A recipe's id, which is that of the form that it makes.</summary>
    int m_iCurSelectedUnitID;

    public ZVCUICharInfoSummary m_CharInfoSummary = null!;
    public ZVCUICharacterView m_charView = null!;
    public SceneObject m_objRearmList = null!;
    public LoopingList m_LoopScroll = null!;
    public ZVCUIUnitSelectListSlot m_pfbUnitSelectSlot = null!;
    public ZVCUIComUnitSortOptions m_SortUI = null!;
    public ZVCUIRearmamentProcessInfoSummary m_RearmSummaryInfo = null!;
    public ZVCUIComStateButton m_RearmUnitInfo = null!;
    public ZVCUIComStateButton m_UnitSelectBtn = null!;

    /// <summary>A record that is only for show: its uid is its id.</summary>
    public static ZVMUnitData MakeForm(int unitID) => new(unitID, unitID, false, false, false, false) { m_LimitBreakLevel = 3 };

    public void Init(Action<REARM_TYPE> changeView)
    {
        dOk = changeView;
        cards = new(m_LoopScroll, m_pfbUnitSelectSlot, FillCard, static card => card.Init());
        ZVCUtil.SetScrollHotKey(m_LoopScroll);
        m_SortUI.Init(OnSortChanged, true);
        m_SortUI.RegisterCategories(
            [
                eFilterCategory.UnitType,
                eFilterCategory.UnitRole,
                eFilterCategory.UnitMoveType,
                eFilterCategory.UnitTargetType,
                eFilterCategory.Rarity,
                eFilterCategory.Cost,
            ],
            [eSortCategory.IDX, eSortCategory.Rarity, eSortCategory.UnitSummonCost],
            false
        );
        ZVCUtil.SetBindFunction(m_RearmUnitInfo, OnClickUnitInfo);
        ZVCUtil.SetBindFunction(m_UnitSelectBtn, OnClickPrepare);
        m_CharInfoSummary.Init(bShowLevel: false);
        InitProcessUI();
    }

    public void Open(REARM_TYPE type)
    {
        m_curUIType = type;
        m_objRearmList.SetActive(type == REARM_TYPE.RT_LIST);
        m_objRearmProcess.SetActive(type == REARM_TYPE.RT_PROCESS);
        if (type == REARM_TYPE.RT_LIST)
        {
            OpenList();
        }
        else
        {
            OpenProcess();
        }
    }

    public void Clear()
    {
        SetReserveRearmData(0, 0);
        m_charView.CloseImmediatelyIllust();
    }

    public SceneObject? GetRearmSlotRectTransform(int rearmUnitID) =>
        cards?.Shown.FirstOrDefault(card => card.ZVMUnitData?.m_UnitID == rearmUnitID)?.Object;

    void OpenList()
    {
        var options = SparePicker.MakeOptions().m_SortOptions;
        options.lstSortOption = [eSortOption.IDX_First, eSortOption.Rarity_High, eSortOption.Unit_SummonCost_High];
        var forms = ZVCRearmamentUtil.EnabledTemplets.Select(static row => MakeForm(row.rearmId)).ToList();
        m_SortSystem = new(ZVCScenManager.CurrentUserData(), options, forms);
        m_SortUI.RegisterUnitSort(m_SortSystem);
        m_SortUI.ResetUI(false);
        OnSortChanged(bResetScroll: true);
        Select(m_iCurSelectedUnitID != 0 ? m_iCurSelectedUnitID : m_SortSystem.SortedUnitList.FirstOrDefault()?.m_UnitID ?? 0);
    }

    void OnSortChanged(bool bResetScroll)
    {
        m_LoopScroll.TotalCount = m_SortSystem?.SortedUnitList.Count ?? 0;
        if (bResetScroll)
        {
            m_LoopScroll.JumpTo(0);
        }

        m_LoopScroll.Refresh(force: bResetScroll);
    }

    void FillCard(ZVCUIUnitSelectListSlot card, int index)
    {
        var form = m_SortSystem!.SortedUnitList[index];
        var isChosen = form.m_UnitID == m_iCurSelectedUnitID;
        card.SetDataForRearm(form, ZVMDeckIndex.None, false, (_, _, _, _, _) => Select(form.m_UnitID), false, false, bUnable: !isChosen);
    }

    void Select(int rearmID)
    {
        m_iCurSelectedUnitID = rearmID;
        var form = rearmID == 0 ? null : ZVCUtil.MakeDummyUnit(rearmID, bSetMaximum: true);
        m_CharInfoSummary.SetData(form);
        m_CharInfoSummary.SetEnableClassStar(false);
        m_charView.SetCharacterIllust(form);
        m_UnitSelectBtn.SetLock(form is null);
        if (m_curUIType == REARM_TYPE.RT_LIST)
        {
            m_LoopScroll.Refresh();
            m_RearmSummaryInfo.SetData(rearmID);
        }
        else
        {
            UpdateProcessUI();
        }
    }

    void OnClickUnitInfo()
    {
        if (m_iCurSelectedUnitID != 0)
        {
            ZVCUICollectionUnitInfo.CheckInstanceAndOpen(ZVCUtil.MakeDummyUnit(m_iCurSelectedUnitID, bSetMaximum: true));
        }
    }

    void OnClickPrepare()
    {
        m_iCurRearmResourceUID = 0;
        dOk?.Invoke(REARM_TYPE.RT_PROCESS);
    }
}
