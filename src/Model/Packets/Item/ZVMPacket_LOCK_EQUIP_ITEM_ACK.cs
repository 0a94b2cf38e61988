/*
 * Answers a lock change by repeating the item uid and lock flag beside a result code.
 */
namespace ClientPacket.Item;

[PacketId(ClientPacketId.kZVMPacket_LOCK_EQUIP_ITEM_ACK)]
public sealed partial class ZVMPacket_LOCK_EQUIP_ITEM_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long equipItemUID;
    public bool isLock;
}
