/*
 * Acknowledges a ship pick with a result code only, without the ship.
 */
namespace ClientPacket.Pvp;

[PacketId(ClientPacketId.kZVMPacket_DRAFT_PVP_PICK_SHIP_ACK)]
public sealed partial class ZVMPacket_DRAFT_PVP_PICK_SHIP_ACK : ISerializable
{
    public ZVM_ERROR_CODE errorCode;
}
