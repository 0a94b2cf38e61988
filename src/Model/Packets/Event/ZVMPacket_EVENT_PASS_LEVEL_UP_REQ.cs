/*
 * Asks to raise the pass level; increaseLv starts at 1, so an untouched request asks for one
 * level.
 */
namespace ClientPacket.Event;

[PacketId(ClientPacketId.kZVMPacket_EVENT_PASS_LEVEL_UP_REQ)]
public sealed partial class ZVMPacket_EVENT_PASS_LEVEL_UP_REQ : ISerializable
{
    public int increaseLv = 1;
}
