/*
 * Shares the currently chosen deck index, separately from the ready request.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ)]
public sealed partial class ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ : ISerializable
{
    public ZVMDeckIndex deckIndex;
}
