/*
 * Edits the decks in the army's deck sets. The setters for a slot, an operator or a leader find
 * their deck through GetDeckData and do nothing when there is none; a nonzero uid that the army
 * does not hold is ignored as well. Such edits stay silent until the caller passes the deck to
 * DeckUpdated, whereas ResetDeckStateOf announces each deck that it frees.
 */
namespace Veltrane.Model;

/// <remarks>These tell nobody: whoever changed a deck calls <see cref="DeckUpdated"/> when screens must hear of it.</remarks>
public sealed partial class ZVMArmyData
{
    public void AddDeck(ZVM_DECK_TYPE eType, ZVMDeckData newDeck) => GetDeckSet(eType).AddDeck(newDeck);

    /// <summary>Uid 0 empties the slot; a unit that stood elsewhere in the deck moves over.</summary>
    public void SetDeckUnitByIndex(ZVMDeckIndex deckIndex, byte slotIndex, long unitUID)
    {
        if (unitUID == 0 || IsHaveUnitFromUID(unitUID))
        {
            GetDeckData(deckIndex)?.SetUnitUID(slotIndex, unitUID);
        }
    }

    public void SetDeckUnitByIndex(ZVM_DECK_TYPE eType, int deckIndex, byte slotIndex, long unitUID) =>
        SetDeckUnitByIndex(new ZVMDeckIndex(eType, deckIndex), slotIndex, unitUID);

    public void SetDeckOperatorByIndex(ZVM_DECK_TYPE eType, int deckIndex, long unitUID)
    {
        // Uid 0 passes without the ownership check, so that an operator can be taken off a deck.
        if (unitUID == 0 || IsHaveOperatorFromUID(unitUID))
        {
            GetDeckData(eType, deckIndex)?.SetOperatorUID(unitUID);
        }
    }

    public void SetDeckLeader(ZVMDeckIndex deckIndex, sbyte leaderSlotIndex)
    {
        if (deckIndex.m_eDeckType != ZVM_DECK_TYPE.NDT_NONE && GetDeckData(deckIndex) is { } deck)
        {
            deck.m_LeaderIndex = leaderSlotIndex;
        }
    }

    /// <summary>Only a full deck can defend.</summary>
    public bool SetPvpDefenceDeck(ZVMDeckData? deckData)
    {
        if (deckData is null || !deckData.CheckAllSlotFilled())
        {
            return false;
        }

        // The defence deck has a fixed place, index 0 of its set.
        GetDeckSet(ZVM_DECK_TYPE.NDT_PVP_DEFENCE).SetDeck(0, deckData);
        return true;
    }

    public void SetTrimDeck(int index, ZVMDeckData deckData) => GetDeckSet(ZVM_DECK_TYPE.NDT_TRIM).SetDeck(index, deckData);

    /// <summary>
    /// Goes through the decks of all types, because outside the normal decks one unit may stand in
    /// several. Only the slot is emptied; the leader index stays as it was.
    /// </summary>
    public void RemoveUnitInDeckByUnitUid(long unitUid)
    {
        foreach (var deck in deckSets.SelectMany(set => set.Values))
        {
            if (deck.HasUnitUid(unitUid, out var slot))
            {
                deck.m_listDeckUnitUID[slot] = 0;
            }
        }
    }

    /// <summary>Normal decks in the given state are free again.</summary>
    public void ResetDeckStateOf(ZVM_DECK_STATE targetState)
    {
        // Index() numbers the decks before the filter, so listeners get the deck's place in its
        // set: if decks 0 and 3 match, they hear 0 and 3, not 0 and 1.
        foreach (var (index, deck) in GetDeckList(ZVM_DECK_TYPE.NDT_NORMAL).Index().Where(one => one.Item.GetState() == targetState))
        {
            deck.SetState(ZVM_DECK_STATE.DECK_STATE_NORMAL);
            DeckUpdated(new(ZVM_DECK_TYPE.NDT_NORMAL, index), deck);
        }
    }

    public void DeckUpdated(ZVMDeckIndex deckIndex, ZVMDeckData? deckData)
    {
        if (deckData is not null)
        {
            dOnDeckUpdate?.Invoke(deckIndex, deckData);
        }
    }

    /// <summary>Adds empty decks up to the new count. Decks are never taken away.</summary>
    public void UnlockDeck(ZVM_DECK_TYPE eType, int newDeckSize)
    {
        if (eType == ZVM_DECK_TYPE.NDT_NONE)
        {
            Log.Error("Trying unlock nonexistent deck");
            return;
        }

        // Too large a request is cut down, not refused: 12 with a maximum of 10 logs an error and
        // still fills up to 10.
        if (newDeckSize > GetMaxDeckCount(eType))
        {
            Log.Error("Trying unlock beyond max size");
            newDeckSize = GetMaxDeckCount(eType);
        }

        // A size at or below the present count adds nothing. Types without a maximum were cut to 0
        // above, so they get no deck here.
        while (GetDeckCount(eType) < newDeckSize)
        {
            AddDeck(eType, new(eType));
        }
    }
}
