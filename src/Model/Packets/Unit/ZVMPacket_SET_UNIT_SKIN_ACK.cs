/*
 * Answers a skin change with the unit and its skin, so it can be applied without the request.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SET_UNIT_SKIN_ACK)]
public sealed partial class ZVMPacket_SET_UNIT_SKIN_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUID;
    public int skinID;
}
