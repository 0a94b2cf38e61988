/*
 * Keeps track of which place of the deck is selected and makes the grid, side panel, picture and
 * unit list agree on it. A unit's slot, the ship and the operator each have their own entry
 * method, and all go through MarkSelection first. m_SelectUnitSlotIndex holds the unit's slot and
 * is NoSlot while the ship or operator is selected. EnableUnitView separately switches between the
 * view of units and operator and the view of the ship.
 */
using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

// Which place of the deck is selected: a unit's slot, the ship or the operator.
public sealed partial class ZVCUIDeckViewer
{
    /// <summary>
    /// A negative index clears the selection and leaves the side panel and picture as they are. If
    /// the list is open on ships or operators it is then pointed at the deck's current one.
    /// </summary>
    public void SelectDeckViewUnit(int selectedIndex, bool bForce = false, bool bOpenUnitSelectListIfEmpty = false)
    {
        MarkSelection(selectedIndex);
        if (selectedIndex >= 0)
        {
            var unit = Deck.UnitAt(selectedIndex);
            // The list opens by itself only for an empty slot, and only if the caller asked for
            // that. A UID of 0 stands for no unit.
            ListFor(NUT_NORMAL, unit?.m_UnitUID ?? 0, opens: unit is null && bOpenUnitSelectListIfEmpty);
            LeaveRaidPanel();
            m_ZVCDeckViewSide.SetUnitData(unit, bForce);
            Illust.SetUnitData(unit, Deck.LeaderIndex == selectedIndex, IsUnitChangePossible(), bForce);
        }
        else if (UnitList is { IsOpen: true, CurrentTargetUnitType: (NUT_OPERATOR or NUT_SHIP) and var type })
        {
            UpdateDeckSelectList(type, type == NUT_SHIP ? Deck.ShipUid : Deck.OperatorUid);
        }

        EnableUnitView(true);
    }

    public void DeckViewShipClick()
    {
        if (IsSupportMenu())
        {
            return;
        }

        var ship = Deck.Ship;
        // Without a ship this ends in the units' view after all, as EnableUnitView refuses the
        // ship's view to a deck that has none. The list of ships is opened further down instead.
        EnableUnitView(false);
        MarkSelection(NoSlot, isShip: true);
        if (ship is not null)
        {
            m_ZVCDeckViewSide.SetUnitData(ship);
            Illust.SetUnitData(ship, false, IsUnitChangePossible());
        }

        ListFor(NUT_SHIP, ship?.m_UnitUID ?? 0, opens: ship is null);
        LeaveRaidPanel();
    }

    public void OnSelectOperator(long operatorUID)
    {
        MarkSelection(NoSlot, isOperator: true);
        var one = ZVCOperatorUtil.GetOperatorData(operatorUID);
        // UID 0 is an empty place and goes on, which opens the list to choose from. A UID that is
        // set but not found stops here, with only the mark moved.
        if (operatorUID != 0 && one is null)
        {
            return;
        }

        ListFor(NUT_OPERATOR, operatorUID, opens: one is null);
        LeaveRaidPanel();
        m_ZVCDeckViewSide.SetOperatorData(one, bForce: true);
        Illust.SetOperatorData(one, IsUnitChangePossible(), bForce: true);
        EnableUnitView(true);
    }

    /// <summary>Off is the ship's view, which only a deck with a ship has.</summary>
    public void EnableUnitView(bool bEnable, bool bForce = false)
    {
        if (bEnable == m_bUnitViewEnable && !bForce)
        {
            return;
        }

        PlayLoadingAnim("CHANGE");
        // The request is overruled when the deck has no ship: false is then stored as true. The
        // branch below reads the stored value, not bEnable, so that what is shown and what is
        // remembered stay the same.
        m_bUnitViewEnable = bEnable || Deck.Ship is null;
        if (m_bUnitViewEnable)
        {
            m_ZVCDeckViewOperator.Enable();
            Grid.Enable();
            m_ZVCDeckViewShip.Disable();
        }
        else
        {
            m_ZVCDeckViewOperator.Disable();
            Grid.Disable();
            m_ZVCDeckViewShip.Enable(bInfoActive: false);
        }
    }

    public void PlayLoadingAnim(string name) => m_ZVCDeckViewSide.PlayLoadingAnim(name);

    public ZVCUIComStateButton GetShipSelectButton() => m_ZVCDeckViewShip.m_cbtnShip;

    public void OnUnitClicked(int index)
    {
        if (!IsSupportMenu())
        {
            // OnSelectOperator has put an operator on the side panel and the picture, so coming
            // from the operators' list both are forced to redraw.
            SelectDeckViewUnit(index, bForce: UnitList.CurrentTargetUnitType == NUT_OPERATOR, bOpenUnitSelectListIfEmpty: true);
        }
    }

    /// <summary>
    /// Sets all three marks at once, so that selecting one place clears the others. Callers pass
    /// NoSlot together with the ship or operator flag.
    /// </summary>
    void MarkSelection(int slot, bool isShip = false, bool isOperator = false)
    {
        m_SelectUnitSlotIndex = slot;
        Grid.SelectDeckViewUnit(slot);
        m_ZVCDeckViewShip.SetSelectEffect(isShip);
        m_ZVCDeckViewOperator.SetSelectEffect(isOperator);
    }

    /// <summary>
    /// Replies can name a deck that is not on screen, and drawing its slot would overwrite the one
    /// shown.
    /// </summary>
    void SetUnitSlotData(ZVMDeckIndex deckIndex, int slot, bool bEffect)
    {
        if (deckIndex == m_SelectDeckIndex)
        {
            Grid.SetUnitSlotData(deckIndex, slot, bEffect, m_ViewerOptions);
        }
    }

    void SetShipSlotData() => m_ZVCDeckViewShip.SetShipSlotData(Deck.Ship, ShowsBans);

    void SetLeader(ZVMDeckIndex deckIndex, int leaderIndex, bool bEffect = false)
    {
        if (deckIndex == m_SelectDeckIndex)
        {
            Grid.SetLeader(m_ViewerOptions.MarksLeader ? leaderIndex : NoSlot, bEffect);
            // The check for 0 or more matters when there is neither a leader nor a selected slot:
            // two equal negative indexes would otherwise mark the picture as leader.
            Illust.SetLeader(leaderIndex >= 0 && leaderIndex == m_SelectUnitSlotIndex);
        }
    }

    /// <summary>
    /// The side panel, picture and view all change together. A ship that is not found clears the
    /// first two and brings back the units' view.
    /// </summary>
    void SetDeckViewShipUnit(long shipUid)
    {
        var ship = ZVMArmyData?.GetShipFromUID(shipUid);
        m_ZVCDeckViewSide.SetUnitData(ship);
        Illust.SetUnitData(ship, false, IsUnitChangePossible());
        Illust.PlayLoadingAnim("CLOSE");
        EnableUnitView(ship is null);
    }

    void UpdateOperator(ZVMOperator? operatorData)
    {
        m_ZVCDeckViewOperator.SetData(operatorData, ShowsBans);
        UpdateDeckOperationPower();
    }

    void DeckViewUnitInfoClick(ZVMUnitData? unitData)
    {
        if (unitData is null)
        {
            return;
        }

        // A unit without a templet is not taken for a ship and opens the unit screen.
        if (ZVMUnitManager.GetUnitTempletBase(unitData.m_UnitID)?.m_ZVM_UNIT_TYPE == NUT_SHIP)
        {
            ZVCUIShipInfo.Instance?.Open(unitData, m_SelectDeckIndex);
        }
        else
        {
            // ToList hands over a copy of the UIDs, so later changes to the deck do not alter the
            // list that the unit screen was opened with.
            ZVCUIUnitInfo.Instance?.Open(unitData, OnRemoveUnit, new(Deck.UnitUids.ToList(), m_SelectUnitSlotIndex));
        }
    }
}
