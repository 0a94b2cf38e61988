/*
 * Redraws the viewer after a deck edit has been answered. Each OnRecv overload takes one kind of
 * reply and either draws the change itself or passes it to a Show method, which updates the slots,
 * the selection and the leader. SetUnitSlotData and SetLeader ignore a deck other than the
 * selected one, so a reply may name another deck without disturbing the grid. Selection comes
 * before SetLeader, because SetLeader compares the leader with the selected slot.
 */
namespace Veltrane.Client;

// The deck has changed already; these draw what is new.
public sealed partial class ZVCUIDeckViewer
{
    public void OnRecv(ZVMPacket_DECK_UNIT_SET_ACK reply, bool bWasEmptySlot)
    {
        SetUnitSlotData(reply.deckIndex, reply.slotIndex, bEffect: true);
        // The slot the unit came from may belong to another deck, in which case this call draws
        // nothing.
        SetUnitSlotData(reply.oldDeckIndex, reply.oldSlotIndex, bEffect: false);
        // Filling an empty slot moves the selection on to the next empty one, so that a deck can
        // be filled in one go. Replacing a unit, or filling the last gap, leaves the selection on
        // the slot just set.
        var next = bWasEmptySlot ? FindNextEmptySlot(reply.slotIndex) : NoSlot;
        SelectDeckViewUnit(next >= 0 ? next : reply.slotIndex, bForce: true);
        SetLeader(reply.deckIndex, reply.leaderSlotIndex);
        RefreshState();
        Speak(VOICE_TYPE.VT_SQUAD_ENTER, ZVMArmyData?.GetDeckUnitByIndex(reply.deckIndex, reply.slotIndex));
    }

    public void OnRecv(ZVMPacket_DECK_SHIP_SET_ACK reply) => ShowNewShip(reply.shipUID);

    public void OnRecv(ZVMPacket_DECK_UNIT_SWAP_ACK reply) =>
        ShowSwap(reply.deckIndex, reply.slotIndexFrom, reply.slotIndexTo, reply.leaderSlotIndex);

    public void OnRecv(ZVMPacket_DECK_UNIT_SET_LEADER_ACK reply) => ShowNewLeader(reply.deckIndex, reply.leaderSlotIndex);

    public void OnRecv(ZVMPacket_DECK_UNIT_AUTO_SET_ACK reply, HashSet<int> setChangedIndex)
    {
        // Only the slots in setChangedIndex play the effect, though all are redrawn. A reply
        // without deck data shows no leader.
        ShowWholeDeck(reply.deckIndex, setChangedIndex.Contains, reply.deckData?.m_LeaderIndex ?? NoSlot);
        if (setChangedIndex.Count > 0)
        {
            m_ViewerOptions.dOnChangeDeckUnit?.Invoke(reply.deckIndex, 0);
            // One unit speaks for the whole change, the one in the lowest changed slot. Min throws
            // on an empty set, hence the count check around it.
            Speak(VOICE_TYPE.VT_SQUAD_ENTER, ZVMArmyData?.GetDeckUnitByIndex(reply.deckIndex, setChangedIndex.Min()));
        }
    }

    /// <summary>Its request has no wait box, so the player may have gone on to another deck.</summary>
    public void OnRecv(ZVMPacket_DECK_OPERATOR_SET_ACK reply)
    {
        if (reply.deckIndex == m_SelectDeckIndex)
        {
            ShowNewOperator(reply.operatorUid);
        }
    }

    static void Speak(VOICE_TYPE line, ZVMUnitData? unit)
    {
        if (unit is not null)
        {
            ZVCUIVoiceManager.PlayVoice(line, unit, false, false);
        }
    }

    /// <summary>Goes round from the last slot to the first.</summary>
    int FindNextEmptySlot(int currentIndex)
    {
        // The current slot is left out of the search. With 5 slots and index 3 the range 4, 5, 6,
        // 7 becomes 4, 0, 1, 2 after the remainder. Max keeps the range's count from going
        // negative for a deck with no slots, where the result is NoSlot.
        var units = Deck.UnitUids;
        return Enumerable
            .Range(currentIndex + 1, Math.Max(0, units.Count - 1))
            .Select(slot => slot % units.Count)
            .FirstOrDefault(slot => units[slot] == 0, NoSlot);
    }

    void RedrawSlots(ZVMDeckIndex deckIndex, Func<int, bool> hasChanged)
    {
        for (var slot = 0; slot < Deck.UnitUids.Count; slot++)
        {
            SetUnitSlotData(deckIndex, slot, hasChanged(slot));
        }
    }

    /// <summary>
    /// The picture is emptied before the selection is redrawn, since SelectDeckViewUnit draws a
    /// unit only for a slot of 0 or more. With the ship or operator selected the picture therefore
    /// stays empty.
    /// </summary>
    void ShowWholeDeck(ZVMDeckIndex deckIndex, Func<int, bool> hasChanged, int leaderIndex)
    {
        SetShipSlotData();
        RedrawSlots(deckIndex, hasChanged);
        // Or the side would go on showing a ship that has left.
        Illust.SetUnitData(null, false, IsUnitChangePossible());
        SelectDeckViewUnit(m_SelectUnitSlotIndex, bForce: true);
        SetLeader(deckIndex, leaderIndex);
        RefreshState();
    }

    void ShowNewShip(long shipUid)
    {
        SetShipSlotData();
        // Switches to the ship's view, or back to the units' view when the UID yields no ship.
        SetDeckViewShipUnit(shipUid);
        UpdateDeckSelectList(ZVM_UNIT_TYPE.NUT_SHIP, shipUid);
        RefreshState();
    }

    void ShowNewOperator(long operatorUid)
    {
        var one = ZVCOperatorUtil.GetOperatorData(operatorUid);
        // For a non-zero UID that cannot be found this only marks the operator's place.
        // UpdateOperator still runs, so the operator's slot and the power are brought up to date
        // either way.
        OnSelectOperator(operatorUid);
        UpdateOperator(one);
        if (one is not null)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_SQUAD_ENTER, one, bShowCaption: false, bStopCurrentVoice: true);
        }
    }

    void ShowNewLeader(ZVMDeckIndex deckIndex, int leaderIndex)
    {
        SetLeader(deckIndex, leaderIndex, bEffect: true);
        RefreshState();
        Speak(VOICE_TYPE.VT_SQUAD_LEADER, Deck.UnitAt(leaderIndex));
    }

    /// <param name="leaderIndex">-1: as before.</param>
    void ShowSwap(ZVMDeckIndex deckIndex, int from, int to, int leaderIndex)
    {
        ShowExchanged(deckIndex, from, to);
        ZVCSoundManager.PlaySound("FX_UI_DECK_UNIIT_SELECT", 1, 0, 0);
        if (leaderIndex != NoSlot)
        {
            SetLeader(deckIndex, leaderIndex);
        }
    }

    /// <summary>
    /// The selection follows the unit to its new slot. It has to move before ShowSwap sets the
    /// leader, or the leader mark on the picture would be judged by the old slot.
    /// </summary>
    void ShowExchanged(ZVMDeckIndex deckIndex, int from, int to)
    {
        SetUnitSlotData(deckIndex, from, bEffect: true);
        SetUnitSlotData(deckIndex, to, bEffect: true);
        SelectDeckViewUnit(to);
    }
}
