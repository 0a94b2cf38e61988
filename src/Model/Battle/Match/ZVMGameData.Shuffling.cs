/*
 * Deals each team's unit ids into its deck, at random or in list order. TakeCards empties the
 * slots and copies the ids into the scratch list, Place fills the slots and sends the surplus to
 * the waiting line, and TakeNext moves the front of that line into the next position. With eight
 * units and four slots, four ids land in slots, one becomes next and three wait. Both teams use
 * the same scratch list, so one deal must finish before another begins.
 */
namespace Veltrane.Model;

// Lays out the decks for the battle: the slots first, then the next unit, then the waiting line.
public sealed partial class ZVMGameData
{
    public void ShuffleDeck()
    {
        ShuffleDeck(m_ZVMGameTeamDataA);
        ShuffleDeck(m_ZVMGameTeamDataB);
    }

    public void ShuffleDeckForOnlyTeamA()
    {
        ShuffleDeck(m_ZVMGameTeamDataA);
        DoNotShuffleDeck(m_ZVMGameTeamDataB);
    }

    public void ShuffleDeckForOnlyTeamB()
    {
        DoNotShuffleDeck(m_ZVMGameTeamDataA);
        ShuffleDeck(m_ZVMGameTeamDataB);
    }

    public void DoNotShuffleDeck()
    {
        DoNotShuffleDeck(m_ZVMGameTeamDataA);
        DoNotShuffleDeck(m_ZVMGameTeamDataB);
    }

    /// <summary>The leader comes first.</summary>
    public void ShuffleDeck(ZVMGameTeamData cZVMGameTeamData)
    {
        var deck = cZVMGameTeamData.m_DeckData;
        deck.ClearListUnitDeckUsed();
        TakeCards(cZVMGameTeamData);
        var slot = 0;
        // Remove also tells whether the leader is in the list. If it is not, slot stays 0 and the
        // first random draw takes the front slot.
        if (m_listUnitDeckTemp.Remove(cZVMGameTeamData.m_LeaderUnitUID))
        {
            Place(deck, slot++, cZVMGameTeamData.m_LeaderUnitUID);
        }

        while (m_listUnitDeckTemp.Count > 0)
        {
            // Drawing without putting back: the id is read before RemoveAt shifts the list, and
            // its removal keeps it from being dealt twice.
            var drawn = ZVMRandom.Range(0, m_listUnitDeckTemp.Count);
            Place(deck, slot++, m_listUnitDeckTemp[drawn]);
            m_listUnitDeckTemp.RemoveAt(drawn);
        }

        TakeNext(deck);
    }

    /// <summary>In the order of the deck.</summary>
    public void DoNotShuffleDeck(ZVMGameTeamData cZVMGameTeamData)
    {
        var deck = cZVMGameTeamData.m_DeckData;
        TakeCards(cZVMGameTeamData);
        for (var slot = 0; slot < m_listUnitDeckTemp.Count; slot++)
        {
            Place(deck, slot, m_listUnitDeckTemp[slot]);
        }

        m_listUnitDeckTemp.Clear();
        TakeNext(deck);
    }

    /// <summary>
    /// Slots fill by index. Once the index reaches the slot count, ids are appended, so the waiting
    /// line keeps the order of the deal.
    /// </summary>
    static void Place(ZVMGameTeamDeckData deck, int slot, long unitUID)
    {
        if (slot < deck.GetListUnitDeckCount())
        {
            deck.SetListUnitDeck(slot, unitUID);
        }
        else
        {
            deck.AddListUnitDeckUsed(unitUID);
        }
    }

    static void TakeNext(ZVMGameTeamDeckData deck)
    {
        if (deck.GetListUnitDeckUsedCount() == 0)
        {
            return;
        }

        deck.SetNextDeck(deck.GetListUnitDeckUsed(0));
        deck.RemoveAtListUnitDeckUsed(0);
    }

    void TakeCards(ZVMGameTeamData team)
    {
        // Slots that get no unit must read 0: with three units and four slots, the last stays 0.
        for (var slot = 0; slot < team.m_DeckData.GetListUnitDeckCount(); slot++)
        {
            team.m_DeckData.SetListUnitDeck(slot, 0);
        }

        m_listUnitDeckTemp.Clear();
        foreach (var unit in team.m_listUnitData)
        {
            m_listUnitDeckTemp.Add(unit.m_UnitUID);
        }
    }
}
