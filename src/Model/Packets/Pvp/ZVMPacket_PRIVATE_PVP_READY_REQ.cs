/*
 * Signals readiness and names the deck to use by its index.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_READY_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_READY_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
}
