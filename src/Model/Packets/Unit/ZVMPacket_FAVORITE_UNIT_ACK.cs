/*
 * Answers a favourite change with the unit and the flag, so it can be applied without the request.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_FAVORITE_UNIT_ACK)]
public sealed partial class ZVMPacket_FAVORITE_UNIT_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
    public long unitUid;
    public bool isFavorite;
}
