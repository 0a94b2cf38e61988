/*
 * Acknowledges a deck-index sync with a result code, without repeating the index.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_ACK)]
public sealed partial class ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
