/*
 * Wraps the requests of a dive. The reset and the charge date carry no data, while giving up names
 * a deck and choosing an artifact names its id.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_DIVE_RESET_REQ() =>
        Send(new ZVMPacket_DIVE_RESET_REQ());

    public static void Send_ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_REQ() =>
        Send(new ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_REQ());

    public static void Send_ZVMPacket_DIVE_SUICIDE_REQ(byte deckIndex) =>
        Send(new ZVMPacket_DIVE_SUICIDE_REQ { selectDeckIndex = deckIndex });

    public static void Send_ZVMPacket_DIVE_SELECT_ARTIFACT_REQ(int artifactID) =>
        Send(new ZVMPacket_DIVE_SELECT_ARTIFACT_REQ { artifactID = artifactID });
}
