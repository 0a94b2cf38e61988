/*
 * Answers questions in both directions: who stands in a deck, and which deck holds a given uid.
 * Decks store only uids, so the first kind finds the deck through GetDeckData and then looks the
 * uid up in the army's rosters. The second kind searches the set of one deck type, or all sets
 * when no type is given. No deck is changed here.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    public ZVMUnitData? GetDeckShip(ZVMDeckIndex deckIndex) => GetDeckData(deckIndex) is { } deck ? GetShipFromUID(deck.m_ShipUID) : null;

    public ZVMUnitData? GetDeckShip(ZVM_DECK_TYPE eType, int deckIndex) => GetDeckShip(new ZVMDeckIndex(eType, deckIndex));

    public ZVMOperator? GetDeckOperator(ZVMDeckIndex deckIndex) =>
        GetDeckData(deckIndex) is { } deck ? GetOperatorFromUId(deck.m_OperatorUID) : null;

    public ZVMOperator? GetDeckOperator(ZVM_DECK_TYPE eType, int deckIndex) => GetDeckOperator(new ZVMDeckIndex(eType, deckIndex));

    public ZVMOperator? GetDeckOperatorByIndex(ZVMDeckIndex deckIndex) => GetDeckOperator(deckIndex);

    public ZVMOperator? GetDeckOperatorByIndex(ZVM_DECK_TYPE eType, int deckIndex) => GetDeckOperator(eType, deckIndex);

    /// <summary>
    /// A null deck and a slot outside the list both end as uid 0, the same value that an empty slot
    /// holds.
    /// </summary>
    public ZVMUnitData? GetUnitData(ZVMDeckData? cZVMDeckData, int slotIndex) =>
        GetUnitFromUID(cZVMDeckData?.m_listDeckUnitUID.ElementAtOrDefault(slotIndex) ?? 0);

    public ZVMUnitData? GetDeckUnitByIndex(ZVMDeckIndex deckIndex, int slotIndex) => GetUnitData(GetDeckData(deckIndex), slotIndex);

    public ZVMUnitData? GetDeckUnitByIndex(ZVM_DECK_TYPE eType, int deckIndex, int slotIndex) =>
        GetUnitData(GetDeckData(eType, deckIndex), slotIndex);

    public ZVMUnitData? GetDeckLeaderUnitData(ZVMDeckIndex deckIndex) => GetDeckLeaderUnitData(deckIndex.m_eDeckType, deckIndex.m_iIndex);

    public ZVMUnitData? GetDeckLeaderUnitData(ZVM_DECK_TYPE deckType, int deckIndex)
    {
        var deck = GetDeckData(deckType, deckIndex);
        // For a missing deck the slot no longer matters, since GetUnitData turns a null deck into
        // uid 0 whatever the index.
        return GetUnitData(deck, deck?.m_LeaderIndex ?? ZVMDeckData.InvalidIndex);
    }

    /// <summary>Adds the uids of the units in one deck to the list.</summary>
    public void GetDeckList(ZVM_DECK_TYPE eType, int slotIndex, List<long> unitList)
    {
        // The list is not cleared first, so repeated calls can gather several decks. Here
        // slotIndex is the number of the deck within its type, not a slot in it. A deck with 11, 0
        // and 12 adds 11 and 12.
        if (GetDeckData(eType, slotIndex) is { } deck)
        {
            unitList.AddRange(deck.m_listDeckUnitUID.Where(uid => uid != 0));
        }
    }

    public ZVMDeckData? GetDeckDataByUnitUID(ZVM_DECK_TYPE deckType, long unitUID) =>
        GetDeckSet(deckType).FindDeckByUnitUid(unitUID, out var deck) ? deck : null;

    /// <summary>
    /// Uid 0 is turned away first, because it marks an empty slot and would match a deck with a
    /// gap. The search is lazy and ends at the first set that has the unit, so a unit in several
    /// decks yields the one whose set comes first in deckSets.
    /// </summary>
    public ZVMDeckData? GetDeckDataByUnitUID(long unitUID) =>
        unitUID == 0
            ? null
            : deckSets.Select(set => set.FindDeckByUnitUid(unitUID, out var deck) ? deck : null).FirstOrDefault(deck => deck is not null);

    public ZVMDeckData? GetDeckDataByShipUID(long shipUID) =>
        shipUID == 0
            ? null
            : deckSets.Select(set => set.FindDeckByShipUid(shipUID, out var deck) ? deck : null).FirstOrDefault(deck => deck is not null);

    /// <summary>
    /// A uid of 0 and a unit in no deck of this type both give None.
    /// </summary>
    public ZVMDeckIndex GetDeckIndexByUnitUID(ZVM_DECK_TYPE deckType, long unitUID) =>
        unitUID != 0 && GetDeckSet(deckType).FindDeckIndexByUnitUid(unitUID, out var index) ? index : ZVMDeckIndex.None;

    /// <summary>
    /// The search's own success flag is dropped, so a miss shows only in the index that the search
    /// puts out.
    /// </summary>
    public ZVMDeckIndex GetShipDeckIndex(ZVM_DECK_TYPE eType, long shipUID)
    {
        GetDeckSet(eType).FindDeckIndexByShipUid(shipUID, out var index);
        return index;
    }

    public ZVMDeckIndex GetOperatorDeckIndex(ZVM_DECK_TYPE eType, long operatorUid)
    {
        GetDeckSet(eType).FindDeckIndexByOperatorUid(operatorUid, out var index);
        return index;
    }

    /// <summary>
    /// The result tells whether the unit was found, so check it before using the two positions.
    /// </summary>
    public bool GetUnitDeckPosition(ZVM_DECK_TYPE eType, long unitUID, out ZVMDeckIndex unitDeckIndex, out sbyte unitSlotIndex) =>
        GetDeckSet(eType).FindDeckIndexByUnitUid(unitUID, out unitDeckIndex, out unitSlotIndex);

    /// <summary>Uid 0 finds empty slots too.</summary>
    public bool IsUnitInAnyDeck(long unitUID) => deckSets.Any(set => set.FindDeckByUnitUid(unitUID, out _));

    public bool IsShipInAnyDeck(long shipUid) => deckSets.Any(set => set.FindDeckByShipUid(shipUid, out _));

    public bool IsOperatorAnyDeck(long operatorUId) => deckSets.Any(set => set.FindDeckByOperatporUid(operatorUId));

    public int GetAvailableDeckIndex(ZVM_DECK_TYPE eType) => GetDeckSet(eType).GetAvailableDeckIndex(this);
}
