/*
 * Answers a unit enhancement with the unit's stat experience and the units used up, which the
 * client can then remove; the cost is a single item.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_ENHANCE_UNIT_ACK)]
public sealed partial class ZVMPacket_ENHANCE_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public List<int> statExpList = [];
    public List<long> consumeUnitUIDList = [];
    public ZVMItemMiscData? costItemData;
}
