/*
 * Asks to refresh a charge-point item, identified by its item id.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ)]
public sealed partial class ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ : ISerializable
{
    public int itemId;
}
