/*
 * Compares two units by the decks that hold them, for sorts by squad and for sorts that put decked
 * units first or last. The squad methods all end in CompareSquads, which reads each unit's deck
 * from the cache that SetDeckIndexCache fills, so the decks must be entered before a sort. There
 * the deck type is compared first, then the deck number, then the slot within a shared deck.
 */
using static Veltrane.Model.ZVM_DECK_TYPE;

namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    const int Up = 1;
    const int Down = -1;

    /// <summary>
    /// With bUseDeckedState set, DeckOf accepts a deck of any type; otherwise only the list's own
    /// type and those in the options' order of types count.
    /// </summary>
    public int CompareByDeckedFirst(ZVMUnitData lhs, ZVMUnitData rhs) => DeckOf(lhs).CompareDecked(DeckOf(rhs), deckedFirst: true);

    public int CompareByDeckedLast(ZVMUnitData lhs, ZVMUnitData rhs) => DeckOf(lhs).CompareDecked(DeckOf(rhs), deckedFirst: false);

    public int CompareByDeckTypeIndexAscending(ZVMUnitData lhs, ZVMUnitData rhs, ZVM_DECK_TYPE deckType) =>
        CompareSquads(lhs, rhs, deckType, Up);

    public int CompareByDeckTypeIndexDescending(ZVMUnitData lhs, ZVMUnitData rhs, ZVM_DECK_TYPE deckType) =>
        CompareSquads(lhs, rhs, deckType, Down);

    public int CompareBySquadDungeonAscending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareSquads(lhs, rhs, NDT_DAILY, Up);

    public int CompareBySquadDungeonDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareSquads(lhs, rhs, NDT_DAILY, Down);

    public int CompareBySquadWarfareAscending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareSquads(lhs, rhs, NDT_NORMAL, Up);

    public int CompareBySquadWarfareDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareSquads(lhs, rhs, NDT_NORMAL, Down);

    public int CompareBySquadPvPAscending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareSquads(lhs, rhs, PvpDeckType(lhs, rhs), Up);

    public int CompareBySquadPvPDescending(ZVMUnitData lhs, ZVMUnitData rhs) => CompareSquads(lhs, rhs, PvpDeckType(lhs, rhs), Down);

    /// <summary>The defence deck counts only between units that are in no attacking deck.</summary>
    ZVM_DECK_TYPE PvpDeckType(ZVMUnitData lhs, ZVMUnitData rhs) =>
        GetDeckIndexCache(lhs.m_UnitUID, NDT_PVP).m_eDeckType == NDT_PVP || GetDeckIndexCache(rhs.m_UnitUID, NDT_PVP).m_eDeckType == NDT_PVP
            ? NDT_PVP
            : NDT_PVP_DEFENCE;

    /// <summary>The wanted type leads and units in no deck trail; the direction holds only within a type.</summary>
    int CompareSquads(ZVMUnitData lhs, ZVMUnitData rhs, ZVM_DECK_TYPE wanted, int direction)
    {
        var (left, right) = (GetDeckIndexCache(lhs.m_UnitUID, wanted), GetDeckIndexCache(rhs.m_UnitUID, wanted));
        if (left.m_eDeckType != right.m_eDeckType)
        {
            // The direction is left out, so both sorts agree here: with NDT_DAILY wanted, a unit
            // in such a deck (-1) precedes one in no deck (int.MaxValue) either way.
            return Rank(left.m_eDeckType).CompareTo(Rank(right.m_eDeckType));
        }

        if (left != right)
        {
            return direction * left.m_iIndex.CompareTo(right.m_iIndex);
        }

        // Units in the same deck go by their slots: 0 against 3 gives -1 for Up and 1 for Down.
        // Without a deck, an army or deck data they tie.
        return left.m_eDeckType != NDT_NONE && CurrentArmy?.GetDeckData(left)?.m_listDeckUnitUID is { } slots
            ? direction * slots.IndexOf(lhs.m_UnitUID).CompareTo(slots.IndexOf(rhs.m_UnitUID))
            : 0;

        int Rank(ZVM_DECK_TYPE type) =>
            type == wanted ? -1
            : type == NDT_NONE ? int.MaxValue
            : (int)type;
    }
}
