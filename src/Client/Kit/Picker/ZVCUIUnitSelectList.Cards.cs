using System.Numerics;
using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

public sealed partial class ZVCUIUnitSelectList
{
    const int MinColumns = 5;
    const int MinShipColumns = 3;
    const float Gap = 24;

    /// <summary>Cards for bans are kept apart: the screens that ban turn on switches in them which outlive a filling.</summary>
    readonly Dictionary<(Type Kind, bool IsForBan), Stack<ZVCUIUnitSelectListSlotBase>> pools = [];

    /// <summary>Each card with the pool that it goes back to.</summary>
    readonly Dictionary<ZVCUIUnitSelectListSlotBase, Stack<ZVCUIUnitSelectListSlotBase>> m_lstVisibleSlot = [];
    bool m_bCellPrepared;

    public LoopingList m_scrollList = null!;
    public GridGroup m_gridLayout = null!;
    public ZVCUIUnitSelectListSlot m_pfbUnitSlot = null!;
    public ZVCUIShipSelectListSlot m_pfbShipSlot = null!;
    public ZVCUIOperatorSelectListSlot m_pfbOperatorSlot = null!;
    public Vector2 m_vUnitSlotSize;
    public Vector2 m_vShipSlotSize;
    public SceneObject m_objEmpty = null!;
    public Label m_lbEmptyMessage = null!;

    int FirstEntryCell => m_currentOption.bShowRemoveSlot ? 1 : 0;

    public ZVCUIUnitSelectListSlotBase? FindSlotFromCurrentList(long UID) =>
        m_lstVisibleSlot.Keys.FirstOrDefault(card => UidOf(card) == UID);

    /// <summary>For tutorials, which point at a card.</summary>
    public SceneObject? ScrollToUnitAndGetRect(long UID)
    {
        if (m_ssActive?.SortedUnitList.FindIndex(unit => unit.m_UnitUID == UID) is not (>= 0 and int index))
        {
            Log.Error("Target unit not found!!");
            return null;
        }

        m_scrollList.JumpTo(index + FirstEntryCell);
        return FindSlotFromCurrentList(UID)?.Object;
    }

    static long? UidOf(ZVCUIUnitSelectListSlotBase card) => card.ZVMUnitData?.m_UnitUID ?? card.ZVMOperatorData?.uid;

    internal static int? SortValueOf(ZVCUnitSortSystem list, eSortOption order, long uid) =>
        ZVCUnitSortSystem.GetSortCategoryFromOption(order) switch
        {
            eSortCategory.UnitPower => list.GetUnitPowerCache(uid),
            eSortCategory.UnitAttack => list.GetUnitAttackCache(uid),
            eSortCategory.UnitHealth => list.GetUnitHPCache(uid),
            eSortCategory.UnitDefense => list.GetUnitDefCache(uid),
            eSortCategory.UnitCrit => list.GetUnitCritCache(uid),
            eSortCategory.UnitHit => list.GetUnitHitCache(uid),
            eSortCategory.UnitEvade => list.GetUnitEvadeCache(uid),
            eSortCategory.UnitReduceSkillCool => list.GetUnitSkillCoolCache(uid),
            eSortCategory.UnitLoyalty => list.GetLoyaltyCache(uid),
            _ => null,
        };

    internal static int? SortValueOf(ZVCOperatorSortSystem list, ZVCOperatorSortSystem.eSortOption order, long uid) =>
        ZVCOperatorSortSystem.GetSortCategoryFromOption(order) switch
        {
            ZVCOperatorSortSystem.eSortCategory.UnitPower => list.GetUnitPowerCache(uid),
            ZVCOperatorSortSystem.eSortCategory.UnitAttack => list.GetUnitAttackCache(uid),
            ZVCOperatorSortSystem.eSortCategory.UnitHealth => list.GetUnitHPCache(uid),
            ZVCOperatorSortSystem.eSortCategory.UnitDefense => list.GetUnitDefCache(uid),
            ZVCOperatorSortSystem.eSortCategory.UnitReduceSkillCool => list.GetUnitSkillCoolCache(uid),
            _ => null,
        };

    void InitCards()
    {
        (m_scrollList.GetCell, m_scrollList.ReturnCell, m_scrollList.FillCell) = (GetSlot, ReturnSlot, ProvideSlotData);
        m_scrollList.Repopulating = CalculateContentRectSize;
        ZVCUtil.SetScrollHotKey(m_scrollList, this);
    }

    void OnSortChanged(bool bResetScroll)
    {
        var entries = ShowsOperators ? m_OperatorSortSystem?.SortedOperatorList.Count : m_ssActive?.SortedUnitList.Count;
        var cells = (entries ?? 0) + FirstEntryCell;
        m_scrollList.MostScale = IsWholeChoice ? 2 : 1;
        m_scrollList.TotalCount = cells;
        m_lbEmptyMessage.Text = m_currentOption.strEmptyMessage;
        m_objEmpty.SetActive(m_scrollList.TotalCount == 0);
        if (!m_bCellPrepared)
        {
            m_bCellPrepared = true;
            m_scrollList.PrepareCells();
        }
        else if (bResetScroll)
        {
            m_scrollList.JumpTo(0);
        }
        else
        {
            m_scrollList.Refresh();
        }
    }

    /// <summary>A list that is only short because of its filter keeps the size of the cards.</summary>
    bool IsWholeChoice =>
        m_currentTargetUnitType is TargetTabType.Unit or TargetTabType.Trophy
        && !m_currentOption.bShowUnitShipChangeMenu
        && m_ssActive?.Options.setFilterOption is not { Count: > 0 };

    void CalculateContentRectSize()
    {
        var showsShips = m_currentTargetUnitType == TargetTabType.Ship;
        (m_gridLayout.CellSize, m_gridLayout.Spacing) = (showsShips ? m_vShipSlotSize : m_vUnitSlotSize, new(Gap));
        (m_scrollList.MinColumns, m_scrollList.StretchCells) = (showsShips ? MinShipColumns : MinColumns, showsShips);
    }

    SceneObject GetSlot(int index)
    {
        ZVCUIUnitSelectListSlotBase template = m_currentTargetUnitType switch
        {
            TargetTabType.Ship => m_pfbShipSlot,
            TargetTabType.Operator => m_pfbOperatorSlot,
            _ => m_pfbUnitSlot,
        };
        var key = (template.GetType(), IsBanMode);
        var pool = pools.GetValueOrDefault(key) ?? (pools[key] = []);
        if (!pool.TryPop(out var card))
        {
            card = template.Copy(m_scrollList.Object);
            card.Init();
            card.SetEnableShowCastingBanSelectedObject(IsBanMode);
        }

        card.ClearTouchHoldEvent();
        m_lstVisibleSlot[card] = pool;
        return card.Object;
    }

    void ReturnSlot(SceneObject go)
    {
        go.Hide();
        go.SetParent(m_scrollList.Object);
        if (go.GetComponent<ZVCUIUnitSelectListSlotBase>() is { } card && m_lstVisibleSlot.Remove(card, out var pool))
        {
            pool.Push(card);
        }
    }

    void ProvideSlotData(SceneObject tr, int idx)
    {
        var (card, entry) = (tr.GetComponent<ZVCUIUnitSelectListSlotBase>()!, idx - FirstEntryCell);
        if (entry < 0)
        {
            card.SetEmpty(true, OnSlotSelected, OnOperatorSlotSelected);
        }
        else if (ShowsOperators && entry < m_OperatorSortSystem?.SortedOperatorList.Count)
        {
            SetSlotData(card, m_OperatorSortSystem, m_OperatorSortSystem.SortedOperatorList[entry]);
        }
        else if (!ShowsOperators && entry < m_ssActive?.SortedUnitList.Count)
        {
            SetSlotData(card, m_ssActive, m_ssActive.SortedUnitList[entry]);
        }
    }

    void SetSlotData(ZVCUIUnitSelectListSlotBase card, ZVCUnitSortSystem list, ZVMUnitData unit)
    {
        var uid = unit.m_UnitUID;
        var deck = list.GetDeckIndexCacheByOption(uid, !m_currentOption.m_SortOptions.bUseDeckedState);
        if (m_currentOption.m_bFierceBattleSupport)
        {
            card.SetDataForFierce(unit, deck, true, OnSlotSelected);
        }
        else
        {
            card.SetData(unit, deck, true, OnSlotSelected);
            card.SetRecall(UserData is { } user && ZVCRecallManager.IsRecallTargetUnit(user, unit, ZVCSynchronizedTime.GetServerUTCTime()));
        }

        var order = list.lstSortOption is [var first, ..] ? first : eSortOption.None;
        var value = SortValueOf(list, order, uid);
        card.SetSortingTypeValue(value is not null, order, value ?? 0);
        card.SetLock(unit.m_bLock, IsLockMode);
        card.SetSlotState(list.GetUnitSlotState(uid));
        card.SetSlotSelectState(SelectStateOf(uid));
        card.SetCityLeaderMark(!IsOpendAtRearmExtract && list.GetCityStateCache(uid) != ZVMWorldMapManager.WorldMapLeaderState.None);
        card.SetContractedUnitMark((IsRemoveMode || IsOpendAtRearmExtract) && unit.fromContract);
        m_currentOption.dOnSlotSetData?.Invoke(card, unit, deck);
        if (m_currentTargetUnitType == TargetTabType.Unit && m_SortUI.IsLimitBreakState() && card is ZVCUIUnitSelectListSlot unitCard)
        {
            var copies = list.GetLimitBreakCache(uid);
            unitCard.SetLimitPossibleMark(copies >= 0, ZVMUnitLimitBreakManager.IsMaxLimitBreak(unit, false), copies);
        }
    }

    void SetSlotData(ZVCUIUnitSelectListSlotBase card, ZVCOperatorSortSystem list, ZVMOperator operatorData)
    {
        var uid = operatorData.uid;
        var deck = list.GetDeckIndexCache(uid, !m_currentOption.m_OperatorSortOptions.IsHasBuildOption(BUILD_OPTIONS.USE_DECKED_STATE));
        if (m_currentOption.m_bFierceBattleSupport)
        {
            card.SetDataForFierce(operatorData, deck, true, OnOperatorSlotSelected);
        }
        else if (IsBanMode)
        {
            card.SetDataForBan(operatorData, true, OnOperatorSlotSelected);
        }
        else
        {
            card.SetData(operatorData, deck, true, OnOperatorSlotSelected);
        }

        var order = list.lstSortOption is [var first, ..] ? first : ZVCOperatorSortSystem.eSortOption.None;
        var value = SortValueOf(list, order, uid);
        card.SetSortingTypeValue(value is not null, order, value ?? 0);
        card.SetLock(operatorData.bLock, IsLockMode);
        card.SetSlotState(list.GetUnitSlotState(uid));
        card.SetSlotSelectState(SelectStateOf(uid));
        card.SetContractedUnitMark(IsRemoveMode && operatorData.fromContract);
        m_currentOption.dOnSlotOperatorSetData?.Invoke(card, operatorData, deck);
    }
}
