/*
 * Wraps each profile change in its packet and hands it to Send. Nothing is changed locally; the
 * ACK handlers in ZVCPacketHandlersLobby store the values once the server has accepted them.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ(string intro) =>
        Send(new ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ { intro = intro });

    public static void Send_ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_REQ(int unitID, int skinID) =>
        Send(new ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_REQ { mainCharId = unitID, mainCharSkinId = skinID });

    /// <summary>
    /// Sends the deck's index, not its contents.
    /// </summary>
    public static void Send_ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_REQ(ZVMDeckIndex deckIndex) =>
        Send(new ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_REQ { deckIndex = deckIndex });
}
