using static Veltrane.Model.ZVM_UNIT_TYPE;

namespace Veltrane.Client;

// What the player's choices do to the deck. A deck of the server changes only with the reply.
public sealed partial class ZVCUIDeckViewer
{
    /// <summary>Empties the units' slots and the ship; the operator stays.</summary>
    public void ClearDeck()
    {
        if (IsLocal)
        {
            ShowLocalDeck(ZVCLocalDeckDataManager.ClearDeck(LocalIndex), leaderIndex: -1);
        }
        else if (Deck.Record is { } deck)
        {
            Send_Packet_DECK_UNIT_AUTO_SET_REQ(m_SelectDeckIndex, deck.m_listDeckUnitUID.ConvertAll(static _ => 0L), 0, deck.m_OperatorUID);
        }
        else
        {
            return;
        }

        m_ViewerOptions.dOnChangeDeckUnit?.Invoke(m_SelectDeckIndex, 0);
    }

    /// <summary>Fills the empty slots, and the ship if there is none.</summary>
    public void AutoCompleteDeck()
    {
        if (Deck.ShipUid != 0 && !Deck.UnitUids.Contains(0))
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCStringTable.GetString("SI_DECK_FULL"));
        }

        if (IsLocal)
        {
            AutoCompleteLocalDeck();
        }
        else if (Deck.Record is { } deck)
        {
            var units = ZVCUnitSortSystem.MakeAutoCompleteDeck(ZVCScenManager.CurrentUserData(), m_SelectDeckIndex.m_eDeckType, deck);
            var ship = deck.m_ShipUID != 0 ? deck.m_ShipUID : StrongestShip(m_SelectDeckIndex.m_eDeckType);
            Send_Packet_DECK_UNIT_AUTO_SET_REQ(m_SelectDeckIndex, units, ship, deck.m_OperatorUID);
        }
    }

    public void OnRemoveUnit(ZVMUnitData? unitData)
    {
        if (NowScene == ZVM_SCEN_ID.NSI_GAUNTLET_MATCH_READY)
        {
            ZVCUIUnitSelectList.CheckInstanceAndClose();
        }

        // The player may have paged on to another unit of the deck.
        var slot = unitData is null ? m_SelectUnitSlotIndex : Deck.UnitUids.IndexOf(unitData.m_UnitUID);
        if (slot >= 0)
        {
            m_SelectUnitSlotIndex = slot;
            SetUnit(0);
        }
    }

    static long StrongestShip(ZVM_DECK_TYPE type)
    {
        var options = new ZVCUnitSortSystem.UnitListOptions
        {
            eDeckType = type,
            lstSortOption = [ZVCUnitSortSystem.eSortOption.Power_High, ZVCUnitSortSystem.eSortOption.UID_First],
            bDescending = true,
            bHideDeckedUnit = !Model.ZVMArmyData.IsAllowedSameUnitInMultipleDeck(type),
            bPushBackUnselectable = true,
        };
        return new ZVCShipSort(ZVCScenManager.CurrentUserData(), options).AutoSelect(null)?.m_UnitUID ?? 0;
    }

    /// <param name="unitDeckIndex">Where the chosen one stands now.</param>
    /// <param name="unitUID">0 empties the place.</param>
    void OnDeckUnitChangeClicked(ZVMDeckIndex unitDeckIndex, long unitUID, ZVM_UNIT_TYPE eType)
    {
        if (WhyNotFreeToLeave(unitDeckIndex) is { } reason)
        {
            Prompts.Tell(reason);
            return;
        }

        switch (eType)
        {
            case NUT_OPERATOR:
                ChooseOperator(unitUID);
                break;
            case NUT_SHIP when IsLocal:
                RegisterShipToLocalDeck(unitUID);
                break;
            case NUT_SHIP:
                Send_ZVMPacket_DECK_SHIP_SET_REQ(m_SelectDeckIndex, unitUID);
                break;
            case NUT_NORMAL when m_SelectUnitSlotIndex >= 0:
                ChooseUnit(unitDeckIndex, unitUID);
                break;
        }

        m_ViewerOptions.dOnChangeDeckUnit?.Invoke(m_SelectDeckIndex, unitUID);
    }

    string? WhyNotFreeToLeave(ZVMDeckIndex formerDeck) =>
        IsLocal || Model.ZVMArmyData.IsAllowedSameUnitInMultipleDeck(m_SelectDeckIndex.m_eDeckType)
            ? null
            : ZVMArmyData?.GetDeckData(formerDeck)?.m_DeckState switch
            {
                ZVM_DECK_STATE.DECK_STATE_DIVE => "SI_DP_DECK_BATCH_FAIL_STATE_DIVE",
                ZVM_DECK_STATE.DECK_STATE_WARFARE => "SI_DP_DECK_BATCH_FAIL_STATE_WARFARE",
                _ => null,
            };

    void ChooseOperator(long uid)
    {
        if (Deck.Operator is { } leaving && ZVCOperatorUtil.IsMyOperator(uid))
        {
            ZVCUIOperatorPopupChange.Instance?.Open(Deck.OnCards, leaving.uid, uid, () => SetOperator(uid));
        }
        else
        {
            SetOperator(uid);
        }
    }

    void ChooseUnit(ZVMDeckIndex formerDeck, long uid)
    {
        if (Deck.UnitAt(m_SelectUnitSlotIndex) is { } leaving && ZVMArmyData?.GetUnitFromUID(uid) is { } coming)
        {
            ZVCUIUnitSelectListChangePopup.Instance?.Open(
                leaving,
                Deck.OnCards,
                coming,
                formerDeck,
                () => SetUnit(uid),
                ShowsBans,
                ShowsBoosts
            );
        }
        else
        {
            SetUnit(uid);
        }
    }

    void SetUnit(long uid)
    {
        if (IsLocal)
        {
            RegisterUnitToLocalUnitDeck(uid);
        }
        else
        {
            Send_ZVMPacket_DECK_UNIT_SET_REQ(m_SelectDeckIndex, m_SelectUnitSlotIndex, uid);
        }
    }

    void SetOperator(long uid)
    {
        if (IsLocal)
        {
            RegisterOperatorToLocalOperatorDeck(uid);
        }
        else
        {
            Send_ZVMPacket_DECK_OPERATOR_SET_REQ(m_SelectDeckIndex, uid);
        }
    }

    void OnUnitDragEnd(int oldIndex, int newIndex)
    {
        if (Deck.UnitAt(oldIndex) is null && Deck.UnitAt(newIndex) is null)
        {
            ShowExchanged(m_SelectDeckIndex, oldIndex, newIndex);
        }
        else if (IsLocal)
        {
            ZVCLocalDeckDataManager.SwapSlotData(LocalIndex, oldIndex, newIndex);
            ShowSwap(m_SelectDeckIndex, oldIndex, newIndex, Deck.LeaderIndex);
        }
        else
        {
            Send_ZVMPacket_DECK_UNIT_SWAP_REQ(m_SelectDeckIndex, oldIndex, newIndex);
        }
    }

    void OnLeaderChange(ZVMUnitData? unitData)
    {
        if (IsLocal)
        {
            ShowNewLeader(m_SelectDeckIndex, ZVCLocalDeckDataManager.SetLeaderIndex(LocalIndex, m_SelectUnitSlotIndex));
        }
        else
        {
            Send_Packet_DECK_UNIT_SET_LEADER_REQ(m_SelectDeckIndex, m_SelectUnitSlotIndex);
        }
    }
}
