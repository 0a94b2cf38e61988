/*
 * Sets or clears a unit's favourite mark; it carries the wanted state, not a toggle.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_FAVORITE_UNIT_REQ)]
public sealed partial class ZVMPacket_FAVORITE_UNIT_REQ : ISerializable
{
    public long unitUid;
    public bool isFavorite;
}
