/*
 * Answers a dive reset with a result code and the item spent, if any.
 */
namespace ClientPacket.Mode;

[PacketId(ClientPacketId.kZVMPacket_DIVE_RESET_ACK)]
public sealed partial class ZVMPacket_DIVE_RESET_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public ZVMItemMiscData? costItemData;
}
