/*
 * Enhances unitUID by using up the units in consumeUnitUIDList.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_ENHANCE_UNIT_REQ)]
public sealed partial class ZVMPacket_ENHANCE_UNIT_REQ : ISerializable
{
    public long unitUID;
    public List<long> consumeUnitUIDList = [];
}
