namespace Veltrane.Client;

/// <summary>The replies to edits of a deck that the server hears of only when it is finished. They leave the deck itself alone.</summary>
public static class AsyncDeckEdits
{
    public static ZVMPacket_DECK_UNIT_SWAP_ACK AsyncDeckUnitSwap(ZVMDeckIndex index, ZVMDeckData deck, byte from, byte to) =>
        new()
        {
            deckIndex = index,
            slotIndexFrom = from,
            slotIndexTo = to,
            slotUnitUIDFrom = deck.m_listDeckUnitUID[to],
            slotUnitUIDTo = deck.m_listDeckUnitUID[from],
            leaderSlotIndex =
                deck.m_LeaderIndex == from ? (sbyte)to
                : deck.m_LeaderIndex == to ? (sbyte)from
                : deck.m_LeaderIndex,
        };

    public static ZVMPacket_DECK_UNIT_SET_ACK AsyncDeckUnitSet(ZVMDeckIndex index, ZVMDeckData deck, byte slot, long uid)
    {
        List<long> units = [.. deck.m_listDeckUnitUID];
        units[slot] = uid;
        return new()
        {
            deckIndex = index,
            slotIndex = slot,
            slotUnitUID = uid,
            leaderSlotIndex = LeaderOf(units, deck.m_LeaderIndex < 0 ? slot : deck.m_LeaderIndex),
        };
    }

    public static ZVMPacket_DECK_SHIP_SET_ACK AsyncDeckShipSet(ZVMDeckIndex index, long uid) => new() { deckIndex = index, shipUID = uid };

    public static ZVMPacket_DECK_OPERATOR_SET_ACK AsyncDeckOperatorSet(ZVMDeckIndex index, long uid) =>
        new() { deckIndex = index, operatorUid = uid };

    public static ZVMPacket_DECK_UNIT_SET_LEADER_ACK AsyncDeckUnitSetLeader(ZVMDeckIndex index, sbyte slot) =>
        new() { deckIndex = index, leaderSlotIndex = slot };

    /// <summary>A list that is too short leaves the last slots as they are.</summary>
    public static ZVMPacket_DECK_UNIT_AUTO_SET_ACK AsyncDeckUnitAutoSet(
        ZVMDeckIndex index,
        ZVMDeckData deck,
        List<long> units,
        long ship,
        long operatorUid
    )
    {
        var edited = deck.DeepCopy();
        edited.m_listDeckUnitUID = [.. deck.m_listDeckUnitUID.Select((held, slot) => slot < units.Count ? units[slot] : held)];
        (edited.m_ShipUID, edited.m_OperatorUID) = (ship, operatorUid);
        edited.m_LeaderIndex = LeaderOf(edited.m_listDeckUnitUID, deck.m_LeaderIndex);
        return new() { deckIndex = index, deckData = edited };
    }

    /// <summary>The wanted slot if somebody stands there, else the first in which somebody does, else -1.</summary>
    static sbyte LeaderOf(List<long> units, int wanted) =>
        (sbyte)(units.ElementAtOrDefault(wanted) > 0 ? wanted : units.FindIndex(static uid => uid > 0));
}
