/*
 * Exchanges pieces of the given item for units, count setting how many.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ)]
public sealed partial class ZVMPacket_EXCHANGE_PIECE_TO_UNIT_REQ : ISerializable
{
    public int itemId;
    public int count;
}
