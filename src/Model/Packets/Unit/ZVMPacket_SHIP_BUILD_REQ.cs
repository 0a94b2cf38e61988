/*
 * Builds a ship of the given id; no UID is sent, since the ship does not exist yet.
 */
namespace ClientPacket.Unit;

[PacketId(ClientPacketId.kZVMPacket_SHIP_BUILD_REQ)]
public sealed partial class ZVMPacket_SHIP_BUILD_REQ : ISerializable
{
    public int shipID;
}
