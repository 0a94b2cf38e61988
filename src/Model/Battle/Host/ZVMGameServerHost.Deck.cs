/*
 * Replaces a played card in the hand. UseDeck puts the card on the used pile or in the tomb, moves
 * the next card into the free slot, lets TakeFirstUsed refill from the pile, and reports the
 * changes through SyncDeckChange. The order matters: the card joins the pile before the refill, so
 * it can come back itself when nothing else waits.
 */
namespace Veltrane.Model;

// The cards in hand.
public abstract partial class ZVMGameServerHost
{
    /// <summary>Takes the unit out of its slot; gives the id that stands there now.</summary>
    public long UseDeck(ZVMGameTeamData cZVMGameTeamData, long unitUID)
    {
        var deck = cZVMGameTeamData.m_DeckData;
        var slot = FindSlot(deck, unitUID);
        if (slot < 0)
        {
            return 0;
        }

        var reused = CanReuseDeck;
        if (reused)
        {
            deck.AddListUnitDeckUsed(unitUID);
        }
        else
        {
            deck.AddListUnitDeckTomb(unitUID);
        }

        // With card 7 played, 9 next and 5 on the pile, the slot gets 9, the next card becomes 5
        // and 7 stays on the pile.
        deck.SetListUnitDeck(slot, deck.GetNextDeck());
        deck.SetNextDeck(0);
        var returned = TakeFirstUsed(deck, slot);

        var now = deck.GetListUnitDeck(slot);
        // A card that went through the pile straight back into its slot leaves the pile as it was,
        // so neither an addition nor a removal is reported; -1 stands for no change.
        var cameBack = now == unitUID;
        SyncDeckChange(
            cZVMGameTeamData.m_eZVM_TEAM_TYPE,
            slot,
            now,
            reused && !cameBack ? unitUID : -1,
            cameBack ? -1 : returned,
            reused ? -1 : unitUID,
            deck.GetAutoRespawnIndex(),
            deck.GetNextDeck()
        );
        return now;
    }

    /// <summary>
    /// Raids use up their cards. Elsewhere cards are reused unless the dungeon forbids it; without
    /// a dungeon templet they are reused.
    /// </summary>
    bool CanReuseDeck =>
        m_ZVMGameData!.m_ZVM_GAME_TYPE is not (ZVM_GAME_TYPE.NGT_RAID or ZVM_GAME_TYPE.NGT_RAID_SOLO)
        && m_ZVMDungeonTemplet?.m_DungeonTempletBase.m_bDeckReuse != false;

    static int FindSlot(ZVMGameTeamDeckData deck, long unitUID)
    {
        for (var slot = 0; slot < deck.GetListUnitDeckCount(); slot++)
        {
            if (deck.GetListUnitDeck(slot) == unitUID)
            {
                return slot;
            }
        }

        return -1;
    }

    /// <summary>Into the slot if it is still empty, else next in line. Gives its old place in the line, or -1: nobody waits.</summary>
    static int TakeFirstUsed(ZVMGameTeamDeckData deck, int slot)
    {
        var count = deck.GetListUnitDeckUsedCount();
        for (var index = 0; index < count; index++)
        {
            var unitUID = deck.GetListUnitDeckUsed(index);
            // Entries without a positive id are skipped but keep their place, so the index
            // returned is a position in the full pile.
            if (unitUID <= 0)
            {
                continue;
            }

            if (deck.GetListUnitDeck(slot) == 0)
            {
                deck.SetListUnitDeck(slot, unitUID);
            }
            else
            {
                deck.SetNextDeck(unitUID);
            }

            deck.RemoveAtListUnitDeckUsed(index);
            return index;
        }

        return -1;
    }
}
