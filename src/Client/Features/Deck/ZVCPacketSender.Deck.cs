/*
 * Packs deck edits into requests and hands them to Send. No deck is changed here; that happens
 * when the matching answer reaches ZVCPacketHandlersLobby. Values go out as given, apart from a
 * missing unit list, which stops the request, and a name, which is tidied first.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_DECK_UNIT_SWAP_REQ(ZVMDeckIndex deckIndex, byte slotFrom, byte slotTo) =>
        Send(
            new ZVMPacket_DECK_UNIT_SWAP_REQ
            {
                deckIndex = deckIndex,
                slotIndexFrom = slotFrom,
                slotIndexTo = slotTo,
            }
        );

    public static void Send_ZVMPacket_DECK_UNLOCK_REQ(ZVM_DECK_TYPE eType) => Send(new ZVMPacket_DECK_UNLOCK_REQ { deckType = eType });

    public static void Send_ZVMPacket_DECK_UNIT_SET_REQ(ZVMDeckIndex deckIndex, byte slotIndex, long unitUID) =>
        Send(
            new ZVMPacket_DECK_UNIT_SET_REQ
            {
                deckIndex = deckIndex,
                slotIndex = slotIndex,
                unitUID = unitUID,
            }
        );

    public static void Send_ZVMPacket_DECK_SHIP_SET_REQ(ZVMDeckIndex deckIndex, long shipUID) =>
        Send(new ZVMPacket_DECK_SHIP_SET_REQ { deckIndex = deckIndex, shipUID = shipUID });

    /// <summary>
    /// The leader's index is signed, unlike the slot numbers of the other requests, so it can also
    /// carry a negative value.
    /// </summary>
    public static void Send_Packet_DECK_UNIT_SET_LEADER_REQ(ZVMDeckIndex deckIndex, sbyte leaderIndex) =>
        Send(new ZVMPacket_DECK_UNIT_SET_LEADER_REQ { deckIndex = deckIndex, leaderSlotIndex = leaderIndex });

    public static void Send_ZVMPacket_DECK_OPERATOR_SET_REQ(ZVMDeckIndex deckIdx, long operatorUID) =>
        Send(new ZVMPacket_DECK_OPERATOR_SET_REQ { deckIndex = deckIdx, operatorUid = operatorUID }, NOWBT_INVALID);

    /// <summary>
    /// A null list sends nothing at all, not even the ship and operator; an empty list is sent.
    /// </summary>
    public static void Send_Packet_DECK_UNIT_AUTO_SET_REQ(ZVMDeckIndex deckIndex, List<long>? unitUIDList, long shipUID, long operatorUID)
    {
        if (unitUIDList == null)
        {
            return;
        }

        Send(
            new ZVMPacket_DECK_UNIT_AUTO_SET_REQ
            {
                deckIndex = deckIndex,
                unitUIDList = unitUIDList,
                shipUID = shipUID,
                operatorUid = operatorUID,
            }
        );
    }

    /// <summary>
    /// Line breaks inside the name vanish without a space in their place, so "My\r\nDeck" becomes
    /// "MyDeck". The name must not be null.
    /// </summary>
    public static void Send_ZVMPacket_DECK_NAME_UPDATE_REQ(ZVMDeckIndex deckIndex, string name) =>
        Send(new ZVMPacket_DECK_NAME_UPDATE_REQ { deckIndex = deckIndex, name = name.Trim().Replace("\r", "").Replace("\n", "") });
}
