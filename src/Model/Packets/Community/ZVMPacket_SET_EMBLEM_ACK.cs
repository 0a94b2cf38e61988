/*
 * Answers an emblem change with the slot, the item and its count.
 */
namespace ClientPacket.Community;

[PacketId(ClientPacketId.kZVMPacket_SET_EMBLEM_ACK)]
public sealed partial class ZVMPacket_SET_EMBLEM_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public sbyte index;
    public int itemId;
    public long count;
}
