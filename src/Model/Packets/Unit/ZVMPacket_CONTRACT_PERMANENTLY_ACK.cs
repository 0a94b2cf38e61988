/*
 * Answers a permanent contract for one unit, with the cost item null until set.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_CONTRACT_PERMANENTLY_ACK)]
public sealed partial class ZVMPacket_CONTRACT_PERMANENTLY_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public ZVMItemMiscData? costItemData;
}
