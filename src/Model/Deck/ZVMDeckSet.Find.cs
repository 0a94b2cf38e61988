/*
 * Searches the set for the deck that holds a given unit, ship or operator. The FindDeckBy methods
 * for units and ships hand out the deck itself, while the others go through FindDeckIndex, which
 * builds a ZVMDeckIndex from the set's type and the position in the list. The first match wins,
 * and null entries are passed over. A uid of 0 matches a deck where that place is empty.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

public sealed partial class ZVMDeckSet
{
    public bool FindDeckByUnitUid(long unitUid, [NotNullWhen(true)] out ZVMDeckData? result)
    {
        result = decks.Find(deck => deck is not null && deck.HasUnitUid(unitUid, out _));
        return result is not null;
    }

    public bool FindDeckByShipUid(long shipUid, [NotNullWhen(true)] out ZVMDeckData? result)
    {
        result = decks.Find(deck => deck is not null && deck.m_ShipUID == shipUid);
        return result is not null;
    }

    public bool FindDeckByOperatporUid(long operatorUID) => FindDeckIndexByOperatorUid(operatorUID, out _);

    public bool FindDeckIndexByUnitUid(long unitUid, out ZVMDeckIndex result) => FindDeckIndexByUnitUid(unitUid, out result, out _);

    public bool FindDeckIndexByUnitUid(long unitUid, out ZVMDeckIndex deckIndex, out sbyte unitSlotIndex)
    {
        // A lambda cannot capture an out parameter, so the slot goes through this local.
        var slot = 0;
        var found = FindDeckIndex(deck => deck.HasUnitUid(unitUid, out slot), out deckIndex);
        // Each deck tried overwrites slot, and a miss leaves -1 there. Callers get 0 instead, so
        // only the return value tells a miss from the first slot.
        unitSlotIndex = found ? (sbyte)slot : (sbyte)0;
        return found;
    }

    public bool FindDeckIndexByShipUid(long shipUid, out ZVMDeckIndex result) =>
        FindDeckIndex(deck => deck.m_ShipUID == shipUid, out result);

    public bool FindDeckIndexByOperatorUid(long operatorUid, out ZVMDeckIndex result) =>
        FindDeckIndex(deck => deck.m_OperatorUID == operatorUid, out result);

    bool FindDeckIndex(Predicate<ZVMDeckData> match, out ZVMDeckIndex result)
    {
        var number = decks.FindIndex(deck => deck is not null && match(deck));
        result = number < 0 ? ZVMDeckIndex.None : new(type, number);
        return number >= 0;
    }
}
