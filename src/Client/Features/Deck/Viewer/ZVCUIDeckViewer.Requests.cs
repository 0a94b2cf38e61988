/*
 * Sends the player's deck edits, or answers them on the spot when the deck is edited offline. Each
 * method gives Request two actions: one that sends the packet and one that builds the matching
 * reply with AsyncDeckEdits and applies it through the lobby's packet handlers. Request runs at
 * most one of them, so a new kind of edit needs both.
 */
using static Veltrane.Client.AsyncDeckEdits;

namespace Veltrane.Client;

// With bUseAsyncDeckSetting nothing is sent: the screen makes up the reply that the server would give, and has it handled as one.
public sealed partial class ZVCUIDeckViewer
{
    /// <summary>
    /// Slots are cast to bytes on both ways, so they must lie within 0 to 255.
    /// </summary>
    public void Send_ZVMPacket_DECK_UNIT_SWAP_REQ(ZVMDeckIndex deckIndex, int slotFrom, int slotTo) =>
        Request(
            deckIndex,
            () => ZVCPacketSender.Send_ZVMPacket_DECK_UNIT_SWAP_REQ(deckIndex, (byte)slotFrom, (byte)slotTo),
            deck => ZVCPacketHandlersLobby.Apply(AsyncDeckUnitSwap(deckIndex, deck, (byte)slotFrom, (byte)slotTo))
        );

    public void Send_ZVMPacket_DECK_UNIT_SET_REQ(ZVMDeckIndex deckIndex, int slotIndex, long unitUID) =>
        Request(
            deckIndex,
            () => ZVCPacketSender.Send_ZVMPacket_DECK_UNIT_SET_REQ(deckIndex, (byte)slotIndex, unitUID),
            deck => ZVCPacketHandlersLobby.Apply(AsyncDeckUnitSet(deckIndex, deck, (byte)slotIndex, unitUID))
        );

    /// <summary>
    /// The reply needs no deck data, but Request still looks the deck up, so the offline edit is
    /// refused when the deck does not exist.
    /// </summary>
    public void Send_ZVMPacket_DECK_SHIP_SET_REQ(ZVMDeckIndex deckIndex, long shipUID) =>
        Request(
            deckIndex,
            () => ZVCPacketSender.Send_ZVMPacket_DECK_SHIP_SET_REQ(deckIndex, shipUID),
            _ => ZVCPacketHandlersLobby.Apply(AsyncDeckShipSet(deckIndex, shipUID))
        );

    public void Send_ZVMPacket_DECK_OPERATOR_SET_REQ(ZVMDeckIndex deckIndex, long operatorUID) =>
        Request(
            deckIndex,
            () => ZVCPacketSender.Send_ZVMPacket_DECK_OPERATOR_SET_REQ(deckIndex, operatorUID),
            _ => ZVCPacketHandlersLobby.Apply(AsyncDeckOperatorSet(deckIndex, operatorUID))
        );

    /// <summary>
    /// The leader's index is cast to a signed byte, unlike the slots, which leaves room for a
    /// negative index.
    /// </summary>
    public void Send_Packet_DECK_UNIT_SET_LEADER_REQ(ZVMDeckIndex deckIndex, int leaderIndex) =>
        Request(
            deckIndex,
            () => ZVCPacketSender.Send_Packet_DECK_UNIT_SET_LEADER_REQ(deckIndex, (sbyte)leaderIndex),
            _ => ZVCPacketHandlersLobby.Apply(AsyncDeckUnitSetLeader(deckIndex, (sbyte)leaderIndex))
        );

    public void Send_Packet_DECK_UNIT_AUTO_SET_REQ(ZVMDeckIndex deckIndex, List<long> unitUIDList, long shipUID, long operatorUID) =>
        Request(
            deckIndex,
            () => ZVCPacketSender.Send_Packet_DECK_UNIT_AUTO_SET_REQ(deckIndex, unitUIDList, shipUID, operatorUID),
            deck => ZVCPacketHandlersLobby.Apply(AsyncDeckUnitAutoSet(deckIndex, deck, unitUIDList, shipUID, operatorUID))
        );

    /// <summary>
    /// The deck is looked up only for an offline edit; a sent request does not depend on it.
    /// Without a deck neither action runs, and the edit ends with a log entry and no change.
    /// </summary>
    void Request(ZVMDeckIndex deckIndex, Action send, Action<ZVMDeckData> answer)
    {
        if (!m_ViewerOptions.bUseAsyncDeckSetting)
        {
            send();
        }
        else if (ZVMArmyData?.GetDeckData(deckIndex) is { } deck)
        {
            answer(deck);
        }
        else
        {
            Log.Error($"deckData가 없음.. 말이됨? - {deckIndex.m_eDeckType}, {deckIndex.m_iIndex}");
        }
    }
}
