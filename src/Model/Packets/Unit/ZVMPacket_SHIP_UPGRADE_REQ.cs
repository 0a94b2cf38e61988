/*
 * Upgrades an owned ship, given by UID, into the ship of id nextShipID.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_UPGRADE_REQ)]
public sealed partial class ZVMPacket_SHIP_UPGRADE_REQ : ISerializable
{
    public long shipUID;
    public int nextShipID;
}
