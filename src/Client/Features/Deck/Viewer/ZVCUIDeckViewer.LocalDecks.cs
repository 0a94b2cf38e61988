namespace Veltrane.Client;

// Decks that the device keeps change at once. Storing them is up to the opener.
public sealed partial class ZVCUIDeckViewer
{
    int LocalIndex => m_SelectDeckIndex.m_iIndex;

    void RegisterUnitToLocalUnitDeck(long unitUId)
    {
        var slot = m_SelectUnitSlotIndex;
        ZVCLocalDeckDataManager.SetLocalUnitUId(LocalIndex, slot, unitUId, prohibitSameUnitId: true);
        var leader = ZVCLocalDeckDataManager.SetLeaderIndex(LocalIndex, Deck.LeaderIndex < 0 ? slot : Deck.LeaderIndex);
        RedrawSlots(m_SelectDeckIndex, each => each == slot);
        SelectDeckViewUnit(unitUId > 0 && ZVCLocalDeckDataManager.IsNextLocalSlotEmpty(LocalIndex, slot) ? slot + 1 : slot);
        SetLeader(m_SelectDeckIndex, leader);
        RefreshState();
        Speak(VOICE_TYPE.VT_SQUAD_ENTER, Deck.UnitAt(slot));
    }

    void RegisterOperatorToLocalOperatorDeck(long operatorUId)
    {
        ZVCLocalDeckDataManager.SetLocalOperatorUId(LocalIndex, operatorUId, prohibitSameUnitId: true);
        ShowNewOperator(operatorUId);
    }

    void RegisterShipToLocalDeck(long shipUId)
    {
        ZVCLocalDeckDataManager.SetLocalShipUId(LocalIndex, shipUId, prohibitSameUnitId: true);
        ShowNewShip(Deck.ShipUid);
    }

    void AutoCompleteLocalDeck()
    {
        var user = ZVCScenManager.CurrentUserData();
        var units = ZVCUnitSortSystem.MakeLocalAutoCompleteDeck(user, m_SelectDeckIndex, Deck.UnitUids, prohibitSameUnitId: true);
        var changed = ZVCLocalDeckDataManager.SetLocalAutoDeckUnitUId(LocalIndex, units);
        var ship = ZVCUnitSortSystem.LocalAutoSelectShip(user, m_SelectDeckIndex, Deck.ShipUid, prohibitSameUnitId: true);
        ZVCLocalDeckDataManager.SetLocalAutoDeckShipUId(LocalIndex, ship);
        ShowLocalDeck(changed, Math.Max(Deck.LeaderIndex, 0));
    }

    void ShowLocalDeck(List<bool> changed, int leaderIndex) =>
        ShowWholeDeck(m_SelectDeckIndex, changed.ElementAtOrDefault, ZVCLocalDeckDataManager.SetLeaderIndex(LocalIndex, leaderIndex));
}
