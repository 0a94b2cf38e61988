namespace Veltrane.Client;

// Edits change only memory, until the decks are saved.
public static partial class ZVCLocalDeckDataManager
{
    /// <summary>The unit leaves every other slot of all decks; with the flag, so do its other forms. 0 empties the slot.</summary>
    public static void SetLocalUnitUId(int deckIndex, int slotIndex, long unitUId, bool prohibitSameUnitId)
    {
        if (Deck(deckIndex) is not { } edited || !edited.m_dicUnit.ContainsKey(slotIndex))
        {
            return;
        }

        foreach (var slots in m_localDeckData.Values.Select(static deck => deck.m_dicUnit))
        {
            foreach (var (slot, _) in slots.Where(slot => Clashes(unitUId, slot.Value, prohibitSameUnitId, UnitIDOfUnit)).ToList())
            {
                slots[slot] = 0;
            }
        }

        edited.m_dicUnit[slotIndex] = unitUId;
        foreach (var deck in m_localDeckData.Values)
        {
            deck.m_LeaderIndex = LeaderFor(deck, deck.m_LeaderIndex);
        }
    }

    /// <summary>True for each slot that has changed. No other deck is touched.</summary>
    public static List<bool> SetLocalAutoDeckUnitUId(int deckIndex, List<long> unitList)
    {
        List<bool> changed = [.. new bool[unitList.Count]];
        var slots = Deck(deckIndex)?.m_dicUnit ?? [];
        foreach (var (slot, uid) in unitList.Index().Where(one => slots.ContainsKey(one.Index)))
        {
            changed[slot] = slots[slot] != uid;
            slots[slot] = uid;
        }

        return changed;
    }

    /// <summary>The leader moves with its unit.</summary>
    public static void SwapSlotData(int deckIndex, int firstIndex, int secondIndex)
    {
        if (
            Deck(deckIndex) is not { } deck
            || !deck.m_dicUnit.TryGetValue(firstIndex, out var first)
            || !deck.m_dicUnit.TryGetValue(secondIndex, out var second)
        )
        {
            return;
        }

        (deck.m_dicUnit[firstIndex], deck.m_dicUnit[secondIndex]) = (second, first);
        deck.m_LeaderIndex =
            deck.m_LeaderIndex == firstIndex ? secondIndex
            : deck.m_LeaderIndex == secondIndex ? firstIndex
            : deck.m_LeaderIndex;
    }

    /// <summary>True for each slot that held a unit. The operator and the leader's slot stay.</summary>
    public static List<bool> ClearDeck(int deckIndex)
    {
        List<bool> wasFilled = [.. Enumerable.Range(0, m_unitSlotCount).Select(slot => GetLocalUnitData(deckIndex, slot) > 0)];
        if (Deck(deckIndex) is { } deck)
        {
            deck.m_dicUnit = deck.m_dicUnit.ToDictionary(static slot => slot.Key, static _ => 0L);
            deck.m_ShipUID = 0;
        }

        return wasFilled;
    }

    /// <summary>The slot that has become the leader's: the first filled one if the given one is empty.</summary>
    public static int SetLeaderIndex(int deckIndex, int index) =>
        Deck(deckIndex) is { } deck ? deck.m_LeaderIndex = LeaderFor(deck, index) : NoLeaderIndex;

    /// <inheritdoc cref="SetLocalUnitUId"/>
    public static void SetLocalShipUId(int deckIndex, long shipUId, bool prohibitSameUnitId)
    {
        if (Deck(deckIndex) is not { } edited)
        {
            return;
        }

        foreach (var deck in m_localDeckData.Values.Where(deck => Clashes(shipUId, deck.m_ShipUID, prohibitSameUnitId, UnitIDOfShip)))
        {
            deck.m_ShipUID = 0;
        }

        edited.m_ShipUID = shipUId;
    }

    public static void SetLocalAutoDeckShipUId(int deckIndex, long shipUId) => Deck(deckIndex)?.m_ShipUID = shipUId;

    /// <inheritdoc cref="SetLocalUnitUId"/>
    public static void SetLocalOperatorUId(int deckIndex, long operatorUId, bool prohibitSameUnitId)
    {
        if (Deck(deckIndex) is not { } edited)
        {
            return;
        }

        foreach (
            var deck in m_localDeckData.Values.Where(deck => Clashes(operatorUId, deck.m_OperatorUID, prohibitSameUnitId, UnitIDOfOperator))
        )
        {
            deck.m_OperatorUID = 0;
        }

        edited.m_OperatorUID = operatorUId;
    }

    static int? UnitIDOfUnit(long uid) => Army?.GetUnitFromUID(uid)?.m_UnitID;

    static int? UnitIDOfShip(long uid) => Army?.GetShipFromUID(uid)?.m_UnitID;

    static int? UnitIDOfOperator(long uid) => Army?.GetOperatorFromUId(uid)?.id;

    /// <summary>What the player does not own pushes nobody out.</summary>
    static bool Clashes(long placed, long held, bool anyForm, Func<long, int?> unitIDOf) =>
        unitIDOf(placed) is { } placedID
        && (placed == held || (anyForm && unitIDOf(held) is { } heldID && ZVMUnitManager.CheckContainsBaseUnit([heldID], placedID)));

    static int LeaderFor(ZVMEventDeckData deck, int wanted) =>
        wanted < 0 || !deck.m_dicUnit.TryGetValue(wanted, out var uid) ? NoLeaderIndex
        : uid > 0 ? wanted
        : deck.m_dicUnit.Where(static slot => slot.Value > 0).Select(static slot => slot.Key).FirstOrDefault(NoLeaderIndex);
}
