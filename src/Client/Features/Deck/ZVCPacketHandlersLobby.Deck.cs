/*
 * Takes the server's answers about decks. Each OnRecv checks the error code first; placements,
 * swaps, leaders and automatic line-ups then go to Apply, while names and unlocking are handled on
 * the spot. The army data is changed before the deck viewer is told, so the viewer can read the
 * new state. Placing a unit, ship or operator ends by moving the deck mark in the open unit list,
 * for which the one pushed out has to be read before the place is overwritten.
 */
namespace Veltrane.Client;

// A move names both of its ends: the old place is emptied before the new one is filled. Apply also serves edits that are never sent.
public static partial class ZVCPacketHandlersLobby
{
    static ZVMArmyData? DeckArmy => ZVCUIDeckViewer.ZVMArmyData;

    /// <summary>
    /// Null while the screen is not open; the army data is then updated all the same.
    /// </summary>
    static ZVCUIDeckViewer? DeckViewer => ZVCUIDeckViewer.OpenedInstance;

    public static void OnRecv(ZVMPacket_DECK_UNIT_SET_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            Apply(reply);
        }
    }

    public static void OnRecv(ZVMPacket_DECK_SHIP_SET_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            Apply(reply);
        }
    }

    public static void OnRecv(ZVMPacket_DECK_OPERATOR_SET_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            Apply(reply);
        }
    }

    public static void OnRecv(ZVMPacket_DECK_UNIT_SET_LEADER_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            Apply(reply);
        }
    }

    public static void OnRecv(ZVMPacket_DECK_UNIT_AUTO_SET_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            Apply(reply);
        }
    }

    /// <summary>
    /// A refusal leaves the deck data as it was, so selecting the current deck again brings the
    /// cards back in line with it.
    /// </summary>
    public static void OnRecv(ZVMPacket_DECK_UNIT_SWAP_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            Apply(reply);
        }
        else
        {
            // The cards have changed places already.
            DeckViewer?.SelectCurrentDeck();
        }
    }

    /// <summary>
    /// The new name is stored only once it is accepted, and a null name is stored as an empty one.
    /// </summary>
    public static void OnRecv(ZVMPacket_DECK_NAME_UPDATE_ACK reply)
    {
        if (!ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode))
        {
            DeckViewer?.ResetDeckName();
            return;
        }

        DeckArmy?.GetDeckData(reply.deckIndex)?.m_DeckName = reply.name ?? "";
        DeckViewer?.UpdateDeckName(reply.deckIndex, reply.name ?? "");
    }

    public static void OnRecv(ZVMPacket_DECK_UNLOCK_ACK reply)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(reply.errorCode) && ZVCScenManager.CurrentUserData() is { } user)
        {
            // Deck count and paid cost are both entered before the viewer hears of the unlocking.
            user.m_ArmyData.UnlockDeck(reply.deckType, reply.unlockedDeckSize);
            user.m_InventoryData.UpdateItemInfo(reply.costItemData);
            DeckViewer?.OnRecv(reply);
        }
    }

    internal static void Apply(ZVMPacket_DECK_UNIT_SET_ACK reply)
    {
        // NDT_NONE means that the unit came from no deck, so there is no old place to empty.
        if (reply.oldDeckIndex.m_eDeckType != ZVM_DECK_TYPE.NDT_NONE)
        {
            DeckArmy?.SetDeckUnitByIndex(reply.oldDeckIndex, (byte)reply.oldSlotIndex, 0);
            // The old deck gets its leader from the reply, since the slot just emptied may have
            // been the leader's.
            DeckArmy?.SetDeckLeader(reply.oldDeckIndex, reply.oldLeaderSlotIndex);
        }

        // Read after the old place is emptied and before the new one is filled. It is 0 for an
        // empty slot, which the viewer is told as bWasEmptySlot.
        var pushedOut = DeckArmy?.GetDeckUnitByIndex(reply.deckIndex, reply.slotIndex)?.m_UnitUID ?? 0;
        DeckArmy?.SetDeckUnitByIndex(reply.deckIndex, reply.slotIndex, reply.slotUnitUID);
        DeckArmy?.GetDeckData(reply.deckIndex)?.m_LeaderIndex = reply.leaderSlotIndex;
        DeckViewer?.OnRecv(reply, bWasEmptySlot: pushedOut == 0);
        MoveDeckMark(pushedOut, reply.slotUnitUID, reply.deckIndex);
    }

    internal static void Apply(ZVMPacket_DECK_SHIP_SET_ACK reply)
    {
        var pushedOut = DeckArmy?.GetDeckShip(reply.deckIndex)?.m_UnitUID ?? 0;
        // If both indexes name the same deck, emptying it second would wipe out the ship just set.
        DeckArmy?.GetDeckData(reply.oldDeckIndex)?.m_ShipUID = 0;
        DeckArmy?.GetDeckData(reply.deckIndex)?.m_ShipUID = reply.shipUID;
        DeckViewer?.OnRecv(reply);
        ZVCUIShipInfo.OpenedInstance?.OnRecv(reply);
        ZVCUICollectionShipInfo.OpenedInstance?.OnRecv(reply);
        MoveDeckMark(pushedOut, reply.shipUID, reply.deckIndex);
    }

    internal static void Apply(ZVMPacket_DECK_OPERATOR_SET_ACK reply)
    {
        // Has to come before both writes, because afterwards the deck no longer tells who was
        // there.
        var pushedOut = DeckArmy?.GetDeckOperatorByIndex(reply.deckIndex)?.uid ?? 0;
        DeckArmy?.SetDeckOperatorByIndex(reply.oldDeckIndex.m_eDeckType, reply.oldDeckIndex.m_iIndex, 0);
        DeckArmy?.SetDeckOperatorByIndex(reply.deckIndex.m_eDeckType, reply.deckIndex.m_iIndex, reply.operatorUid);
        DeckViewer?.OnRecv(reply);
        MoveDeckMark(pushedOut, reply.operatorUid, reply.deckIndex);
    }

    internal static void Apply(ZVMPacket_DECK_UNIT_SWAP_ACK reply)
    {
        if (DeckArmy?.GetDeckData(reply.deckIndex) is { } deck)
        {
            // InvalidIndex in the reply means that the leader's slot stays as it is.
            deck.m_LeaderIndex = reply.leaderSlotIndex == ZVMDeckData.InvalidIndex ? deck.m_LeaderIndex : reply.leaderSlotIndex;
            // The reply carries the final content of both slots, so nothing is exchanged here. If
            // slot 0 held 5 and slot 2 held 9, it brings 9 for slot 0 and 5 for slot 2.
            deck.m_listDeckUnitUID[reply.slotIndexFrom] = reply.slotUnitUIDFrom;
            deck.m_listDeckUnitUID[reply.slotIndexTo] = reply.slotUnitUIDTo;
        }

        DeckViewer?.OnRecv(reply);
    }

    internal static void Apply(ZVMPacket_DECK_UNIT_SET_LEADER_ACK reply)
    {
        DeckArmy?.GetDeckData(reply.deckIndex)?.m_LeaderIndex = reply.leaderSlotIndex;
        DeckViewer?.OnRecv(reply);
    }

    internal static void Apply(ZVMPacket_DECK_UNIT_AUTO_SET_ACK reply)
    {
        if (reply.deckData is not { } edited)
        {
            return;
        }

        // If the deck is not found, the copy goes into a throwaway object, yet the viewer is still
        // told.
        var deck = DeckArmy?.GetDeckData(reply.deckIndex) ?? new();
        var slots = deck.m_listDeckUnitUID.Zip(edited.m_listDeckUnitUID).Index();
        // Built before the copy, as the comparison is lazy and would find no difference
        // afterwards. Slots 5, 0, 9 against 5, 7, 0 give the indexes 1 and 2.
        HashSet<int> changed = [.. slots.Where(static slot => slot.Item.First != slot.Item.Second).Select(static slot => slot.Index)];
        deck.DeepCopyFrom(edited);
        DeckViewer?.OnRecv(reply, changed);
    }

    /// <summary>
    /// The newcomer is marked last, so a ship or operator set again where it already was, being
    /// both pushed out and newcomer, keeps its mark.
    /// </summary>
    static void MoveDeckMark(long pushedOut, long newcomer, ZVMDeckIndex deckIndex)
    {
        if (pushedOut != 0)
        {
            ZVCUIUnitSelectList.OpenedInstance?.ChangeUnitDeckIndex(pushedOut, ZVMDeckIndex.None);
        }

        ZVCUIUnitSelectList.OpenedInstance?.ChangeUnitDeckIndex(newcomer, deckIndex);
    }
}
