/*
 * Answers a trim restore with a result code and the item spent, if any.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_TRIM_RESTORE_ACK)]
public sealed partial class ZVMPacket_TRIM_RESTORE_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMItemMiscData? costItemData;
}
