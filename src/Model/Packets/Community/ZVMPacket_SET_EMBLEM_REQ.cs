/*
 * Asks to place an item in an emblem slot, indexed by sbyte.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_SET_EMBLEM_REQ)]
public sealed partial class ZVMPacket_SET_EMBLEM_REQ : ISerializable
{
    public sbyte index;
    public int itemId;
}
