/*
 * Requests the start of a phase run, with either a regular deck or an event deck.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_PHASE_START_REQ(int stageId, ZVMDeckIndex deckIndex) =>
        Send(new ZVMPacket_PHASE_START_REQ { stageId = stageId, deckIndex = deckIndex });

    /// <summary>
    /// The deck index is None here, as the units come from eventDeckData.
    /// </summary>
    public static void Send_ZVMPacket_PHASE_START_REQ(int stageId, ZVMEventDeckData eventDeckData) =>
        Send(
            new ZVMPacket_PHASE_START_REQ
            {
                stageId = stageId,
                deckIndex = ZVMDeckIndex.None,
                eventDeckData = eventDeckData,
            }
        );
}
