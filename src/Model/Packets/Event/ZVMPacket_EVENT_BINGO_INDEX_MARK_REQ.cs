/*
 * Asks to mark one chosen tile, by index, on an event's bingo board.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_BINGO_INDEX_MARK_REQ)]
public sealed partial class ZVMPacket_EVENT_BINGO_INDEX_MARK_REQ : ISerializable
{
    public int eventId;
    public int tileIndex;
}
