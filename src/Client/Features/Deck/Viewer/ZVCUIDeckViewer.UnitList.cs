/*
 * Feeds the list from which a place in the shown deck is filled. Opening and refreshing both run
 * through the option builders, which keep the filter and order the list has at the moment and add
 * the kinds that are already taken. Operators have an options type of their own, hence the split
 * on NUT_OPERATOR in both paths. Opening puts the side illustration into ship-only mode, and the
 * close handler takes it out again and shows the selection anew.
 */
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

// The list from which a place is filled, and what it is told about the deck.
public sealed partial class ZVCUIDeckViewer
{
    public void OpenDeckSelectList(ZVM_UNIT_TYPE eType, long selectedUnitUID)
    {
        if (UnitList.IsOpen)
        {
            // An open list gets new options in place; opening it again would repeat the ship-only
            // switch, which is undone once, on closing.
            UpdateDeckSelectList(eType, selectedUnitUID);
        }
        else
        {
            Illust.SetShipOnlyMode(true);
            if (eType == NUT_OPERATOR)
            {
                UnitList.Open(true, eType, MakeOperatorSortOptions(selectedUnitUID), m_ViewerOptions);
            }
            else
            {
                UnitList.Open(true, eType, MakeSortOptions(eType, selectedUnitUID), m_ViewerOptions);
            }
        }

        // The top bar takes its mode from UnitList.IsOpen, so it is refreshed only after the list
        // has opened.
        UpdateUpsideMenu();
    }

    public override void OnInventoryExpanded(ZVM_INVENTORY_EXPAND_TYPE kind) => UnitList.UpdateUnitCount();

    /// <summary>Opens the list and brings the first of that kind of unit into view, for a tutorial to point at.</summary>
    public ZVCUIUnitSelectListSlotBase? SetTutorialSelectUnit(ZVM_UNIT_TYPE type, int unitID)
    {
        // Uid 0 means that nobody is being replaced. The list has to be open and filled before a
        // slot in it can be looked up.
        OpenDeckSelectList(type, 0);
        return UnitList.GetAndScrollToTargetUnitSlot(unitID);
    }

    public ZVCUIUnitSelectListSlotBase? GetTutorialSelectSlotType(ZVCDeckViewUnitSelectList.SlotType type)
    {
        OpenDeckSelectList(NUT_NORMAL, 0);
        return UnitList.GetAndScrollSlotBySlotType(type);
    }

    void ListFor(ZVM_UNIT_TYPE eType, long selectedUnitUID, bool opens)
    {
        if (opens)
        {
            OpenDeckSelectList(eType, selectedUnitUID);
        }
        else
        {
            UpdateDeckSelectList(eType, selectedUnitUID);
        }
    }

    void UpdateDeckSelectList(ZVM_UNIT_TYPE eType, long selectedUnitUID)
    {
        if (eType == NUT_OPERATOR)
        {
            UnitList.UpdateLoopScrollList(eType, MakeOperatorSortOptions(selectedUnitUID));
        }
        else
        {
            UnitList.UpdateLoopScrollList(eType, MakeSortOptions(eType, selectedUnitUID));
        }
    }

    void CloseDeckSelectList(bool bAnimate)
    {
        if (UnitList.IsOpen)
        {
            UnitList.Close(bAnimate);
        }
    }

    void OnUnitSelectListClose(ZVM_UNIT_TYPE eType)
    {
        Illust.SetShipOnlyMode(false);
        if (eType == NUT_SHIP)
        {
            // The ship is read from the deck again, so the view shows what the deck holds now,
            // whatever was picked in the list.
            SetDeckViewShipUnit(Deck.ShipUid);
            m_ZVCDeckViewShip.SetSelectEffect(Deck.Ship is not null);
        }
        else if (eType == NUT_NORMAL)
        {
            SelectDeckViewUnit(m_SelectUnitSlotIndex);
        }

        UpdateUpsideMenu();
        CloseEmptyRaidSide();
    }

    /// <summary>Who stands in the deck cannot join it twice, apart from the one who is to be replaced. Local decks count as one.</summary>
    ZVCUnitSortSystem.UnitListOptions MakeSortOptions(ZVM_UNIT_TYPE eType, long selectedUnitUID)
    {
        // In local mode a unit is taken if any loaded deck holds it; otherwise just the units of
        // the shown deck count.
        var locals = ZVCLocalDeckDataManager.GetAllLocalDeckData().Values;
        var taken =
            !IsLocal ? Deck.UnitUids
            : eType == NUT_SHIP ? locals.Select(static deck => deck.m_ShipUID)
            : locals.SelectMany(static deck => deck.m_dicUnit.Values);
        var current = UnitList.SortOptions;
        return new()
        {
            eDeckType = m_SelectDeckIndex.m_eDeckType,
            setFilterOption = current.setFilterOption,
            lstSortOption = current.lstSortOption,
            bDescending = current.bDescending,
            bHideDeckedUnit = m_SelectDeckIndex.m_eDeckType == ZVM_DECK_TYPE.NDT_NORMAL,
            bPushBackUnselectable = true,
            bIgnoreCityState = true,
            bIgnoreWorldMapLeader = true,
            setExcludeUnitUID = [],
            setDuplicateUnitID = KindsOf(taken, selectedUnitUID, static uid => ZVMArmyData?.GetUnitOrShipFromUID(uid)?.m_UnitID),
        };
    }

    ZVCOperatorSortSystem.OperatorListOptions MakeOperatorSortOptions(long selectedUnitUID)
    {
        // Outside local mode no operator counts as taken, so the set of duplicates stays empty.
        var taken = IsLocal ? ZVCLocalDeckDataManager.GetAllLocalDeckData().Values.Select(static deck => deck.m_OperatorUID) : [];
        var current = UnitList.SortOperatorOptions;
        return new(m_SelectDeckIndex.m_eDeckType)
        {
            setFilterOption = current.setFilterOption,
            lstSortOption = current.lstSortOption,
            setExcludeOperatorUID = [],
            setDuplicateOperatorID = KindsOf(taken, selectedUnitUID, static uid => ZVCOperatorUtil.GetOperatorData(uid)?.id),
        };
    }

    /// <summary>
    /// Turns uids into kinds, leaving out empty places, the one to be replaced, and uids whose kind
    /// is not found, since OfType drops nulls. For uids 0, 5, 7 and 8 with 7 excepted, where 5 and
    /// 8 are both of kind 30, the result is just 30.
    /// </summary>
    static HashSet<int> KindsOf(IEnumerable<long> uids, long except, Func<long, int?> kindOf) =>
        [.. uids.Where(uid => uid != 0 && uid != except).Select(kindOf).OfType<int>()];
}
