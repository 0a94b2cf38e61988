/*
 * Asks to remove several operators at once; despite the list's name, these are operator UIDs.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_OPERATOR_REMOVE_REQ)]
public sealed partial class ZVMPacket_OPERATOR_REMOVE_REQ : ISerializable
{
    public List<long> removeUnitUIDList = [];
}
