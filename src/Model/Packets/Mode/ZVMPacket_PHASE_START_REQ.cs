/*
 * Asks to start a phase stage with a deck index and, optionally, event deck data.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_PHASE_START_REQ)]
public sealed partial class ZVMPacket_PHASE_START_REQ : ISerializable
{
    public int stageId;
    public ZVMDeckIndex deckIndex;
    public ZVMEventDeckData? eventDeckData;
}
