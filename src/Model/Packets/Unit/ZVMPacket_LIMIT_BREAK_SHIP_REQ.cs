/*
 * Limit breaks shipUid by using up exactly one other ship, consumeShipUid.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_LIMIT_BREAK_SHIP_REQ)]
public sealed partial class ZVMPacket_LIMIT_BREAK_SHIP_REQ : ISerializable
{
    public long shipUid;
    public long consumeShipUid;
}
