namespace Veltrane.LocalServer;

/// <summary>The player's squads. The replies tell just enough for the client to do the same to its own copy.</summary>
sealed class Decks : Feature
{
    const int LongestName = 20;

    public Decks(GameServer server)
        : base(server)
    {
        Edit<ZVMPacket_DECK_UNIT_SET_REQ>(SetUnit);
        Edit<ZVMPacket_DECK_UNIT_SWAP_REQ>(SwapUnits);
        Edit<ZVMPacket_DECK_UNIT_SET_LEADER_REQ>(SetLeader);
        Edit<ZVMPacket_DECK_UNIT_AUTO_SET_REQ>(SetAll);
        Edit<ZVMPacket_DECK_SHIP_SET_REQ>(SetShip);
        Edit<ZVMPacket_DECK_OPERATOR_SET_REQ>(SetOperator);
        Change<ZVMPacket_DECK_NAME_UPDATE_REQ>(Rename);
        Change<ZVMPacket_DECK_UNLOCK_REQ>(Unlock);
    }

    /// <summary>Changes a squad, and shows it to a friend who may be looking at it before a match.</summary>
    void Edit<TRequest>(Func<Player, TRequest, ISerializable> edit)
        where TRequest : ISerializable =>
        Change<TRequest>(
            (player, request) =>
            {
                var reply = edit(player, request);
                Server.Feature<FriendlyLobbies>().ShowSquad(player);
                return reply;
            }
        );

    static ZVMPacket_DECK_UNIT_SET_ACK SetUnit(Player player, ZVMPacket_DECK_UNIT_SET_REQ request)
    {
        var army = player.User.m_ArmyData;
        var deck = Open(army, request.deckIndex);
        var leader = deck.GetLeaderUnitUID();
        CheckSlot(deck, request.slotIndex);
        CheckUnit(army, request.unitUID);

        var reply = new ZVMPacket_DECK_UNIT_SET_ACK
        {
            deckIndex = request.deckIndex,
            slotIndex = request.slotIndex,
            slotUnitUID = request.unitUID,
        };
        if (
            request.unitUID != 0
            && FindOld(army, request.deckIndex, request.unitUID, out reply.oldDeckIndex, out reply.oldSlotIndex) is { } old
        )
        {
            var oldLeader = old.GetLeaderUnitUID();
            old.m_listDeckUnitUID[reply.oldSlotIndex] = 0;
            KeepLeader(old, oldLeader);
            reply.oldLeaderSlotIndex = old.m_LeaderIndex;
        }

        deck.SetUnitUID(request.slotIndex, request.unitUID);
        CheckDuplicates(army, deck);
        KeepLeader(deck, leader);
        reply.leaderSlotIndex = deck.m_LeaderIndex;
        return reply;
    }

    static ZVMPacket_DECK_UNIT_SWAP_ACK SwapUnits(Player player, ZVMPacket_DECK_UNIT_SWAP_REQ request)
    {
        var deck = Open(player.User.m_ArmyData, request.deckIndex);
        CheckSlot(deck, request.slotIndexFrom);
        CheckSlot(deck, request.slotIndexTo);
        var leader = deck.GetLeaderUnitUID();
        var units = deck.m_listDeckUnitUID;
        (units[request.slotIndexFrom], units[request.slotIndexTo]) = (units[request.slotIndexTo], units[request.slotIndexFrom]);
        KeepLeader(deck, leader);
        return new()
        {
            deckIndex = request.deckIndex,
            leaderSlotIndex = deck.m_LeaderIndex,
            slotIndexFrom = request.slotIndexFrom,
            slotIndexTo = request.slotIndexTo,
            slotUnitUIDFrom = units[request.slotIndexFrom],
            slotUnitUIDTo = units[request.slotIndexTo],
        };
    }

    static ZVMPacket_DECK_UNIT_SET_LEADER_ACK SetLeader(Player player, ZVMPacket_DECK_UNIT_SET_LEADER_REQ request)
    {
        var deck = Open(player.User.m_ArmyData, request.deckIndex);
        if (request.leaderSlotIndex < 0 || deck.m_listDeckUnitUID.ElementAtOrDefault(request.leaderSlotIndex) == 0)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID);
        }

        deck.m_LeaderIndex = request.leaderSlotIndex;
        return new() { deckIndex = request.deckIndex, leaderSlotIndex = request.leaderSlotIndex };
    }

    /// <summary>Fills a whole deck. Its units may not come from other decks, as the reply has no room for those.</summary>
    static ZVMPacket_DECK_UNIT_AUTO_SET_ACK SetAll(Player player, ZVMPacket_DECK_UNIT_AUTO_SET_REQ request)
    {
        var army = player.User.m_ArmyData;
        var deck = Open(army, request.deckIndex);
        var leader = deck.GetLeaderUnitUID();
        if (
            request.unitUIDList.Count != deck.m_listDeckUnitUID.Count
            || request.unitUIDList.Where(static uid => uid != 0).CountBy(static uid => uid).Any(static one => one.Value > 1)
        )
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID);
        }

        deck.Clear();
        CheckShip(army, request.shipUID);
        CheckOperator(army, request.operatorUid);
        CheckFree(army.GetShipDeckIndex(request.deckIndex.m_eDeckType, request.shipUID), request.deckIndex, request.shipUID);
        CheckFree(army.GetOperatorDeckIndex(request.deckIndex.m_eDeckType, request.operatorUid), request.deckIndex, request.operatorUid);
        foreach (var uid in request.unitUIDList)
        {
            CheckUnit(army, uid);
            CheckFree(army.GetDeckIndexByUnitUID(request.deckIndex.m_eDeckType, uid), request.deckIndex, uid);
        }

        deck.m_ShipUID = request.shipUID;
        deck.m_OperatorUID = request.operatorUid;
        deck.m_listDeckUnitUID = [.. request.unitUIDList];
        CheckDuplicates(army, deck);
        KeepLeader(deck, leader);
        return new() { deckIndex = request.deckIndex, deckData = deck };
    }

    static ZVMPacket_DECK_SHIP_SET_ACK SetShip(Player player, ZVMPacket_DECK_SHIP_SET_REQ request)
    {
        var army = player.User.m_ArmyData;
        var deck = Open(army, request.deckIndex);
        CheckShip(army, request.shipUID);
        var old = OldDeck(army.GetShipDeckIndex(request.deckIndex.m_eDeckType, request.shipUID), request.deckIndex, request.shipUID);
        if (old != ZVMDeckIndex.None)
        {
            Open(army, old).m_ShipUID = 0;
        }

        deck.m_ShipUID = request.shipUID;
        return new()
        {
            deckIndex = request.deckIndex,
            oldDeckIndex = old,
            shipUID = request.shipUID,
        };
    }

    static ZVMPacket_DECK_OPERATOR_SET_ACK SetOperator(Player player, ZVMPacket_DECK_OPERATOR_SET_REQ request)
    {
        var army = player.User.m_ArmyData;
        var deck = Open(army, request.deckIndex);
        CheckOperator(army, request.operatorUid);
        var old = OldDeck(
            army.GetOperatorDeckIndex(request.deckIndex.m_eDeckType, request.operatorUid),
            request.deckIndex,
            request.operatorUid
        );
        if (old != ZVMDeckIndex.None)
        {
            Open(army, old).m_OperatorUID = 0;
        }

        deck.m_OperatorUID = request.operatorUid;
        return new()
        {
            deckIndex = request.deckIndex,
            oldDeckIndex = old,
            operatorUid = request.operatorUid,
        };
    }

    static ZVMPacket_DECK_NAME_UPDATE_ACK Rename(Player player, ZVMPacket_DECK_NAME_UPDATE_REQ request)
    {
        var name = request.name ?? "";
        if (name.Length > LongestName)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_DECK_NAME_INVALID);
        }

        var deck =
            player.User.m_ArmyData.GetDeckData(request.deckIndex) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID);
        deck.m_DeckName = name;
        return new() { deckIndex = request.deckIndex, name = name };
    }

    static ZVMPacket_DECK_UNLOCK_ACK Unlock(Player player, ZVMPacket_DECK_UNLOCK_REQ request)
    {
        var army = player.User.m_ArmyData;
        var count = army.GetDeckCount(request.deckType) + 1;
        if (count > army.GetMaxDeckCount(request.deckType))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_NPT_DECK_UNLOCK_ACK_ALREADY_MAX);
        }

        var left = player.Pay(ZVMMain.IMI_QUARTZ, ZVMMain.CASH_COST_UNLOCK_ARMY_SLOT);
        army.UnlockDeck(request.deckType, count);
        return new()
        {
            deckType = request.deckType,
            unlockedDeckSize = (byte)count,
            costItemData = left,
        };
    }

    /// <summary>A deck that may be changed.</summary>
    static ZVMDeckData Open(ZVMArmyData army, ZVMDeckIndex index) =>
        army.CanModifyOrPlayDeck(index) is var code && code != ZVM_ERROR_CODE.NEC_OK
            ? throw new RefusedException(code)
            : army.GetDeckData(index)!;

    /// <summary>Where the unit stands, if it has to leave there.</summary>
    static ZVMDeckData? FindOld(ZVMArmyData army, ZVMDeckIndex target, long unitUid, out ZVMDeckIndex index, out sbyte slot)
    {
        index = ZVMDeckIndex.None;
        slot = 0;
        if (Open(army, target).HasUnitUid(unitUid, out var place))
        {
            index = target;
            slot = (sbyte)place;
        }
        else if (!ZVMArmyData.IsAllowedSameUnitInMultipleDeck(target.m_eDeckType))
        {
            army.GetUnitDeckPosition(target.m_eDeckType, unitUid, out index, out slot);
        }

        return index == ZVMDeckIndex.None ? null : Open(army, index);
    }

    static ZVMDeckIndex OldDeck(ZVMDeckIndex found, ZVMDeckIndex target, long uid) =>
        uid == 0 || found == target || ZVMArmyData.IsAllowedSameUnitInMultipleDeck(target.m_eDeckType) ? ZVMDeckIndex.None : found;

    static void CheckFree(ZVMDeckIndex found, ZVMDeckIndex target, long uid)
    {
        if (OldDeck(found, target, uid) != ZVMDeckIndex.None)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_DECK_ALREADY_USE);
        }
    }

    /// <summary>The leader stays the same unit; if it has gone, the first one leads.</summary>
    static void KeepLeader(ZVMDeckData deck, long leaderUid) =>
        deck.m_LeaderIndex = (sbyte)(
            leaderUid != 0 && deck.HasUnitUid(leaderUid, out var slot) ? slot : deck.m_listDeckUnitUID.FindIndex(static uid => uid != 0)
        );

    static void CheckSlot(ZVMDeckData deck, byte slot)
    {
        if (!deck.IsValidSlotIndex(slot))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID);
        }
    }

    // Uid 0 empties a place.
    static void CheckUnit(ZVMArmyData army, long uid)
    {
        if (uid != 0 && army.GetUnitFromUID(uid) is not { isSeized: false })
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_DECK_UNIT_INVALID);
        }
    }

    static void CheckShip(ZVMArmyData army, long uid)
    {
        if (uid != 0 && army.GetShipFromUID(uid) is not { isSeized: false })
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_NPT_DECK_SHIP_SET_ACK_NOT_SHIP);
        }
    }

    static void CheckOperator(ZVMArmyData army, long uid)
    {
        if (uid != 0 && !army.IsHaveOperatorFromUID(uid))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_OPERATOR_INVALID_UNIT_UID);
        }
    }

    static void CheckDuplicates(ZVMArmyData army, ZVMDeckData deck)
    {
        if (deck.CheckHasDuplicateUnit(army))
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_NPT_DECK_UNIT_SET_ACK_DUPLICATE_UNIT);
        }
    }
}
