/*
 * Checks that deck changes made over a connection leave client and server with the same decks. The
 * first test keeps the army received at its join, applies each reply to it by hand, and compares
 * it with what a second connection receives. The second sends bad requests and expects that second
 * view to equal the first. SetUnit holds the client's rule for a moved unit: empty the old place
 * named in the reply, then fill the new one.
 */
namespace Veltrane.LocalServer.Tests;

public class DeckTests
{
    static readonly ZVMDeckIndex first = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);
    /// <summary>
    /// Usable in the first test after the unlock; in the second test, which unlocks nothing, a
    /// change to it is refused.
    /// </summary>
    static readonly ZVMDeckIndex second = new(ZVM_DECK_TYPE.NDT_NORMAL, 1);

    /// <summary>A client knows of its decks only what the replies say, so after any changes both must have the same.</summary>
    [Fact]
    public async Task Replies_keep_the_clients_decks_the_same()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        // The client's own copy. From here on it is changed with values from replies, so a wrong
        // or missing field in one shows at the end.
        var army = (await client.Join((await client.Login()).accessToken)).userData!.m_ArmyData;
        var unlocked = await client.Ask<ZVMPacket_DECK_UNLOCK_ACK>(new ZVMPacket_DECK_UNLOCK_REQ { deckType = ZVM_DECK_TYPE.NDT_NORMAL });
        army.UnlockDeck(unlocked.deckType, unlocked.unlockedDeckSize);
        var deck = army.GetDeckData(first)!;
        // A unit outside the first deck, so placing it later has no old place to clear.
        var reserve = army.m_dicMyUnit.Keys.Except(deck.m_listDeckUnitUID).First();

        // Takes units out of the first deck, leaving its slots 0 and 3 empty, so the replies must
        // name an old deck.
        await SetUnit(client, army, second, 5, deck.m_listDeckUnitUID[0]);
        await SetUnit(client, army, second, 2, deck.m_listDeckUnitUID[3]);
        // Moves the unit from slot 5 to slot 7, so the old and the new deck are the same.
        await SetUnit(client, army, second, 7, army.GetDeckData(second)!.m_listDeckUnitUID[5]);
        await SetUnit(client, army, first, 0, reserve);
        // A uid of 0 empties the slot.
        await SetUnit(client, army, first, 1, 0);
        var swap = await client.Ask<ZVMPacket_DECK_UNIT_SWAP_ACK>(
            new ZVMPacket_DECK_UNIT_SWAP_REQ
            {
                deckIndex = first,
                slotIndexFrom = 2,
                slotIndexTo = 0,
            }
        );
        deck.m_LeaderIndex = swap.leaderSlotIndex;
        // The reply gives the slots as they are after the swap: From is what now lies in slot 2,
        // To what lies in slot 0.
        deck.m_listDeckUnitUID[2] = swap.slotUnitUIDFrom;
        deck.m_listDeckUnitUID[0] = swap.slotUnitUIDTo;
        var ship = await client.Ask<ZVMPacket_DECK_SHIP_SET_ACK>(
            new ZVMPacket_DECK_SHIP_SET_REQ { deckIndex = second, shipUID = deck.m_ShipUID }
        );
        // The ship comes from the first deck. The old deck is cleared before the new one is set;
        // the other way round, a ship set again in its own deck would be lost.
        army.GetDeckData(ship.oldDeckIndex)!.m_ShipUID = 0;
        army.GetDeckData(ship.deckIndex)!.m_ShipUID = ship.shipUID;

        using var again = server.Connect();
        var kept = (await again.Join((await again.Login()).accessToken)).userData!.m_ArmyData;
        Assert.Equal(kept.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).ToBase64(), army.GetDeckSet(ZVM_DECK_TYPE.NDT_NORMAL).ToBase64());
    }

    [Fact]
    public async Task Refused_change_leaves_the_deck_as_it_was()
    {
        using var server = new RunningServer();
        using var client = server.Connect();
        var army = (await client.Join((await client.Login()).accessToken)).userData!.m_ArmyData;
        var deck = army.GetDeckData(first)!;
        var units = deck.m_listDeckUnitUID;
        // A copy, so that the doubled unit doesn't get into the army compared at the end.
        var twice = units.ToList();
        twice[1] = twice[0];
        // Slot 8 is one past slot 7, the highest that the other test fills. The ship request names
        // a unit's uid, and the auto request has the same unit in slots 0 and 1.
        ISerializable[] requests =
        [
            new ZVMPacket_DECK_UNIT_SET_REQ
            {
                deckIndex = first,
                slotIndex = 0,
                unitUID = 12345,
            },
            new ZVMPacket_DECK_UNIT_SET_REQ
            {
                deckIndex = first,
                slotIndex = 8,
                unitUID = units[0],
            },
            new ZVMPacket_DECK_UNIT_SET_REQ
            {
                deckIndex = second,
                slotIndex = 0,
                unitUID = units[0],
            },
            new ZVMPacket_DECK_UNIT_SWAP_REQ
            {
                deckIndex = first,
                slotIndexFrom = 0,
                slotIndexTo = 200,
            },
            new ZVMPacket_DECK_UNIT_SET_LEADER_REQ { deckIndex = first, leaderSlotIndex = -3 },
            new ZVMPacket_DECK_UNIT_AUTO_SET_REQ
            {
                deckIndex = first,
                unitUIDList = twice,
                shipUID = deck.m_ShipUID,
            },
            new ZVMPacket_DECK_SHIP_SET_REQ { deckIndex = first, shipUID = units[0] },
            new ZVMPacket_DECK_UNLOCK_REQ { deckType = ZVM_DECK_TYPE.NDT_NONE },
        ];
        foreach (var request in requests)
        {
            // The requests have different reply types, so the answer is read with Next and its
            // errorCode by reflection.
            client.Send(request);
            var reply = (await client.Next())!;
            Assert.NotEqual(ZVM_ERROR_CODE.NEC_OK, reply.GetType().GetField("errorCode")!.GetValue(reply));
        }

        using var again = server.Connect();
        var kept = (await again.Join((await again.Login()).accessToken)).userData!.m_ArmyData;
        // Compares the whole army, not just the decks, so a side effect on units or ships would
        // show too.
        Assert.Equal(army.ToBase64(), kept.ToBase64());
    }

    static async Task SetUnit(TestClient client, ZVMArmyData army, ZVMDeckIndex index, byte slot, long unitUid)
    {
        var reply = await client.Ask<ZVMPacket_DECK_UNIT_SET_ACK>(
            new ZVMPacket_DECK_UNIT_SET_REQ
            {
                deckIndex = index,
                slotIndex = slot,
                unitUID = unitUid,
            }
        );
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, reply.errorCode);
        // None means that the unit stood in no deck, so there is nothing to clear.
        if (reply.oldDeckIndex != ZVMDeckIndex.None)
        {
            army.SetDeckUnitByIndex(reply.oldDeckIndex, (byte)reply.oldSlotIndex, 0);
            army.SetDeckLeader(reply.oldDeckIndex, reply.oldLeaderSlotIndex);
        }

        // Written after the old place: when both are in one deck, the new slot and the new leader
        // must be the values that stay.
        army.SetDeckUnitByIndex(reply.deckIndex, reply.slotIndex, reply.slotUnitUID);
        army.SetDeckLeader(reply.deckIndex, reply.leaderSlotIndex);
    }
}
